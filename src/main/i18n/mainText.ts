import { createInstance, type Resource } from "i18next";
import { languageResources } from "../../common/i18n/languages";
import { DEFAULT_UI_LOCALE, resolveUiLocale, SHIPPED_UI_LOCALES } from "../../common/i18n/locales";
import { type DesktopTexts, desktopTexts } from "./desktop";

type KeyPath<Texts> = {
  [Key in keyof Texts & string]: Texts[Key] extends string ? Key : `${Key}.${KeyPath<Texts[Key]>}`;
}[keyof Texts & string];

/** The dotted path of a desktop text, such as "tray.help.menu". */
export type DesktopTextKey = KeyPath<DesktopTexts>;

const mainResources: Resource = Object.fromEntries(
  SHIPPED_UI_LOCALES.map((locale) => [locale, { desktop: desktopTexts[locale], languages: languageResources[locale] }]),
);

const mainTexts = createInstance();

export async function initMainI18n(locale: string): Promise<void> {
  await mainTexts.init({
    lng: resolveUiLocale(locale),
    fallbackLng: DEFAULT_UI_LOCALE,
    defaultNS: "desktop",
    resources: mainResources,
    // The texts go to menus and native dialogs, which would show "&amp;".
    interpolation: { escapeValue: false },
  });
}

export async function changeMainLanguage(locale: string): Promise<void> {
  await mainTexts.changeLanguage(resolveUiLocale(locale));
}

/** The locale that `t` answers in now. */
export const getMainLanguage = () => mainTexts.language;

/** A text of the main process in the interface's locale. Without one, the key path itself comes back. */
export function t(keyPath: DesktopTextKey, values?: Record<string, string | number>): string;
export function t(keyPath: string, options: { ns: "languages" }): string;
export function t(keyPath: string, options?: Record<string, string | number>): string {
  return mainTexts.t(keyPath, options);
}
