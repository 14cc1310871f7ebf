import type { SaveResult } from "../../common/settings";
import { definePref } from "./definePref";
import { booleanOr } from "./fields";

const pref = definePref<{ optOut: boolean }>(
  "telemetry-pref",
  (stored) => ({ optOut: booleanOr(stored.optOut, true) }),
  () => ({ optOut: true }),
);

/** An opt-out holds for the rest of the run even when it could not be written. */
let unsavedOptOut = false;

export const loadTelemetryPreference = () => pref.load().optOut;
export const isTelemetryOptedOut = () => unsavedOptOut || pref.get().optOut;

export function saveTelemetryPreference(optOut: boolean): SaveResult {
  const result = pref.save({ optOut });
  unsavedOptOut = result.ok ? false : unsavedOptOut || optOut;
  return result;
}

export function resetTelemetryPreference(): SaveResult {
  const result = pref.reset();
  if (result.ok) unsavedOptOut = false;
  return result;
}
