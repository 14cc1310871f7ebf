import { handleIpc, onIpc } from "../ipc";
import { log } from "../logging/log";
import { isMeetingPlatform, markOnboardingComplete, setMeetingAppPreference } from "../prefs/onboarding";
import { appState } from "../state/appState";
import { getOrvelAccessToken, handleOrvelLogin, handleOrvelLogout } from "./account";

export function applyOrvelLogin(): void {
  handleOrvelLogin(appState().currentEnvironment).catch((err) => log.error("Auth", "Orvel login flow failed", { err }));
}

export const applyOrvelLogout = handleOrvelLogout;

export function registerAuthIpc(): void {
  handleIpc("get-orvel-access-token", () => getOrvelAccessToken(appState().currentEnvironment));
  onIpc("orvel:login", applyOrvelLogin);
  onIpc("orvel:logout", applyOrvelLogout);
  onIpc("onboarding:mark-complete", () => {
    if (markOnboardingComplete().ok) log.info("Onboarding", "completed and persisted");
  });
  onIpc("onboarding:set-meeting-app", (_, app: unknown) => {
    if (isMeetingPlatform(app) && setMeetingAppPreference(app).ok) {
      log.info("Onboarding", "meeting app preference set", { app });
    }
  });
}
