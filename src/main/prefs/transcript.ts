import type { TranscriptPrefs } from "../../common/settings";
import { definePref } from "./definePref";
import { numberOr, numbersOrNull } from "./fields";

const pref = definePref<TranscriptPrefs>(
  "transcript-prefs",
  (stored) => ({
    fontSizePx: numberOr(stored.fontSizePx, 28),
    opacity: numberOr(stored.opacity, 0.78),
    lastDisplayId: numberOr(stored.lastDisplayId, null),
    lastDisplayBounds: numbersOrNull(stored.lastDisplayBounds, ["x", "y", "width", "height"]),
    lastPosition: numbersOrNull(stored.lastPosition, ["x", "y"]),
    lastSize: numbersOrNull(stored.lastSize, ["width", "height"]),
  }),
  () => ({
    fontSizePx: 28,
    opacity: 0.78,
    lastDisplayId: null,
    lastDisplayBounds: null,
    lastPosition: null,
    lastSize: null,
  }),
);

export const loadTranscriptPreferences = pref.load;
export const getTranscriptPreferences = pref.get;
export const resetTranscriptPreferences = pref.reset;
export const saveTranscriptPreferences = (partial: Partial<TranscriptPrefs>) =>
  pref.save({ ...pref.get(), ...partial });
