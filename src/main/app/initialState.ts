import { app } from "electron";
import { type Environment, getEnvironmentConfig } from "../../common/environments";
import { resolveUiLocale } from "../../common/i18n/locales";
import type { InitialState } from "../../common/initialState";
import { getOrvelAuthState } from "../accounts/account";
import { getTeamsState } from "../accounts/microsoft/teams";
import { getZoomState } from "../accounts/zoom/zoomAccount";
import { getMeetingHistory } from "../history";
import { systemLocale } from "../i18n/systemLocale";
import { getInstanceIdentity } from "../instance/instanceIdentity";
import { getOnboardingState, shouldShowOnboarding } from "../prefs/onboarding";
import { getReplayDescription, isRecordingEnabled } from "../replay";
import { getCachedSupportedLanguages } from "../services/supportedLanguages";
import { currentSettings } from "../settings/registry";
import { getUpdateStatus, isManagedBuild } from "../updater";

/** Feature gates that quality assurance forces open or shut, never in the real environment. */
export function qaGateOverrides(
  environment: Environment,
  text = process.env.COMPANION_STATSIG_GATE_OVERRIDES,
): Record<string, boolean> | undefined {
  if (environment === "prod" || !text) return undefined;
  try {
    const gates = Object.entries(JSON.parse(text) ?? {});
    return gates.length > 0 ? Object.fromEntries(gates.map(([gate, value]) => [gate, Boolean(value)])) : undefined;
  } catch {
    return undefined;
  }
}

/** Everything that the main window's page asks for when it starts. */
export function buildInitialState(): InitialState {
  const settings = currentSettings();
  const { STATSIG_SDK_KEY, STATSIG_API } = getEnvironmentConfig(settings.environment);
  const { identity, color } = getInstanceIdentity();
  return {
    ...settings,
    replay: getReplayDescription(),
    recordingEnabled: isRecordingEnabled(),
    statsigSdkKey: STATSIG_SDK_KEY,
    statsigApi: STATSIG_API,
    statsigGateOverrides: qaGateOverrides(settings.environment),
    supportedLanguages: getCachedSupportedLanguages(),
    systemUiLocale: resolveUiLocale(systemLocale()),
    teams: getTeamsState(),
    zoom: getZoomState(),
    orvel: getOrvelAuthState(),
    updateStatus: getUpdateStatus(),
    isPackaged: app.isPackaged,
    managedUpdates: isManagedBuild(),
    instanceLabel: identity ?? null,
    instanceColor: color ?? null,
    onboarding: { needsOnboarding: shouldShowOnboarding(), meetingApp: getOnboardingState().meetingApp },
    meetingHistory: getMeetingHistory(),
  };
}
