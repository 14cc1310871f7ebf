import type { VcaState } from "../protocol/conference";
import { botUnavailableError, isLiveBotStatus } from "./frames";
import type { SessionPhase } from "./sessionState";

export interface Standing {
  phase: SessionPhase;
  error: string | null;
}

interface Development {
  frame: VcaState;
  previous: VcaState | null;
  /** The user must prove to sit in the meeting before anything else. */
  isCodeRequired: boolean;
  /** The frame leaves the user without a bot. */
  hasFailed: boolean;
  /** The bot is gone, but its transcript stays. */
  isLeftSilent: boolean;
  /** What a bot that comes after all takes back. */
  endedJoinFailureError: string | null;
  timedOutStaleError: string | null;
}

/** Whether the backend says something real about the bot, so that an old failure no longer counts. */
export const isBotHeardOf = ({ botStatus }: VcaState): boolean =>
  botStatus !== "unavailable" && botStatus !== "not_present";

/** Where the meeting stands after a frame. Errors of another origin than the bot stay. */
export function nextStanding(published: Standing, development: Development): Standing {
  const { frame, isCodeRequired, hasFailed, isLeftSilent } = development;
  const error = hasFailed
    ? botUnavailableError(frame)
    : isTakenBack(published.error, development)
      ? null
      : published.error;
  let { phase } = published;
  if (isCodeRequired) phase = "awaiting_code";
  else if (isLiveBotStatus(frame.botStatus) || (isLeftSilent && error === null)) phase = "connected";
  else if (hasFailed) phase = "error";
  else if (phase === "awaiting_code" || (phase === "error" && error === null)) phase = "connecting";
  return { phase, error };
}

function isTakenBack(error: string | null, development: Development): boolean {
  const { frame, previous, endedJoinFailureError, timedOutStaleError } = development;
  if (error === null) return true;
  const wasUnavailable = previous?.botStatus === "unavailable" && frame.botStatus !== "unavailable";
  return (
    (frame.botStatus === "connected" && error === endedJoinFailureError) ||
    (wasUnavailable && error === botUnavailableError(previous)) ||
    (isBotHeardOf(frame) && error === timedOutStaleError)
  );
}
