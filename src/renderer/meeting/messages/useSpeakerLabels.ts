import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { useLanguageName } from "../../i18n/useLanguageName";

/** How bubbles name their speakers and languages. One object for all rows, which changes with the interface's locale alone. */
export interface SpeakerLabels {
  displayName(name: string, isOwn: boolean): string;
  accessibleName(name: string, isOwn: boolean): string;
  language(code: string | undefined): string | undefined;
}

export function useSpeakerLabels(): SpeakerLabels {
  const { t } = useTranslation();
  const languageName = useLanguageName();
  return useMemo(
    () => ({
      displayName: (name, isOwn) => (isOwn ? `${name} ${t("liveMessages.ownSuffix")}`.trim() : name),
      accessibleName: (name, isOwn) => t(isOwn ? "liveMessages.messageAriaOwn" : "liveMessages.messageAria", { name }),
      language: (code) => (code ? languageName(code, "transcription") : undefined),
    }),
    [t, languageName],
  );
}
