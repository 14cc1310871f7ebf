import type { DiduvStylePreference } from "./settings";

export const DEFAULT_DIDUV_STYLE_PREFERENCE: DiduvStylePreference = {
  speakerMatch: true,
  fallbackDiduv: "male",
  chosenAt: null,
};

export function isDiduvStylePreference(value: unknown): value is DiduvStylePreference {
  if (typeof value !== "object" || value === null) return false;
  const { speakerMatch, fallbackDiduv, chosenAt } = value as Record<string, unknown>;
  return (
    typeof speakerMatch === "boolean" &&
    (fallbackDiduv === "female" || fallbackDiduv === "male") &&
    (chosenAt === null || typeof chosenAt === "number")
  );
}
