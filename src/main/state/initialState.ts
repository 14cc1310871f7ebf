/*
 * Gathers in one object what the main window's page needs at its start. The environment and the
 * original-transcription switch come from the in-memory application state, much of the rest from
 * preference, account, history and replay modules that are asked at the moment of the call.
 * Feature gate overrides are parsed from an environment variable and reach the page only outside
 * prod.
 */
import { app } from "electron";
import { INITIAL_TEAMS_STATE, INITIAL_ZOOM_STATE } from "../../common/accounts";
import { type Environment, getEnvironmentConfig } from "../../common/environments";
import { resolveUiLocale } from "../../common/i18n/locales";
import type { InitialState } from "../../common/initialState";
import { getOrvelAuthState } from "../accounts/account";
import { getInstanceIdentity } from "../app/instanceIdentity";
import { getMeetingHistory } from "../history";
import { systemLocale } from "../i18n/systemLocale";
import { getDefaultLanguage } from "../i18n/targetLanguages";
import { getUiLocalePreference } from "../i18n/uiLocalePref";
import { getAudioMixPreferences } from "../prefs/audioMix";
import { getDiduvStylePreference } from "../prefs/diduvStyle";
import { getVcaCellPreference } from "../prefs/environment";
import { getLanguagePreference } from "../prefs/language";
import { getNotificationPreferences } from "../prefs/notifications";
import { getOnboardingState, shouldShowOnboarding } from "../prefs/onboarding";
import { getOutputPreferences } from "../prefs/output";
import { isTelemetryOptedOut } from "../prefs/telemetry";
import { getTranscriptPreferences } from "../prefs/transcript";
import { getReplayDescription, isRecordingEnabled } from "../replay";
import { getCachedSupportedLanguages } from "../services/supportedLanguages";
import { currentDiduvStyleKey } from "./accountChanges";
import { appState } from "./appState";

/** Feature gates that quality assurance forces open or shut, never in the real environment. */
export function qaGateOverrides(
  environment: Environment,
  text = process.env.COMPANION_STATSIG_GATE_OVERRIDES,
): Record<string, boolean> | undefined {
  // Decided before parsing, so in prod not even a valid text has an effect.
  if (environment === "prod" || !text) return undefined;
  try {
    // The text null parses to null, which Object.entries would throw on; it counts as no gates.
    const gates = Object.entries(JSON.parse(text) ?? {});
    // Values become booleans by truthiness: {"a":1,"b":0} gives a true and b false, but the string
    // "false" gives true. An empty object gives undefined, the same as no overrides at all.
    return gates.length > 0 ? Object.fromEntries(gates.map(([gate, value]) => [gate, Boolean(value)])) : undefined;
  } catch {
    // Malformed JSON counts as no overrides, so a typing mistake doesn't keep the page from
    // getting its state.
    return undefined;
  }
}

/** Everything that the main window's page asks for when it starts. */
export function buildInitialState(): InitialState {
  const { currentEnvironment, showOriginalTranscription } = appState();
  const { STATSIG_SDK_KEY, STATSIG_API } = getEnvironmentConfig(currentEnvironment);
  const { meetingNotifications, showStatusPill } = getNotificationPreferences();
  const { fontSizePx, opacity } = getTranscriptPreferences();
  const { identity, color } = getInstanceIdentity();
  // The cell override is null in packaged builds and the language falls back to the default, as in
  // the settings registry. The output preferences are spread in, so a field of the same name
  // further down would win over theirs. Teams and Zoom start from fixed initial states, while the
  // orvel state is asked for on each call.
  return {
    environment: currentEnvironment,
    vcaCellOverride: app.isPackaged ? null : getVcaCellPreference(),
    replay: getReplayDescription(),
    recordingEnabled: isRecordingEnabled(),
    telemetryOptOut: isTelemetryOptedOut(),
    statsigSdkKey: STATSIG_SDK_KEY,
    statsigApi: STATSIG_API,
    statsigGateOverrides: qaGateOverrides(currentEnvironment),
    meetingNotifications,
    showStatusPill,
    ...getOutputPreferences(),
    showOriginalTranscription,
    transcriptFontSizePx: fontSizePx,
    transcriptOpacity: opacity,
    translationBalance: getAudioMixPreferences().translationBalance,
    language: getLanguagePreference() ?? getDefaultLanguage(),
    supportedLanguages: getCachedSupportedLanguages(),
    uiLocalePreference: getUiLocalePreference(),
    systemUiLocale: resolveUiLocale(systemLocale()),
    teams: INITIAL_TEAMS_STATE,
    zoom: INITIAL_ZOOM_STATE,
    orvel: getOrvelAuthState(),
    updateStatus: { kind: "idle" },
    diduvStylePreference: getDiduvStylePreference(currentDiduvStyleKey()),
    isPackaged: app.isPackaged,
    managedUpdates: false,
    instanceLabel: identity ?? null,
    instanceColor: color ?? null,
    onboarding: { needsOnboarding: shouldShowOnboarding(), meetingApp: getOnboardingState().meetingApp },
    meetingHistory: getMeetingHistory(),
  };
}
