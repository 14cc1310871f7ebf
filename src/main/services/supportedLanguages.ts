/*
 * Fetches the languages that the selected voice backend supports and caches the last answer that
 * passed the shape check. A refresh starts an attempt, and a failed attempt schedules the next
 * through the retry controller. That controller is shared by the whole module, so a newer refresh
 * supersedes an older one even for another environment.
 */
import { asRecord } from "../../common/json";
import type { SupportedLanguage, SupportedLanguages } from "../../common/languages";
import { getValidToken } from "../accounts/tokenRequests";
import { log } from "../logging/log";
import { createRetryController } from "./retryController";
import { askVcaBackend, getSelectedVcaBackend } from "./vcaBackend";

const SOURCE = "SupportedLanguages";
/**
 * Four delays allow five attempts in all: the first, then one after each delay.
 */
const retries = createRetryController(SOURCE, [2000, 10_000, 30_000, 60_000]);

/** The last good answer. It stays until a newer one comes. */
let cached: SupportedLanguages | null = null;

export const getCachedSupportedLanguages = () => cached;

function isLanguageInfo(value: unknown): value is SupportedLanguage {
  return typeof asRecord(value)?.language === "string";
}

function isNonEmptyLanguageList(value: unknown): value is SupportedLanguage[] {
  // The length needs its own check, because every() is true for an empty array.
  return Array.isArray(value) && value.length > 0 && value.every(isLanguageInfo);
}

function isSupportedLanguages(value: unknown): value is SupportedLanguages {
  const { transcription, translation, translatedSpeech } = asRecord(value) ?? {};
  return [transcription, translation, translatedSpeech].every(isNonEmptyLanguageList);
}

/** Fetches the languages, with as many retries as it takes until the budget is used up. */
export function refreshSupportedLanguages(
  environment: string,
  onLoaded: (languages: SupportedLanguages) => void,
): void {
  retries.resetBudget();
  void attempt(environment, onLoaded);
}

async function attempt(environment: string, onLoaded: (languages: SupportedLanguages) => void): Promise<void> {
  // Taking a number also cancels a waiting retry, so two chains of attempts don't run side by
  // side.
  const generation = retries.beginAttempt();
  const retry = () => retries.retryIfCurrent(generation, () => void attempt(environment, onLoaded));
  try {
    const backend = getSelectedVcaBackend(environment);
    const token = await getValidToken(backend.environment);
    const response = await askVcaBackend(backend, "supported-languages", token);
    if (!response.ok) {
      log.warn(SOURCE, "fetch failed", { status: response.status });
      return retry();
    }
    const languages: unknown = await response.json();
    if (!isSupportedLanguages(languages)) {
      log.warn(SOURCE, "fetch failed: unexpected response shape");
      return retry();
    }
    // This check comes after the last await, so no newer attempt can begin between it and the
    // write to the cache.
    if (!retries.isCurrent(generation)) {
      log.info(SOURCE, "response superseded, dropping");
      return;
    }
    retries.resetBudget();
    cached = languages;
    log.info(SOURCE, "loaded", {
      transcription: languages.transcription.length,
      translation: languages.translation.length,
      tts: languages.translatedSpeech.length,
      authenticated: token !== null,
    });
  } catch (err) {
    log.warn(SOURCE, "fetch error", { err });
    return retry();
  }
  // Called outside the try, so that an error thrown by the callback isn't taken for a failed fetch
  // and retried.
  onLoaded(cached);
}
