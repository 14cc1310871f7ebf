import { net } from "electron";
import type { TeamsAuthState } from "../../../common/accounts";
import { log } from "../../logging/log";
import { getLocalTeamsAccountIds } from "./localAccountIds";
import { startPolling, stopTeamsPolling, TEAMS_POLL_INTERVAL, watchPolling } from "./polling";
import { initialTeamsState } from "./pollState";
import { patchTeamsState, publish, teamsState } from "./teamsState";
import { cancelLogin, clearTokens, getValidToken, hasTokens, loginWithMicrosoft } from "./tokens";

/** The user's id as Graph knows it. */
export const getTeamsUserId = () => teamsState().userId;

/** What the pages and the tray see. Without an id from Graph, this computer's own account has to do. */
export function getTeamsState(): TeamsAuthState {
  const { loggedIn, loginPending, userEmail, userId } = teamsState();
  const local = getLocalTeamsAccountIds();
  return {
    loggedIn,
    loginPending,
    userEmail,
    userId: userId ?? local.userId,
    possibleParticipantIds: local.possibleParticipantIds,
  };
}

let logins = 0;

export async function handleLogin(): Promise<void> {
  const login = ++logins;
  patchTeamsState({ loginPending: true });
  publish();
  log.info("Teams", "Opening Microsoft login");
  const isSignedIn = await loginWithMicrosoft();
  // A newer sign-in is still pending.
  if (login === logins) patchTeamsState({ loginPending: false });
  if (isSignedIn) {
    // Perhaps as somebody else.
    patchTeamsState({ loggedIn: true, userId: null, userEmail: null });
    startPolling();
    log.info("Teams", "Login successful, starting meeting polling");
  } else {
    log.info("Teams", "login failed or cancelled");
  }
  publish();
}

/** Signs out of Microsoft. Nothing that is still under way comes back afterwards. */
export function handleDisconnect(): void {
  cancelLogin();
  patchTeamsState(initialTeamsState());
  clearTokens();
  stopTeamsPolling();
  publish();
  log.info("Teams", "Disconnected from Teams");
}

/** At start: goes on with the stored session, as soon as the computer is online and Microsoft answers. */
export async function checkExistingSession(): Promise<void> {
  if (!hasTokens()) return;
  const isCurrent = watchPolling();
  try {
    while (!(net.isOnline() && (await getValidToken()))) {
      // Only a refused session has lost its tokens.
      if (!isCurrent() || !hasTokens()) return;
      await new Promise((resolve) => setTimeout(resolve, TEAMS_POLL_INTERVAL));
    }
    if (!isCurrent()) return;
    patchTeamsState({ loggedIn: true });
    startPolling();
    publish();
    log.info("Teams", "Active session detected on startup");
  } catch (err) {
    log.warn("Teams", "startup session check failed", { err });
  }
}
