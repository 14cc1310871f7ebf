import i18next from "i18next";
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { cutTexts } from "../../../dev/testing/cutTexts";
import { SHIPPED_UI_LOCALES } from "../../common/i18n/locales";
import { INITIAL_VCA_STATE } from "../protocol/conference";
import { showMeeting } from "../session/testing/showMeeting";
import { openPanel, resizePanel } from "../sidePanel/testing/openPanel";
import { renderPage } from "../testing/renderPage";
import { App } from "./App";
import { prepareScreens, type Screen, screens } from "./testing/screens";

async function openWindow() {
  prepareScreens();
  await renderPage(<App />);
}

async function openNarrowPanel() {
  await openPanel();
  await resizePanel(280);
}

const press = (name: string | RegExp) => page.getByRole("button", { name }).first().click();
const vcaState = { ...INITIAL_VCA_STATE, botStatus: "connected" } as const;

const panelScreens: Screen[] = [
  ["all that a manager can do", () => {}, "Stop translation for all"],
  ["glossaries", () => press(/^Glossaries/), "Manage in Orvel"],
  ["spoken terms", () => press("Back").then(() => press(/^Spoken terms/)), "Manage in Orvel"],
  ["style profiles", () => press("Back").then(() => press(/^Style profiles/)), "Manage in Orvel"],
  ["what a guest can do", () => press("Back").then(() => showMeeting({ phase: "connected", vcaState })), "Claim role"],
];

const nextPaint = () => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve)));

// Each at its smallest size.
test.each<[what: string, width: number, height: number, open: () => Promise<void>, screens: Screen[]]>([
  ["main window", 1140, 750, openWindow, screens],
  ["side panel", 1140, 750, openNarrowPanel, panelScreens],
])("no language has a text that is cut in the %s", async (_, width, height, openAll, all) => {
  await page.viewport(width, height);
  await openAll();
  const cut: string[] = [];
  for (const [name, open, sign] of all) {
    await open();
    await expect.element(page.getByText(sign, { exact: true }).first()).toBeVisible();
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
