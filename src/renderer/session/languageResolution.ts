import { DEFAULT_LANGUAGE } from "../../common/i18n/languageKeys";
import type { SupportedLanguage, SupportedLanguages } from "../../common/languages";
import { log } from "../observability/log";
import { matchVoicedLanguage, resolveSupportedLanguage } from "../protocol/languages";

type Resolver = (requested: string, offered: readonly SupportedLanguage[] | undefined) => string | null;

/** Finds what the backend offers for the user's target language. Each way out is logged once. */
export class LanguageResolution {
  readonly #logged = new Map<string, string>();

  constructor(private readonly offered: () => SupportedLanguages | null) {}

  /** Subtitles in the default language are better than none. */
  resolveSubtitleLanguage(language: string): string {
    if (language === "ORIGINAL") return language;
    const offered = this.offered()?.translation;
    const resolved = this.#resolveAgainst("subtitles", language, offered, resolveSupportedLanguage);
    return resolved ?? (offered?.length ? DEFAULT_LANGUAGE : language);
  }

  /** Null when the language has no voice. No variant stands in for it: what is heard always matches what is read. */
  resolveDiduvLanguage(language: string): string | null {
    if (language === "ORIGINAL") return null;
    return this.#resolveAgainst("diduv", language, this.offered()?.translatedSpeech, matchVoicedLanguage);
  }

  #resolveAgainst(
    purpose: "subtitles" | "diduv",
    requested: string,
    offered: readonly SupportedLanguage[] | undefined,
    resolve: Resolver,
  ): string | null {
    const answer = resolve(requested, offered);
    const using = answer ?? "none";
    const outcome = `${requested}>${using}`;
    if (answer === requested || this.#logged.get(purpose) === outcome) return answer;
    this.#logged.set(purpose, outcome);
    log.warn("Session", "Language not offered by the backend", { for: purpose, requested, using });
    return answer;
  }
}
