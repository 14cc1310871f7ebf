import { handleIpc, onIpc } from "../ipc";
import { log } from "../logging/log";
import { isMeetingPlatform, markOnboardingComplete, setMeetingAppPreference } from "../prefs/onboarding";
import { appState } from "../state/appState";
import { getOrvelAccessToken, handleOrvelLogin, handleOrvelLogout } from "./account";

/** A double click on "Login" is one wish. A second sign-in page would make the first one useless. */
const DOUBLE_CLICK_MS = 1000;
let lastLoginAt = Number.NEGATIVE_INFINITY;

export function applyOrvelLogin(): void {
  const now = performance.now();
  if (now - lastLoginAt < DOUBLE_CLICK_MS) return;
  lastLoginAt = now;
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
