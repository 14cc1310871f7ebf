import { isDiduvStylePreference } from "../../common/diduvStyle";
import { type Environment, isVcaCellOverride, VCA_CELL_HOSTS, type VcaCell } from "../../common/environments";
import type { Events } from "../../common/ipcContract";
import type { DiduvStatus } from "../../common/meeting";
import type { SaveResult, SettingKey, SettingValues, TranscriptPrefs } from "../../common/settings";
import { getDefaultLanguage } from "../i18n/targetLanguages";
import { getUiLocalePreference, saveUiLocalePreference } from "../i18n/uiLocalePref";
import { log } from "../logging/log";
import { getAudioMixPreferences, saveAudioMixPreferences } from "../prefs/audioMix";
import { getDiduvStylePreference, saveDiduvStylePreference } from "../prefs/diduvStyle";
import { getVcaCellPreference, saveEnvironmentPreference, saveVcaCellPreference } from "../prefs/environment";
import { getLanguagePreference, saveLanguagePreference } from "../prefs/language";
import { getNotificationPreferences, saveNotificationPreferences } from "../prefs/notifications";
import { getOutputPreferences, saveOutputPreferences } from "../prefs/output";
import { isTelemetryOptedOut, saveTelemetryPreference } from "../prefs/telemetry";
import { getTranscriptPreferences, resetTranscriptPreferences, saveTranscriptPreferences } from "../prefs/transcript";
import { setSentryOptOut } from "../reporting/sentry";

/** What the settings need of the running application. */
export interface SettingsDeps {
  /** Sends an event to the main window, when there is one. */
  send<C extends keyof Events>(channel: C, ...args: Parameters<Events[C]>): void;
  onAppStateChanged(): void;
  refreshSupportedLanguages(): void;
  isPackaged: boolean;
  isConnected(): boolean;
  refreshUiLocale(): Promise<void>;
  getUiLocale(): string;
  getEnvironment(): Environment;
  setEnvironment(environment: Environment): void;
  setCurrentLanguage(language: string): void;
  getShowOriginalTranscription(): boolean;
  setShowOriginalTranscription(show: boolean): void;
  setDiduvStatus(status: DiduvStatus): void;
  /** Tells the subtitle overlay. */
  sendTranscriptPrefs(prefs: TranscriptPrefs): void;
  syncFloatingSurfaces(): void;
  /** Whose voice style counts now: the signed-in account's, or that of whoever is signed out. */
  diduvStyleAccountKey(): string;
}

let deps: SettingsDeps;

/** Called once, before anything can change a setting. */
export function initSettings(hooks: SettingsDeps): void {
  deps = hooks;
}

interface Setting<T> {
  accepts(value: unknown): value is T;
  apply(value: T): void | Promise<void>;
  current(): T;
}

const isText = (value: unknown): value is string => typeof value === "string";
const isFlag = (value: unknown): value is boolean => typeof value === "boolean";
const isFiniteNumber = (value: unknown): value is number => typeof value === "number" && Number.isFinite(value);

export function echoSetting<K extends SettingKey>(key: K, value: SettingValues[K]): void {
  deps.send("setting-changed", ...([key, value] as Parameters<Events["setting-changed"]>));
}

/** The log tells that a setting changed, never an id. */
export function logSetting(key: SettingKey, value: string): void {
  log.info("Settings", "setting changed", { key, value });
}

const setOrCleared = (id: string) => (id ? "set" : "cleared");

/** A setting that lives in one field of a preference file: saved, echoed as stored, logged. */
function stored<K extends SettingKey>(
  key: K,
  setting: {
    accepts(value: unknown): value is SettingValues[K];
    save(value: SettingValues[K]): SaveResult;
    current(): SettingValues[K];
    short?(value: SettingValues[K]): string;
    /** What the change means to the running application. */
    applied?(): void;
  },
): Setting<SettingValues[K]> {
  return {
    accepts: setting.accepts,
    current: setting.current,
    apply(value) {
      if (!setting.save(value).ok) return;
      const now = setting.current();
      echoSetting(key, now);
      logSetting(key, setting.short?.(now) ?? String(now));
      setting.applied?.();
    },
  };
}

