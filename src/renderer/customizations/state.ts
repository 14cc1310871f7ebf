import type { CustomizationOption, StyleProfile, StyleProfileSummary, UsageControl } from "../../common/customizations";

/** The most glossaries that can be selected at once. */
export const GLOSSARY_CAP = 5;

export type StyleProfileSwitchAction = { type: "select"; id: string } | { type: "clear" };

/** What a running switch is expected to bring. */
export interface StyleProfilePreview {
  glossaryCount: number;
  spokenTermsListId: string | null;
}

export interface CustomizationsState {
  glossaries: CustomizationOption[];
  spokenTerms: CustomizationOption[];
  isLoading: boolean;
  error: string | null;
  hasLoadedGlossaries: boolean;
  /** The saved settings reached the page, or never will. */
  hasSettingsLoaded: boolean;
  isHost: boolean;
  /** What this client commits for the meeting; while a profile is active, the profile's glossaries. */
  selectedGlossaryIds: string[];
  remoteGlossaryIds: string[];
  /** The backend has not confirmed the selection yet; until it does, its older answers don't count. */
  hasPendingHostCommit: boolean;
  activeProfile: StyleProfile | null;
  usageControl: UsageControl | null;
  profileSpokenTermsListId: string | null;
  /** The user's own selection, kept while a profile owns `selectedGlossaryIds`. */
  lastManualGlossaryIds: string[];
  hasInitialResolutionSettled: boolean;
  hasClearedProfile: boolean;
  appliedProfileId: string | null;
  remoteStyleProfileId: string | null;
  styleProfiles: StyleProfileSummary[];
  isLoadingStyleProfiles: boolean;
  hasStyleProfilesLoadFailed: boolean;
  hasLoadedStyleProfiles: boolean;
  isSwitchingProfile: boolean;
  pendingSwitchAction: StyleProfileSwitchAction | null;
  pendingPreview: StyleProfilePreview | null;
  hasSwitchActionFailed: boolean;
  isSwitchTargetUnavailable: boolean;
  /** Grows with every connection and every switch: an answer that belongs to an older number is dropped. */
  selectionSeq: number;
  hasResolutionStarted: boolean;
  hasResolutionFailed: boolean;
  resolutionRetryAttempt: number;
  toggledOffStyleProfile: StyleProfile | null;
  toggledOffGlossaryIds: string[];
  toggledOffSpokenTermsListId: string | null;
}

/** What a new connection starts with anew. */
export const INITIAL_SESSION = {
  activeProfile: null,
  usageControl: null,
  profileSpokenTermsListId: null,
  remoteGlossaryIds: [],
  remoteStyleProfileId: null,
  hasPendingHostCommit: false,
  hasInitialResolutionSettled: false,
  hasClearedProfile: false,
  appliedProfileId: null,
  isHost: false,
  isLoadingStyleProfiles: false,
  hasStyleProfilesLoadFailed: false,
  hasLoadedStyleProfiles: false,
  isSwitchingProfile: false,
  pendingSwitchAction: null,
  pendingPreview: null,
  hasSwitchActionFailed: false,
  isSwitchTargetUnavailable: false,
  hasResolutionStarted: false,
  hasResolutionFailed: false,
  resolutionRetryAttempt: 0,
  toggledOffStyleProfile: null,
  toggledOffGlossaryIds: [],
  toggledOffSpokenTermsListId: null,
} satisfies Partial<CustomizationsState>;

export const INITIAL: CustomizationsState = {
  ...INITIAL_SESSION,
  glossaries: [],
  spokenTerms: [],
  isLoading: false,
  error: null,
  hasLoadedGlossaries: false,
  hasSettingsLoaded: false,
  selectedGlossaryIds: [],
  lastManualGlossaryIds: [],
  styleProfiles: [],
  selectionSeq: 0,
};
