import { asRecord } from "./json";
import type { DiduvStylePreference } from "./settings";

/** The voice that a meeting asks for. */
export type DiduvStyle = "speakerMatching" | DiduvStylePreference["fallbackDiduv"];

export function collapseDiduvStyle({ speakerMatch, fallbackDiduv }: DiduvStylePreference): DiduvStyle {
  return speakerMatch ? "speakerMatching" : fallbackDiduv;
}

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
