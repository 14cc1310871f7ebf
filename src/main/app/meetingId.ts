import { setCurrentMid } from "../logging/log";
import { pseudonymize } from "../reporting/redactText";
import { setPseudonymizedMeetingId } from "../reporting/sentry";
import { appState, patchAppState } from "../state/appState";

/** The log has the meeting's id itself; whatever leaves this computer has a pseudonym. */
export function setMeetingId(mid: string | undefined): void {
  setCurrentMid(mid);
  const pseudonym = pseudonymize(mid);
  setPseudonymizedMeetingId(pseudonym);
  patchAppState({ conferenceSessionId: pseudonym ?? null });
}

/** For a page that can't say any more that its meeting is over: what follows would be told as a part of it. */
export function endMeetingId(): void {
  if (appState().conferenceSessionId !== null) setMeetingId(undefined);
}
