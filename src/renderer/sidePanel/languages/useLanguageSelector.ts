import { useMemo } from "react";
import type { SupportedLanguages } from "../../../common/languages";
import { useLanguageName } from "../../i18n/useLanguageName";
import { matchVoicedLanguage } from "../../protocol/languages";
import { useSupportedLanguagesStore } from "../../stores/supportedLanguagesStore";

export interface LanguageOption {
  key: string;
  label: string;
  /** Translated into this language, speech can only be read. */
  textOnly: boolean;
  beta: boolean;
}

/** The languages that the backend offers, by the names of the interface's language and in their order. */
export function useLanguageSelector() {
  const languageLabel = useLanguageName();
  const supportedLanguages = useSupportedLanguagesStore((state) => state.supportedLanguages);
  return useMemo(
    () => ({ languageLabel, supportedLanguages, ...choices(supportedLanguages, languageLabel) }),
    [languageLabel, supportedLanguages],
  );
}

function choices(offered: SupportedLanguages | null, languageLabel: ReturnType<typeof useLanguageName>) {
  const { transcription = [], translation = [], translatedSpeech } = offered ?? {};
  const resolveVoicedLanguage = (code: string) => matchVoicedLanguage(code, translatedSpeech);
  const spokenLanguages = transcription.map(
    ({ language, availableInternally }): LanguageOption => ({
      key: language,
      label: languageLabel(language, "transcription"),
      textOnly: false,
      beta: availableInternally === false,
    }),
  );
  const targetLanguages = translation.map(
    ({ language }): LanguageOption => ({
      key: language,
      label: languageLabel(language),
      textOnly: resolveVoicedLanguage(language) === null,
      beta: false,
    }),
  );
  return {
    spokenLanguages: spokenLanguages.sort(byLabel),
    targetLanguages: targetLanguages.sort(byLabel),
    autoDetectLanguageLabels: transcription
      .filter(({ supportsLanguageDetection }) => supportsLanguageDetection)
      .map(({ language }) => languageLabel(language, "transcription"))
      .sort((a, b) => a.localeCompare(b)),
    resolveVoicedLanguage,
  };
}

const byLabel = (a: LanguageOption, b: LanguageOption) => a.label.localeCompare(b.label);
