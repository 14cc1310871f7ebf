import type { VcaState } from "../protocol/conference";
import type { Attempt } from "./attempt";

// What the backend lets this participant do, by its last frame and by how the user came into the meeting.

type Frame = VcaState | null | undefined;

/** Absent and false mean the same, so no frame proves that a meeting insists on the code. */
export const isCodeOptional = (frame: Frame): boolean => frame?.disableCodeFlow === true;

export const isVerificationSettled = (frame: Frame): boolean =>
  frame?.codeVerification.state === "verified" || frame?.codeVerification.state === "skipped";

/** The user's own account told the backend which seat is theirs. */
const isIdentified = ({ mode, assertsLocalUser }: Attempt): boolean =>
  mode === "autoTeams" || (mode === "manual" && assertsLocalUser);

/** Whether the backend has tied this connection to the user's seat. Letting someone in without a code alone does not. */
export function isIdentityCoupled(frame: Frame, attempt: Attempt): boolean {
  const state = frame?.codeVerification.state;
  return state === "verified" || (state === "skipped" && isIdentified(attempt));
}

/** Whether the meeting's audio may be handed over to the translated voices. */
export function isReadyForAudio(frame: Frame, attempt: Attempt): boolean {
  if (isIdentityCoupled(frame, attempt)) return true;
  const isProving = ["unverified", "pending", "error"].includes(frame?.codeVerification.state ?? "");
  return isIdentified(attempt) && !isProving;
}

/** Whether translated speech may play on this connection. */
export function canUseDiduvPlayback(frame: Frame, attempt: Attempt, isSignedIn: boolean): boolean {
  if (!isSignedIn) return false;
  if (!frame || attempt.mode === "autoTeams") return true;
  if (attempt.speechRefused) return false;
  return frame.codeVerification.state === "verified" || attempt.diduvOptIn;
}

export const canSendSpokenLanguage = (frame: Frame, { mode }: Attempt): boolean =>
  mode === "autoTeams" || frame?.codeVerification.state === "verified";

/** Whether the backend accepts the participant's spoken language and voice. */
export function isSubscriptionEligible(frame: Frame, { mode }: Attempt): boolean {
  if (!frame) return false;
  return (
    isVerificationSettled(frame) || (frame.botStatus === "connected" && (mode === "autoTeams" || isCodeOptional(frame)))
  );
}