/** A change of the subtitles' look also reaches the overlay, and the page hears of both values. */
function subtitleLook(key: "transcriptFontSizePx" | "transcriptOpacity", field: "fontSizePx" | "opacity") {
  return {
    accepts: isFiniteNumber,
    current: () => getTranscriptPreferences()[field],
    apply(value: number) {
      if (!saveTranscriptPreferences({ [field]: value }).ok) return;
      broadcastTranscriptPreferences();
      logSetting(key, String(value));
      deps.onAppStateChanged();
    },
  };
}

const settings: { [K in SettingKey]: Setting<SettingValues[K]> } = {
  language: {
    accepts: (value): value is string => isText(value) && value !== "",
    current: () => getLanguagePreference() ?? getDefaultLanguage(),
    apply(language) {
      if (!saveLanguagePreference(language).ok) return;
      deps.setCurrentLanguage(language);
      deps.send("language-changed", language);
      logSetting("language", language);
      deps.onAppStateChanged();
    },
  },
  diduvEnabled: stored("diduvEnabled", {
    accepts: isFlag,
    save: (diduvEnabled) => saveOutputPreferences({ diduvEnabled }),
    current: () => getOutputPreferences().diduvEnabled,
    applied: () => deps.onAppStateChanged(),
  }),
  diduvStylePreference: stored("diduvStylePreference", {
    accepts: isDiduvStylePreference,
    save: (style) => saveDiduvStylePreference(deps.diduvStyleAccountKey(), style),
    current: () => getDiduvStylePreference(deps.diduvStyleAccountKey()),
    short: ({ speakerMatch, fallbackDiduv }) => `${speakerMatch}/${fallbackDiduv}`,
    applied: () => deps.onAppStateChanged(),
  }),
  showOriginalTranscription: {
    accepts: isFlag,
    current: () => deps.getShowOriginalTranscription(),
    apply(show) {
      deps.setShowOriginalTranscription(show);
      echoSetting("showOriginalTranscription", show);
      logSetting("showOriginalTranscription", String(show));
      deps.onAppStateChanged();
    },
  },
  environment: {
    accepts: (value): value is Environment => value === "dev" || value === "test" || value === "prod",
    current: () => deps.getEnvironment(),
    apply(environment) {
      if (deps.isConnected() || !saveEnvironmentPreference(environment).ok) return;
      deps.setEnvironment(environment);
      echoSetting("environment", environment);
      logSetting("environment", environment);
      deps.onAppStateChanged();
      deps.refreshSupportedLanguages();
    },
  },
  vcaCellOverride: {
    accepts: (value): value is VcaCell | null =>
      isVcaCellOverride(value) && (value === null || VCA_CELL_HOSTS[deps.getEnvironment()][value] !== undefined),
    current: () => (deps.isPackaged ? null : getVcaCellPreference()),
    apply(cell) {
      if (deps.isPackaged || deps.isConnected() || !saveVcaCellPreference(cell).ok) return;
      echoSetting("vcaCellOverride", cell);
      logSetting("vcaCellOverride", cell ?? "automatic");
      deps.onAppStateChanged();
    },
  },
  uiLocalePreference: {
    accepts: isText,
    current: getUiLocalePreference,
    async apply(preference) {
      if (!saveUiLocalePreference(preference).ok) return;
      // Echoes the preference once everything speaks the new language.
      await deps.refreshUiLocale();
      logSetting("uiLocalePreference", `${getUiLocalePreference()} (resolved ${deps.getUiLocale()})`);
    },
  },
  meetingNotifications: stored("meetingNotifications", {
    accepts: isFlag,
    save: (meetingNotifications) => saveNotificationPreferences({ meetingNotifications }),
    current: () => getNotificationPreferences().meetingNotifications,
  }),
  showStatusPill: stored("showStatusPill", {
    accepts: isFlag,
    save: (showStatusPill) => saveNotificationPreferences({ showStatusPill }),
    current: () => getNotificationPreferences().showStatusPill,
    applied: () => deps.syncFloatingSurfaces(),
  }),
  glossaryId: stored("glossaryId", {
    accepts: isText,
    save: (id) => saveOutputPreferences({ glossaryId: id.trim() }),
    current: () => getOutputPreferences().glossaryId,
    short: setOrCleared,
  }),
  glossaryIds: stored("glossaryIds", {
    accepts: (value): value is string[] => Array.isArray(value) && value.every(isText),
    // A single glossary that was chosen before there could be several would come back with the next start.
    save: (glossaryIds) => saveOutputPreferences({ glossaryIds, ...(glossaryIds.length === 0 && { glossaryId: "" }) }),
    current: () => getOutputPreferences().glossaryIds,
    short: (ids) => `${ids.length > 0 ? "set" : "cleared"} (${ids.length})`,
  }),
  spokenTermsId: stored("spokenTermsId", {
    accepts: isText,
    save: (id) => saveOutputPreferences({ spokenTermsId: id.trim() }),
    current: () => getOutputPreferences().spokenTermsId,
    short: setOrCleared,
  }),
  outputDeviceId: stored("outputDeviceId", {
    accepts: isText,
    save: (outputDeviceId) => saveOutputPreferences({ outputDeviceId }),
    current: () => getOutputPreferences().outputDeviceId,
    short: (id) => (id ? "set" : "system default"),
  }),
  translationBalance: stored("translationBalance", {
    // A slider reports its last value again when it is let go.
    accepts: (value): value is number => isFiniteNumber(value) && clamped(value) !== currentBalance(),
    save: (translationBalance) => saveAudioMixPreferences({ translationBalance }),
    current: currentBalance,
    short: (balance) => balance.toFixed(2),
  }),
  transcriptFontSizePx: subtitleLook("transcriptFontSizePx", "fontSizePx"),
  transcriptOpacity: subtitleLook("transcriptOpacity", "opacity"),
  telemetryOptOut: {
    accepts: isFlag,
    current: isTelemetryOptedOut,
    apply(optOut) {
      // Whoever opts out is opted out for this run at least, whatever the disk says.
      if (!saveTelemetryPreference(optOut).ok && !optOut) return;
      setSentryOptOut(optOut);
      echoSetting("telemetryOptOut", optOut);
      logSetting("telemetryOptOut", String(optOut));
    },
  },
};

