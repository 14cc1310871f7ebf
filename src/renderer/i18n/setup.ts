import i18next from "i18next";
import { initReactI18next } from "react-i18next";
import { DEFAULT_UI_LOCALE, resolveUiLocale } from "../../common/i18n/locales";
import { log } from "../observability/log";
import { defaultNS, resources } from "./resources";

// A screen reader's voice, capital letters and the shapes of Chinese characters depend on the language. A session that is
// tested by itself has no page.
i18next.on("languageChanged", (locale) => globalThis.document?.body.setAttribute("lang", locale));

/** Asks the main process for the interface's locale through the page's bridge. Never fails: English is the last resort. */
export async function resolveBootstrapLocale(getUiLocale: (() => Promise<string>) | undefined): Promise<string> {
  try {
    if (!getUiLocale) throw new Error("the page's bridge is unavailable");
    return await getUiLocale();
  } catch (err) {
    log.warn("i18n", "UI locale fetch failed, falling back to default", { err, fallbackLocale: DEFAULT_UI_LOCALE });
    return DEFAULT_UI_LOCALE;
  }
}

/** Sets the page's texts up. A page renders nothing before this has settled. */
export async function initI18n(locale: string): Promise<void> {
  await i18next.use(initReactI18next).init({
    lng: resolveUiLocale(locale),
    fallbackLng: DEFAULT_UI_LOCALE,
    defaultNS,
    resources,
    // React escapes what it renders; escaping here too would show "&amp;".
    interpolation: { escapeValue: false },
  });
}

/** Follows the main process to each new locale, until the answered function is called. */
export function subscribeToLocaleChanges(
  onLocaleChanged: ((listener: (locale: string) => void) => () => void) | undefined,
): () => void {
  if (!onLocaleChanged) return () => {};
  return onLocaleChanged((locale) => void i18next.changeLanguage(locale));
}

/** The locale that the page shows now, for dates and names that are formatted outside components. */
export function activeUiLocale(): string {
  return i18next.language || DEFAULT_UI_LOCALE;
}
