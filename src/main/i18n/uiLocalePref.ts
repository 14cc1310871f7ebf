import { isUiLocalePreference, SYSTEM_UI_LOCALE_PREFERENCE, type UiLocalePreference } from "../../common/i18n/locales";
import type { JsonRecord } from "../../common/json";
import type { SaveResult } from "../../common/settings";
import { log } from "../logging/log";
import { definePref } from "../prefs/definePref";

interface UiLocalePref {
  uiLocale: UiLocalePreference;
}

const defaults = (): UiLocalePref => ({ uiLocale: SYSTEM_UI_LOCALE_PREFERENCE });

function parse({ uiLocale: stored }: JsonRecord): UiLocalePref {
  if (isUiLocalePreference(stored)) return { uiLocale: stored };
  if (stored !== null && stored !== undefined) {
    log.warn("Persistence", "dropping unknown ui-locale preference", { value: String(stored) });
  }
  return defaults();
}

const pref = definePref<UiLocalePref>("ui-locale-pref", parse, defaults);

export const loadUiLocalePreference = () => pref.load().uiLocale;
export const getUiLocalePreference = () => pref.get().uiLocale;
export const resetUiLocalePreference = pref.reset;

export function saveUiLocalePreference(preference: unknown): SaveResult {
  if (!isUiLocalePreference(preference)) {
    return { ok: false, error: `unsupported ui-locale preference: ${String(preference)}` };
  }
  return pref.save({ uiLocale: preference });
}
