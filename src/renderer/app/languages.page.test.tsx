import i18next from "i18next";
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { cutTexts } from "../../../dev/testing/cutTexts";
import { SHIPPED_UI_LOCALES } from "../../common/i18n/locales";
import { renderPage } from "../testing/renderPage";
import { App } from "./App";
import { prepareScreens, screens } from "./testing/screens";

const nextPaint = () => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve)));

test.each([
  // Each window at its smallest size.
  { window: "main window", size: [1140, 750], content: <App />, prepare: prepareScreens, screens },
] as const)("no language has a text that is cut in the $window", async ({ size, content, prepare, screens }) => {
  await page.viewport(...size);
  prepare();
  const window = await renderPage(content);
  const cut: string[] = [];
  for (const [name, open, sign] of screens) {
    open();
    await expect.element(window.getByText(sign, { exact: true }).first()).toBeVisible();
    for (const locale of SHIPPED_UI_LOCALES) {
      await i18next.changeLanguage(locale);
      await nextPaint();
      expect(document.body.lang).toBe(locale);
      cut.push(...cutTexts(document.body).map((text) => `${name}, ${locale}: ${text}`));
    }
    await i18next.changeLanguage("en");
  }
  expect(cut).toEqual([]);
});
