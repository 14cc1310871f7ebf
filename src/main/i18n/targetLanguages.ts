import { languageName, resolveLocaleToLanguageKey } from "../../common/i18n/languageKeys";
import type { SupportedLanguages } from "../../common/languages";
import { t } from "./mainText";
import { systemLocale } from "./systemLocale";

/** A language that the tray offers to translate into. */
export interface TargetLanguageOption {
  key: string;
  label: string;
}

/** The target language as long as the user has chosen none. */
export function getDefaultLanguage(): string {
  return resolveLocaleToLanguageKey(systemLocale());
}

export function getLanguageName(code: string): string {
  return languageName(code, (keyPath) => t(keyPath, { ns: "languages" }));
}

/** The tray's choices, by name. There are none until the backend's list has been fetched. */
export function getTargetLanguageOptions(supported: SupportedLanguages | null): TargetLanguageOption[] {
  const options = (supported?.translation ?? []).map(({ language }) => ({
    key: language,
    label: getLanguageName(language),
  }));
  return options.sort((a, b) => a.label.localeCompare(b.label));
}
