import { log } from "../../logging/log";
import { noteConferenceEnded } from "./pick";
import { NOT_CONNECTED } from "./pollState";
import { patchTeamsState, teamsState } from "./teamsState";
import { shortThread } from "./threads";

/** What became of a meeting that was offered. */

export const getPendingTeamsMeetingUrl = () => teamsState().pendingUrl;

export function acknowledgeTeamsMeetingHandled(joinUrl: string): void {
  log.info("Teams", "user accepted the meeting prompt", { thread: shortThread(joinUrl) });
  patchTeamsState({ handledUrl: joinUrl, connectedUrl: joinUrl, dismissed: false, pendingUrl: null });
}

export function acknowledgeTeamsMeetingDismissed(joinUrl: string): void {
  log.info("Teams", "user dismissed the meeting prompt", { thread: shortThread(joinUrl) });
  patchTeamsState({ handledUrl: joinUrl, dismissed: true, pendingUrl: null, connectedUrl: null });
}

/** The prompt has gone without an answer: the next poll may offer the meeting again. */
export function releaseTeamsMeetingPrompt(): void {
  const { pendingUrl } = teamsState();
  if (!pendingUrl) return;
  log.info("Teams", "meeting prompt closed without an answer", { thread: shortThread(pendingUrl) });
  patchTeamsState({ pendingUrl: null });
}

/** The application has left its meeting. The user may still be in it, which only the next polls can tell. */
export function onDisconnectedFromMeeting(): void {
  const { connectedUrl, outOfMeetingTicks, trackedUrl, handledUrl, pick } = teamsState();
  const isStillInside = connectedUrl !== null && outOfMeetingTicks === 0;
  patchTeamsState({
    ...(isStillInside
      ? { endedPendingUrl: connectedUrl }
      : { pick: connectedUrl ? noteConferenceEnded(pick, connectedUrl, Date.now()) : pick }),
    connectedUrl: null,
    handledUrl: trackedUrl ?? handledUrl,
    ...NOT_CONNECTED,
  });
}
