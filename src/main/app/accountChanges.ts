import { getOrvelAuthState, initOrvelAuth, isUnlocked } from "../accounts/account";
import { diduvStyleAccountKey, getDiduvStylePreference } from "../prefs/diduvStyle";
import { shouldShowOnboarding } from "../prefs/onboarding";
import { setSentryIdentity } from "../reporting/sentry";
import { refreshSupportedLanguages } from "../services/supportedLanguages";
import { echoSetting } from "../settings/registry";
import { appState } from "../state/appState";
import { onAppStateChanged } from "../state/hub";
import { syncTranscriptMcp } from "../toolServer";
import { sendToRenderer } from "../windows/mainWindow";
import { openOnboarding } from "./onboarding";

/** The voice style that counts now belongs to the signed-in account, or to whoever is signed out. */
export const currentDiduvStyleKey = () => diduvStyleAccountKey(getOrvelAuthState().accountId);

export function refreshSupportedLanguagesAndPublish(): void {
  refreshSupportedLanguages(appState().currentEnvironment, (languages) => {
    onAppStateChanged();
    sendToRenderer("supported-languages-changed", languages);
  });
}

function onAccountChanged(): void {
  const { accountId, organizationId } = getOrvelAuthState();
  setSentryIdentity(accountId, organizationId);
  onAppStateChanged();
  sendToRenderer("orvel-auth-changed", getOrvelAuthState());
  echoSetting("diduvStylePreference", getDiduvStylePreference(currentDiduvStyleKey()));
  refreshSupportedLanguagesAndPublish();
  syncTranscriptMcp();
}

/** Whoever was signed out by the server may not have finished the introduction yet. */
function onSessionInvalidated(): void {
  if (shouldShowOnboarding() && !isUnlocked()) openOnboarding();
}

export function followAccount(): void {
  initOrvelAuth({ onStateChanged: onAccountChanged, onSessionInvalidated });
}
