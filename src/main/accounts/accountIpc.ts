import { handleIpc, onIpc } from "../ipc";
import { log } from "../logging/log";
import { isMeetingPlatform, markOnboardingComplete, setMeetingAppPreference } from "../prefs/onboarding";
import { appState } from "../state/appState";
import { getOrvelAccessToken, handleOrvelLogin, handleOrvelLogout } from "./account";
import { handleDisconnect, handleLogin } from "./microsoft/teams";

const DOUBLE_CLICK_MS = 1000;

/** A double click on "Login" is one wish. A second sign-in page would make the first one useless. */
function onClick(login: () => Promise<void>, failure: string): () => void {
  let lastLoginAt = Number.NEGATIVE_INFINITY;
  return () => {
    const now = performance.now();
    if (now - lastLoginAt < DOUBLE_CLICK_MS) return;
    lastLoginAt = now;
    login().catch((err) => log.error("Auth", failure, { err }));
  };
}

export const applyOrvelLogin = onClick(
  () => handleOrvelLogin(appState().currentEnvironment),
  "Orvel login flow failed",
);
export const applyTeamsLogin = onClick(handleLogin, "Teams login flow failed");
export const applyTeamsDisconnect = handleDisconnect;
export const applyOrvelLogout = handleOrvelLogout;

export function registerAuthIpc(): void {
  handleIpc("get-orvel-access-token", () => getOrvelAccessToken(appState().currentEnvironment));
  onIpc("orvel:login", applyOrvelLogin);
  onIpc("orvel:logout", applyOrvelLogout);
  onIpc("teams:start-login", applyTeamsLogin);
  onIpc("settings:teams-login", applyTeamsLogin);
  onIpc("settings:teams-disconnect", applyTeamsDisconnect);
  onIpc("onboarding:mark-complete", () => {
    if (markOnboardingComplete().ok) log.info("Onboarding", "completed and persisted");
  });
  onIpc("onboarding:set-meeting-app", (_, app: unknown) => {
    if (isMeetingPlatform(app) && setMeetingAppPreference(app).ok) {
      log.info("Onboarding", "meeting app preference set", { app });
    }
  });
}
