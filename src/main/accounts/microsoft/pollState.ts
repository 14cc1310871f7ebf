import { initialPickState, type TeamsPickState } from "./pick";

/** What is remembered from one poll to the next. Meetings are known by their join links. */
export interface TeamsPollState {
  loggedIn: boolean;
  loginPending: boolean;
  userEmail: string | null;
  /** The user's Graph id. */
  userId: string | null;
  pick: TeamsPickState;
  /** The user has answered for this meeting, or was in it: not offered again while the user stays. */
  handledUrl: string | null;
  /** No offers at all until the user has left. */
  dismissed: boolean;
  /** Where the user was last seen. */
  trackedUrl: string | null;
  /** Joined from the prompt, while connected. */
  connectedUrl: string | null;
  /** Ended in this application while presence still showed it. */
  endedPendingUrl: string | null;
  /** Offered, and not answered yet. */
  pendingUrl: string | null;
  /** While connected: how many polls in a row have shown no meeting. */
  outOfMeetingTicks: number;
  earlySurveyFired: boolean;
  sawInMeetingWhileConnected: boolean;
}

export const initialTeamsState = (): TeamsPollState => ({
  loggedIn: false,
  loginPending: false,
  userEmail: null,
  userId: null,
  pick: initialPickState,
  handledUrl: null,
  dismissed: false,
  trackedUrl: null,
  connectedUrl: null,
  endedPendingUrl: null,
  pendingUrl: null,
  outOfMeetingTicks: 0,
  earlySurveyFired: false,
  sawInMeetingWhileConnected: false,
});

/** What is counted of a connection, once there is none. */
export const NOT_CONNECTED = { outOfMeetingTicks: 0, earlySurveyFired: false, sawInMeetingWhileConnected: false };