const clamped = (balance: number) => Math.min(1, Math.max(0, balance));

function currentBalance(): number {
  return getAudioMixPreferences().translationBalance;
}

function isSettingKey(key: unknown): key is SettingKey {
  return typeof key === "string" && Object.hasOwn(settings, key);
}

/** The one road of a change, from a page or from the tray. What isn't valid changes nothing and is not answered. */
export function applySetting(key: unknown, value: unknown): void | Promise<void> {
  if (!isSettingKey(key)) return;
  const setting = settings[key] as Setting<unknown>;
  if (setting.accepts(value)) return setting.apply(value);
}

/** What every setting holds now. */
export function currentSettings(): SettingValues {
  const values = Object.entries(settings).map(([key, { current }]) => [key, current()]);
  return Object.fromEntries(values);
}

/** Tells the main window every setting but the target language, which has an event of its own. */
export function broadcastAllSettings(): void {
  const { language: _, ...others } = currentSettings();
  for (const [key, value] of Object.entries(others)) echoSetting(key as SettingKey, value);
}

export function broadcastTranscriptPreferences(): void {
  const prefs = getTranscriptPreferences();
  deps.sendTranscriptPrefs(prefs);
  echoSetting("transcriptFontSizePx", prefs.fontSizePx);
  echoSetting("transcriptOpacity", prefs.opacity);
}

function followTranscriptPreferences(result: SaveResult): SaveResult {
  if (result.ok) {
    broadcastTranscriptPreferences();
    deps.onAppStateChanged();
  }
  return result;
}

export const applyResetTranscriptPrefs = () => followTranscriptPreferences(resetTranscriptPreferences());
export const applyTranscriptPrefs = (prefs: Parameters<typeof saveTranscriptPreferences>[0]) =>
  followTranscriptPreferences(saveTranscriptPreferences(prefs));

// The meeting belongs to the page: these ask it, wherever the wish came from.

export const applyBecomeHost = () => deps.send("become-host");
export const applyTranslationPaused = (paused: boolean) =>
  deps.send(paused ? "pause-translation" : "resume-translation");

/** The page could not mute the meeting, so translated speech must not play over it. */
export function switchDiduvOffAfterFailure(): void {
  if (!saveOutputPreferences({ diduvEnabled: false }).ok) return;
  echoSetting("diduvEnabled", false);
  log.info("Audio", "diduv auto-disabled after mute or MC failure");
  deps.onAppStateChanged();
}

/** Takes over what the page says of its voice playback; nothing is saved. */
export function takeVoiceStatus(playbackActive: unknown, diduvEnabled: unknown): void {
  if (isFlag(playbackActive) && isFlag(diduvEnabled)) deps.setDiduvStatus({ playbackActive, diduvEnabled });
}
