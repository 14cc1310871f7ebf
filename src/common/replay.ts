import type { JsonRecord } from "./json";

/** The actions that bring subtitles. A recording keeps these alone; a replay answers the others itself. */
export const REPLAYABLE_VCA_ACTIONS: ReadonlySet<string> = new Set([
  "createdSubtitleStreamResponse",
  "obtainSubtitleStreamDataResponse",
  "finishedSubtitleStreamResponse",
]);

/** A received frame without its other actions, or null when nothing is left. */
export function keepReplayable(message: JsonRecord): JsonRecord | null {
  const kept = Object.entries(message).filter(([action]) => REPLAYABLE_VCA_ACTIONS.has(action));
  return kept.length > 0 ? Object.fromEntries(kept) : null;
}

export function isReplayTime(value: unknown): value is number {
  return typeof value === "number" && Number.isFinite(value) && value >= 0;
}
