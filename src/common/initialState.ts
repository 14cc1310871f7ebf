import type { OrvelAuthState, TeamsAuthState, ZoomAccountState } from "./accounts";
import type { Environment, VcaCell } from "./environments";
import type { MeetingHistoryEntry } from "./history";
import type { SupportedLanguages } from "./languages";
import type { MeetingPlatform } from "./meeting";
import type { DiduvStylePreference } from "./settings";

export type UpdateStatus =
  | { kind: "idle" }
  | { kind: "checking" }
  | { kind: "available"; version: string }
  | { kind: "downloading"; version: string; percent: number }
  | { kind: "downloaded"; version: string }
  | { kind: "installing"; version: string }
  | { kind: "error"; message: string; readOnlyVolume: boolean };

export interface ReplayDescription {
  fixtureName: string;
  conferenceId: string;
  title: string;
  targetLanguage: string;
}

/** Everything the main window needs for its first screen, built anew at each request. */
export interface InitialState {
  environment: Environment;
  vcaCellOverride: VcaCell | null;
  replay: ReplayDescription | null;
  recordingEnabled: boolean;
  telemetryOptOut: boolean;
  statsigSdkKey: string;
  statsigApi: string;
  statsigGateOverrides?: Record<string, boolean>;
  meetingNotifications: boolean;
  showStatusPill: boolean;
  diduvEnabled: boolean;
  showOriginalTranscription: boolean;
  glossaryId: string;
  glossaryIds: string[];
  spokenTermsId: string;
  outputDeviceId: string;
  transcriptFontSizePx: number;
  transcriptOpacity: number;
  translationBalance: number;
  language: string;
  supportedLanguages: SupportedLanguages | null;
  uiLocalePreference: string;
  systemUiLocale: string;
  teams: TeamsAuthState;
  zoom: ZoomAccountState;
  orvel: OrvelAuthState;
  updateStatus: UpdateStatus;
  diduvStylePreference: DiduvStylePreference;
  isPackaged: boolean;
  managedUpdates: boolean;
  instanceLabel: string | null;
  instanceColor: string | null;
  onboarding: { needsOnboarding: boolean; meetingApp: MeetingPlatform | null };
  meetingHistory: MeetingHistoryEntry[];
}
