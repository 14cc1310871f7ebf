import { definePref } from "./definePref";
import { booleanOr, trimmedText } from "./fields";

export interface OutputPrefs {
  diduvEnabled: boolean;
  glossaryId: string;
  glossaryIds: string[];
  spokenTermsId: string;
  /** Empty for the system's default output. Device ids are opaque: never trimmed. */
  outputDeviceId: string;
}

const pref = definePref<OutputPrefs>(
  "output-prefs",
  (stored) => ({
    diduvEnabled: booleanOr(stored.diduvEnabled, true),
    glossaryId: trimmedText(stored.glossaryId),
    glossaryIds: Array.isArray(stored.glossaryIds) ? stored.glossaryIds.filter((id) => typeof id === "string") : [],
    spokenTermsId: trimmedText(stored.spokenTermsId),
    outputDeviceId: typeof stored.outputDeviceId === "string" ? stored.outputDeviceId : "",
  }),
  () => ({ diduvEnabled: true, glossaryId: "", glossaryIds: [], spokenTermsId: "", outputDeviceId: "" }),
);

export const loadOutputPreferences = pref.load;
export const getOutputPreferences = pref.get;
export const resetOutputPreferences = pref.reset;
export const saveOutputPreferences = (partial: Partial<OutputPrefs>) => pref.save({ ...pref.get(), ...partial });
