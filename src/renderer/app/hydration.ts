import type { DesktopApi } from "../../common/bridges";
import type { InitialState } from "../../common/initialState";
import { setOutputDeviceId } from "../audio/outputContext";
import { loadCustomizationLists } from "../customizations/lists";
import { setSettingsLoaded } from "../customizations/store";
import { configureStatsig } from "../gates/featureGates";
import { applyObservabilityOptOut } from "../gates/optOut";
import { log } from "../observability/log";
import type { MeetingSession } from "../session/MeetingSession";
import { setAccounts, useAuthStore } from "../stores/authStore";
import { setMeetingHistory } from "../stores/historyStore";
import { type Preferences, patchPreferences } from "../stores/preferencesStore";
import { setSupportedLanguages } from "../stores/supportedLanguagesStore";
import { setInitialStateLoaded, setOnboarding } from "../stores/uiStore";
import { setUpdateStatus } from "../stores/updaterStore";

/** Gives the session and the stores what the main process holds at the page's start. The order matters to the session. */
export function hydrate(state: InitialState, session: MeetingSession, desktop: DesktopApi): void {
  const isReplay = state.replay !== null;
  session.applyInitialState(state);
  if (state.supportedLanguages) setSupportedLanguages(state.supportedLanguages);
  setAccounts({ teams: state.teams, zoom: state.zoom, orvel: state.orvel });
  session.setRetentionIdentityReady(true);
  setUpdateStatus(state.updateStatus);
  patchPreferences(preferencesIn(state));
  setOutputDeviceId(state.outputDeviceId);
  session.refreshDiduvAvailability();
  applyObservabilityOptOut(isReplay || (state.telemetryOptOut ?? true));
  if (!isReplay) {
    void loadCustomizationLists();
    void configureGates(state, desktop);
  }
  if (state.onboarding) setOnboarding(state.onboarding, state.onboarding.needsOnboarding && !state.replay);
  setMeetingHistory(state.meetingHistory ?? []);
  setInitialStateLoaded(true);
  if (state.replay) session.startReplay(state.replay);
}

/** All preferences by name, so that a forgotten one does not compile: its store would keep the value of a first start. */
const preferencesIn = (state: InitialState): Preferences => ({
  environment: state.environment,
  vcaCellOverride: state.vcaCellOverride,
  meetingNotifications: state.meetingNotifications,
  showStatusPill: state.showStatusPill,
  glossaryId: state.glossaryId,
  glossaryIds: state.glossaryIds,
  spokenTermsId: state.spokenTermsId,
  outputDeviceId: state.outputDeviceId,
  transcriptFontSizePx: state.transcriptFontSizePx,
  transcriptOpacity: state.transcriptOpacity,
  translationBalance: state.translationBalance,
  isPackaged: state.isPackaged,
  managedUpdates: state.managedUpdates,
  instanceLabel: state.instanceLabel,
  instanceColor: state.instanceColor,
  telemetryOptOut: state.telemetryOptOut ?? true,
  uiLocalePreference: state.uiLocalePreference,
  systemUiLocale: state.systemUiLocale,
  diduvStylePreference: state.diduvStylePreference,
});

async function configureGates(state: InitialState, desktop: DesktopApi): Promise<void> {
  try {
    const [installId, appVersion] = await Promise.all([desktop.getInstallId(), desktop.getAppVersion()]);
    // Whoever signed in while these were asked counts already.
    const { signedIn, accountId, organizationId } = useAuthStore.getState().orvel;
    configureStatsig({
      sdkKey: state.statsigSdkKey,
      api: state.statsigApi,
      gateOverrides: state.statsigGateOverrides,
      user: {
        installId,
        platform: desktop.platform,
        env: state.environment,
        appVersion,
        signedIn,
        accountId,
        organizationId,
      },
    });
  } catch (err) {
    log.warn("App", "statsig configure failed, gates fail closed", { err });
  }
}

/** The page goes on with what it has: a window that can't be used helps nobody. */
export function goOnWithoutInitialState(err: unknown, session: MeetingSession): void {
  log.error("App", "getInitialState failed", { err });
  setSettingsLoaded(true);
  session.setRetentionIdentityReady(true);
  setInitialStateLoaded(true);
}
