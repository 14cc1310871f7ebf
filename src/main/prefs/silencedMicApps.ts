import { definePref } from "./definePref";

/** Applications whose use of the microphone is never taken for a meeting. People write this file by hand. */
const pref = definePref<{ bundleIds: string[] }>(
  "silencedMicApps",
  ({ bundleIds }) => ({
    bundleIds: Array.isArray(bundleIds) ? bundleIds.filter((id) => typeof id === "string") : [],
  }),
  () => ({ bundleIds: [] }),
);

export const loadSilencedMicApps = pref.load;
export const resetSilencedMicApps = pref.reset;
export const isMicAppSilenced = (bundleId: string) => pref.get().bundleIds.includes(bundleId);
