export interface SupportedLanguage {
  language: string;
  supportsLanguageDetection?: boolean;
  availableInternally?: boolean;
}

/** What the voice backend can transcribe, translate into and speak. */
export interface SupportedLanguages {
  transcription: SupportedLanguage[];
  translation: SupportedLanguage[];
  translatedSpeech: SupportedLanguage[];
}
