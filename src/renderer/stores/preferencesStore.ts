/*
 * Holds the page's copy of the settings in one store. It starts from fixed values, and
 * patchPreferences is the one function here that changes it. The setters go the other way: they
 * pass a value to the desktop bridge and leave the store as it is. Where desktop() yields nothing,
 * they do nothing.
 */
import { DEFAULT_DIDUV_STYLE_PREFERENCE } from "../../common/diduvStyle";
import type { Environment, VcaCell } from "../../common/environments";
import { DEFAULT_UI_LOCALE, SYSTEM_UI_LOCALE_PREFERENCE } from "../../common/i18n/locales";
import type { InitialState } from "../../common/initialState";
import { DEFAULT_TRANSLATION_BALANCE, type SettingValues } from "../../common/settings";
import { desktop } from "../desktop";
import { pageStore } from "./pageStore";

/** The settings, but for those that the meeting session keeps, and what never changes while the application runs. */
export interface Preferences
  extends Omit<SettingValues, "language" | "diduvEnabled" | "showOriginalTranscription">,
    Pick<InitialState, "isPackaged" | "managedUpdates" | "instanceLabel" | "instanceColor" | "systemUiLocale"> {}

/** Stands until the main process has answered the page's first question. */
export const INITIAL_PREFERENCES: Preferences = {
  environment: "prod",
  vcaCellOverride: null,
  meetingNotifications: true,
  showStatusPill: true,
  glossaryId: "",
  glossaryIds: [],
  spokenTermsId: "",
  outputDeviceId: "",
  transcriptFontSizePx: 20,
  transcriptOpacity: 0.8,
  translationBalance: DEFAULT_TRANSLATION_BALANCE,
  isPackaged: true,
  managedUpdates: false,
  instanceLabel: null,
  instanceColor: null,
  telemetryOptOut: true,
  uiLocalePreference: SYSTEM_UI_LOCALE_PREFERENCE,
  systemUiLocale: DEFAULT_UI_LOCALE,
  diduvStylePreference: DEFAULT_DIDUV_STYLE_PREFERENCE,
};

/**
 * The settings sit under one key, so each patch yields a new preferences object. A component that
 * selects a single field is spared redraws when others change.
 */
export interface PreferencesStoreState {
  preferences: Preferences;
}

const [store, patch] = pageStore<PreferencesStoreState>({ preferences: INITIAL_PREFERENCES });

export const usePreferencesStore = store;

/**
 * Merges the given fields over the current ones. A store patch merges only at the top level, so
 * without the inner spread a patch of { uiLocalePreference } would drop every other setting. The
 * function form reads the state at the time of the patch, so two patches in a row both count. A
 * field present as undefined overwrites.
 */
export function patchPreferences(fields: Partial<Preferences>): void {
  patch(({ preferences }) => ({ preferences: { ...preferences, ...fields } }));
}

// The setters only send: the store follows the main process's echo, so that page, file and application agree.
export const setEnvironment = (environment: Environment) => desktop()?.settingsSetEnvironment(environment);
/**
 * Null is sent on like a cell; it is also the value the store starts with.
 */
export const setVcaCellOverride = (cell: VcaCell | null) => desktop()?.settingsSetVcaCellOverride(cell);
export const setMeetingNotifications = (on: boolean) => desktop()?.settingsSetMeetingNotifications(on);
export const setShowStatusPill = (on: boolean) => desktop()?.settingsSetShowStatusPill(on);
export const setGlossaryId = (id: string) => desktop()?.settingsSetGlossaryId(id);
export const setGlossaryIds = (ids: string[]) => desktop()?.settingsSetGlossaryIds(ids);
export const setSpokenTermsId = (id: string) => desktop()?.settingsSetSpokenTermsId(id);
export const setOutputDevice = (deviceId: string) => desktop()?.settingsSetOutputDevice(deviceId);
export const setTelemetryOptOut = (optOut: boolean) => desktop()?.settingsSetTelemetryOptOut(optOut);
export const setUiLocale = (locale: string) => desktop()?.settingsSetUiLocale(locale);
export const setTranscriptFontSize = (px: number) => desktop()?.settingsSetTranscriptFontSize(px);
/**
 * A fraction, as the initial 0.8 shows, not a percentage. Nothing is clamped here.
 */
export const setTranscriptOpacity = (opacity: number) => desktop()?.settingsSetTranscriptOpacity(opacity);
export const resetTranscriptPrefs = () => desktop()?.settingsResetTranscriptPrefs();
export const resetAllSettings = () => desktop()?.settingsResetAll();

/** The main process stamps the time of the choice. */
export function setDiduvStylePreference(speakerMatch: boolean, fallbackDiduv: "male" | "female"): void {
  // Both parts travel together, so a caller that changes one must pass the current value of the
  // other.
  desktop()?.settingsSetDiduvStylePreference({ speakerMatch, fallbackDiduv, chosenAt: null });
}
