import { asRecord } from "./json";
import type { DiduvStylePreference } from "./settings";

export const DEFAULT_DIDUV_STYLE_PREFERENCE: DiduvStylePreference = {
  speakerMatch: true,
  fallbackDiduv: "male",
  chosenAt: null,
};

export function isDiduvStylePreference(value: unknown): value is DiduvStylePreference {
  const { speakerMatch, fallbackDiduv, chosenAt } = asRecord(value) ?? {};
  return (
    typeof speakerMatch === "boolean" &&
    (fallbackDiduv === "female" || fallbackDiduv === "male") &&
    (chosenAt === null || typeof chosenAt === "number")
  );
}
