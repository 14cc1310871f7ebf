import type { TeamsMeetingDetection } from "./decide";
import { initialTeamsState, type TeamsPollState } from "./pollState";

export interface TeamsCallbacks {
  onStateChanged(): void;
  onMeetingDetected(meeting: TeamsMeetingDetection): void;
  /** The user is in no meeting any more. */
  onMeetingLeft(): void;
  /** Whether the application is in a meeting. */
  isConnected(): boolean;
  onFireSurveyEarly(): void;
}

let state = initialTeamsState();
let callbacks: TeamsCallbacks | undefined;

/** Called once at start. Without it, as in a replay, nobody hears of Teams. */
export function initTeams(handlers: TeamsCallbacks): void {
  callbacks = handlers;
}

export const teamsState = (): Readonly<TeamsPollState> => state;

export function patchTeamsState(fields: Partial<TeamsPollState>): void {
  state = { ...state, ...fields };
}

export const publish = () => callbacks?.onStateChanged();
export const teamsCallbacks = () => callbacks;
export const isConnected = () => callbacks?.isConnected() ?? false;
