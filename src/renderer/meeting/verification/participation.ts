import type { SessionState } from "../../session/sessionState";

type Participation = Pick<SessionState, "participantCoupled" | "vcaState">;

const UNPROVEN = new Set(["unverified", "error", "skipped"]);

/** The backend knows the user's seat in the meeting, so it ends the translation when the user leaves. */
export const willAutoDisconnect = ({ participantCoupled }: Participation) => participantCoupled;

/** The backend can't tell when the user leaves the meeting, and nothing says that it will. */
export function certainlyNeedsManualDisconnect({ participantCoupled, vcaState }: Participation): boolean {
  return !participantCoupled && UNPROVEN.has(vcaState?.codeVerification.state ?? "unknown");
}
