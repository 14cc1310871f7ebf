import { DEFAULT_TRANSLATION_BALANCE, type SaveResult } from "../../common/settings";
import { definePref } from "./definePref";

export interface AudioMixPrefs {
  /** From 0 (only the speakers) to 1 (only their translation). */
  translationBalance: number;
}

function clampBalance(value: unknown, fallback: number): number {
  return typeof value === "number" && Number.isFinite(value) ? Math.min(1, Math.max(0, value)) : fallback;
}

const pref = definePref<AudioMixPrefs>(
  "audio-mix-prefs",
  (stored) => ({ translationBalance: clampBalance(stored.translationBalance, DEFAULT_TRANSLATION_BALANCE) }),
  () => ({ translationBalance: DEFAULT_TRANSLATION_BALANCE }),
);

export const loadAudioMixPreferences = pref.load;
export const getAudioMixPreferences = pref.get;
export const resetAudioMixPreferences = pref.reset;

export function saveAudioMixPreferences(partial: Partial<AudioMixPrefs>): SaveResult {
  return pref.save({ translationBalance: clampBalance(partial.translationBalance, pref.get().translationBalance) });
}
