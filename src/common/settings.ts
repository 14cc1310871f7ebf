import type { Environment, VcaCell } from "./environments";

/** How translated speech should sound: like the speaker, or with a standard voice. */
export interface DiduvStylePreference {
  speakerMatch: boolean;
  fallbackDiduv: "male" | "female";
  /** When the user chose, in milliseconds since the epoch. */
  chosenAt: number | null;
}

/** Between 0, only the speakers, and 1, only their translation: the speakers stay audible behind it. */
export const DEFAULT_TRANSLATION_BALANCE = 0.915;

/** The user's settings. The main process owns them; a page sends a change and takes the value from the echo. */
export interface SettingValues {
  language: string;
  diduvEnabled: boolean;
  diduvStylePreference: DiduvStylePreference;
  showOriginalTranscription: boolean;
  environment: Environment;
  vcaCellOverride: VcaCell | null;
  uiLocalePreference: string;
  meetingNotifications: boolean;
  showStatusPill: boolean;
  glossaryId: string;
  glossaryIds: string[];
  spokenTermsId: string;
  outputDeviceId: string;
  translationBalance: number;
  transcriptFontSizePx: number;
  transcriptOpacity: number;
  telemetryOptOut: boolean;
}

export type SettingKey = keyof SettingValues;

/** A key together with a value of its type. */
export type SettingChange = { [K in SettingKey]: [key: K, value: SettingValues[K]] }[SettingKey];

export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

export interface Rect extends Point, Size {}

/** The subtitle overlay's look and place. */
export interface TranscriptPrefs {
  fontSizePx: number;
  opacity: number;
  lastDisplayId: number | null;
  lastDisplayBounds: Rect | null;
  lastPosition: Point | null;
  lastSize: Size | null;
}

/** What became of a write to disk. */
export type SaveResult = { ok: true } | { ok: false; error: string };
