import { net } from "electron";
import { forgetConferenceId } from "./conferenceId";
import { isThrottled } from "./graph";
import { pollMeetings } from "./poll";
import { PollLog } from "./pollLog";
import { initialTeamsState } from "./pollState";
import { patchTeamsState, publish, teamsState } from "./teamsState";

export const TEAMS_POLL_INTERVAL = 5000;

/** Grows with every start and stop. */
let generation = 0;
let timer: NodeJS.Timeout | undefined;

/** Tells, from now on, whether polling has neither started nor stopped since. */
export function watchPolling(): () => boolean {
  const started = generation;
  return () => started === generation;
}

export function startPolling(): void {
  stopTeamsPolling();
  const run = { isCurrent: watchPolling(), log: new PollLog() };
  let isPolling = false;
  const tick = async () => {
    if (isPolling || !net.isOnline() || isThrottled()) return;
    isPolling = true;
    const isSignedIn = await pollMeetings(run);
    isPolling = false;
    if (!isSignedIn && run.isCurrent()) endSession();
  };
  timer = setInterval(tick, TEAMS_POLL_INTERVAL);
  void tick();
}

export function stopTeamsPolling(): void {
  generation++;
  clearInterval(timer);
  forgetConferenceId();
}

/** Microsoft doesn't know the user any more, who may be signing in anew. */
function endSession(): void {
  patchTeamsState({ ...initialTeamsState(), loginPending: teamsState().loginPending });
  stopTeamsPolling();
  publish();
}
