import i18next from "i18next";
import { expect } from "vitest";
import { page } from "vitest/browser";
import { SHIPPED_UI_LOCALES } from "../../common/i18n/locales";
import { cutTexts } from "./cutTexts";

/** What leads to a screen, and what shows that it is there. */
export type Screen = [name: string, open: () => unknown, sign: string];

/** Who is at work on one language may look at it alone, and take pictures: `VITE_LANGUAGE=de VITE_PICTURES=folder`. */
const { VITE_LANGUAGE, VITE_PICTURES } = import.meta.env;
const locales = SHIPPED_UI_LOCALES.filter((locale) => !VITE_LANGUAGE || locale === VITE_LANGUAGE);

/** Opens one screen after the other, changes to each language in place, and answers which texts are cut. */
export async function cutInAnyLanguage(screens: Screen[]): Promise<string[]> {
  const cut: string[] = [];
  for (const [name, open, sign] of screens) {
    await open();
    await expect.element(page.getByText(sign, { exact: true }).first()).toBeVisible();
    await settled();
    for (const locale of locales) {
      await i18next.changeLanguage(locale);
      await nextPaint();
      cut.push(...cutTexts(document.body).map((text) => `${name}, ${locale}: ${text}`));
      if (VITE_PICTURES) await page.screenshot({ path: `${VITE_PICTURES}/${name.replaceAll(" ", "-")}.png` });
    }
    await i18next.changeLanguage("en");
  }
  return cut;
}

const nextPaint = () => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve)));

/** What slides in is cut on its way. */
const settled = () =>
  Promise.all(document.getAnimations().map((it) => it instanceof CSSTransition && it.finished.catch(() => {})));
