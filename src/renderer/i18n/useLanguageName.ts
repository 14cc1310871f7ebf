import { useCallback } from "react";
import { useTranslation } from "react-i18next";
import { type LanguageNameKind, languageName } from "../../common/i18n/languageKeys";

/** Names languages in the interface's locale. The answered function changes with the locale. */
export function useLanguageName(): (code: string, kind?: LanguageNameKind) => string {
  const { t, i18n } = useTranslation("languages");
  return useCallback((code, kind) => languageName(code, t, kind, i18n.language), [t, i18n.language]);
}
