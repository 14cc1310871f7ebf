export interface OrvelAuthState {
  signedIn: boolean;
  email: string | null;
  name: string | null;
  accountId: string | null;
  organizationId: string | null;
  isTeamAdmin: boolean;
}

export const INITIAL_ORVEL_STATE: OrvelAuthState = {
  signedIn: false,
  email: null,
  name: null,
  accountId: null,
  organizationId: null,
  isTeamAdmin: false,
};

export interface TeamsAuthState {
  loggedIn: boolean;
  loginPending: boolean;
  userEmail: string | null;
  userId: string | null;
  possibleParticipantIds: string[];
}

export const INITIAL_TEAMS_STATE: TeamsAuthState = {
  loggedIn: false,
  loginPending: false,
  userEmail: null,
  userId: null,
  possibleParticipantIds: [],
};

/** The local Zoom account: its id when there is exactly one, else the candidates. */
export interface ZoomAccountState {
  userId: string | null;
  possibleParticipantIds: string[];
}

export const INITIAL_ZOOM_STATE: ZoomAccountState = { userId: null, possibleParticipantIds: [] };

/** A proxy that asks for a name and a password. */
export interface ProxyAuthRequest {
  /** Its host and port, joined by a colon. */
  proxy: string;
  /** The credentials given before were rejected. */
  retry: boolean;
}

export interface ProxyCredentials {
  username: string;
  password: string;
}

export type PermissionStatus = "granted" | "denied" | "unknown" | "unsupported";

export interface PermissionsSnapshot {
  accessibility: PermissionStatus;
  screenRecording: PermissionStatus;
  fullDiskAccess: PermissionStatus;
}
