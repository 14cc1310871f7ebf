/*
 * Folds a two-part voice preference into one value: a true speakerMatch wins whatever
 * fallbackDiduv says, otherwise fallbackDiduv is the result.
 */
import type { DiduvStylePreference } from "../../common/settings";

export type DiduvStyle = "speakerMatching" | "female" | "male";

/** The voice a session asks for. */
export function collapseDiduvStyle({ speakerMatch, fallbackDiduv }: DiduvStylePreference): DiduvStyle {
  return speakerMatch ? "speakerMatching" : fallbackDiduv;
}
