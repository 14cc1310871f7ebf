import { normalizeLanguageKey } from "../../common/i18n/languageKeys";
import type { JsonRecord } from "../../common/json";
import type { SaveResult } from "../../common/settings";
import { log } from "../logging/log";
import { definePref } from "./definePref";

interface LanguagePref {
  language: string | null;
}

function parse({ language: stored }: JsonRecord): LanguagePref {
  const language = normalizeLanguageKey(stored);
  if (language === null) {
    if (stored !== null && stored !== undefined) {
      log.warn("Persistence", "dropping unknown language preference", { value: String(stored) });
    }
  } else if (language !== stored) {
    log.info("Persistence", "migrated language preference", { from: stored, to: language });
  }
  return { language };
}

const pref = definePref<LanguagePref>("language-pref", parse, () => ({ language: null }));

export const loadLanguagePreference = () => pref.load().language;
/** The stored target language. Without one, the system's own language is the default. */
export const getLanguagePreference = () => pref.get().language;
export const resetLanguagePreference = pref.reset;

export function saveLanguagePreference(key: string): SaveResult {
  // Reading along without translation is a choice for now; the next start translates again.
  if (key === "ORIGINAL") return { ok: true };
  return pref.save({ language: normalizeLanguageKey(key) ?? key });
}
