import type { OrvelAuthState, TeamsAuthState, ZoomAccountState } from "./accounts";
import type { MeetingHistoryEntry } from "./history";
import type { SupportedLanguages } from "./languages";
import type { MeetingPlatform } from "./meeting";
import type { SettingValues } from "./settings";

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
export interface InitialState extends SettingValues {
  replay: ReplayDescription | null;
  recordingEnabled: boolean;
  statsigSdkKey: string;
  statsigApi: string;
  statsigGateOverrides?: Record<string, boolean>;
  supportedLanguages: SupportedLanguages | null;
  /** What the interface would be shown in if it followed the system. */
  systemUiLocale: string;
  teams: TeamsAuthState;
  zoom: ZoomAccountState;
  orvel: OrvelAuthState;
  updateStatus: UpdateStatus;
  isPackaged: boolean;
  managedUpdates: boolean;
  instanceLabel: string | null;
  instanceColor: string | null;
  onboarding: { needsOnboarding: boolean; meetingApp: MeetingPlatform | null };
  meetingHistory: MeetingHistoryEntry[];
}
