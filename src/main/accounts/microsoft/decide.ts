import type { TeamsPick, TeamsPickState } from "./pick";
import { initialTeamsState, NOT_CONNECTED, type TeamsPollState } from "./pollState";

/** How often presence may show no meeting before the user counts as gone. */
const EARLY_SURVEY_POLL_THRESHOLD = 3;

const NO_MEETING = {
  handledUrl: null,
  trackedUrl: null,
  connectedUrl: null,
  pendingUrl: null,
  endedPendingUrl: null,
  dismissed: false,
};

/** What one poll has found out. */
export interface PollOutcome {
  pick: TeamsPick;
  pickState: TeamsPickState;
  unauthorized: boolean;
  presenceError: boolean;
  userId: string | null;
  meetingNumber: string | null;
  endedRecorded: boolean;
}

/** A meeting to offer. */
export interface TeamsMeetingDetection {
  meetingUrl: string;
  meetingNumber: string;
  subject?: string;
  userId: string | null;
}

export type Gate =
  | "unauthorized"
  | "connected"
  | "dismissed"
  | "handled"
  | "pending"
  | "no-conference-id"
  | "emitted"
  | "presence-error"
  | "out-of-meeting"
  | "no-url"
  | "left"
  | "idle";

/** What a poll leads to, besides the new state. */
export interface Effects {
  /** The rule that has decided. */
  gate: Gate;
  logout?: true;
  userIdChanged?: string;
  noConferenceId?: string;
  detect?: TeamsMeetingDetection;
  fireEarlySurvey?: true;
  recordEnded?: string;
}

interface Decision {
  state: TeamsPollState;
  effects: Effects;
}

/** Decides what a poll means, as things stand once it is through. */
export function decide(previous: TeamsPollState, outcome: PollOutcome, isConnected: boolean): Decision {
  if (outcome.unauthorized) return { state: initialTeamsState(), effects: { gate: "unauthorized", logout: true } };
  const { isInMeeting, joinUrl } = outcome.pick;
  const isNewUser = outcome.userId !== null && outcome.userId !== previous.userId;
  const state: TeamsPollState = {
    ...previous,
    pick: outcome.pickState,
    ...(outcome.endedRecorded && { endedPendingUrl: null }),
    ...(isNewUser && { userId: outcome.userId }),
    ...(isInMeeting && isConnected && { sawInMeetingWhileConnected: true, outOfMeetingTicks: 0 }),
  };
  const decision =
    isInMeeting && joinUrl
      ? inMeeting(state, outcome, joinUrl, isConnected)
      : (isConnected ? connectedElsewhere : atRest)(state, outcome);
  if (isNewUser) decision.effects.userIdChanged = outcome.userId!;
  return decision;
}

/** The user is in a meeting that can be joined. */
function inMeeting(before: TeamsPollState, outcome: PollOutcome, joinUrl: string, isConnected: boolean): Decision {
  const trackedUrl = isConnected ? (before.trackedUrl ?? joinUrl) : joinUrl;
  const state = { ...before, trackedUrl };
  const { meetingNumber, pick } = outcome;
  if (isConnected) return { state, effects: { gate: "connected" } };
  if (state.dismissed) return { state, effects: { gate: "dismissed" } };
  if (joinUrl === state.handledUrl) return { state, effects: { gate: "handled" } };
  if (joinUrl === state.pendingUrl) return { state, effects: { gate: "pending" } };
  if (!meetingNumber) return { state, effects: { gate: "no-conference-id", noConferenceId: joinUrl } };
  const subject = pick.subject === null ? {} : { subject: pick.subject };
  const detect = { meetingUrl: joinUrl, meetingNumber, ...subject, userId: state.userId };
  return { state: { ...state, pendingUrl: joinUrl }, effects: { gate: "emitted", detect } };
}

/** The application is connected, and presence names no meeting that could be joined. */
function connectedElsewhere(state: TeamsPollState, { presenceError, pick }: PollOutcome): Decision {
  if (presenceError) return { state, effects: { gate: "presence-error" } };
  if (pick.isInMeeting) return { state, effects: { gate: "connected" } };
  const outOfMeetingTicks = state.outOfMeetingTicks + 1;
  const hasLeft = state.sawInMeetingWhileConnected && outOfMeetingTicks >= EARLY_SURVEY_POLL_THRESHOLD;
  if (!hasLeft || state.earlySurveyFired) {
    return { state: { ...state, outOfMeetingTicks }, effects: { gate: "out-of-meeting" } };
  }
  const fired = { ...state, outOfMeetingTicks, earlySurveyFired: true };
  return { state: fired, effects: { gate: "out-of-meeting", fireEarlySurvey: true } };
}

/** The application is not connected, and there is no meeting that could be joined. */
function atRest(before: TeamsPollState, { presenceError, pick }: PollOutcome): Decision {
  const state = { ...before, ...NOT_CONNECTED };
  if (pick.isInMeeting) return { state, effects: { gate: "no-url" } };
  if (presenceError) return { state, effects: { gate: "presence-error" } };
  const { handledUrl, trackedUrl, connectedUrl, pendingUrl, endedPendingUrl } = before;
  const hadMeeting = handledUrl ?? trackedUrl ?? connectedUrl ?? pendingUrl;
  return {
    state: { ...state, ...NO_MEETING },
    effects: { gate: hadMeeting ? "left" : "idle", ...(endedPendingUrl && { recordEnded: endedPendingUrl }) },
  };
}
