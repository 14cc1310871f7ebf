import type {
  CustomizationLists,
  CustomizationOption,
  StyleProfile,
  StyleProfileSummary,
  UsageControl,
} from "../../common/customizations";
import type { LogFields } from "../../common/logging";
import { log } from "../observability/log";
import { pageStore } from "../stores/pageStore";
import { usePreferencesStore } from "../stores/preferencesStore";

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
const INITIAL_SESSION = {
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

const [store, patch] = pageStore<CustomizationsState>(INITIAL);

export const useCustomizationsStore = store;

const say = (message: string, fields: LogFields = {}) => log.info("Customizations", message, fields);
const warn = (message: string, fields: LogFields = {}) => log.warn("Customizations", message, fields);

// Selectors

/** A host with style profiles may not switch before the meeting's own profile is known. */
export function isStyleProfileStateSettled(state: CustomizationsState, gateOn: boolean): boolean {
  return state.hasInitialResolutionSettled || !gateOn || !state.isHost;
}

export const selectGlossarySelectionLimit = (_state: CustomizationsState) => GLOSSARY_CAP;
export const selectKnownGlossarySelectionLimit = selectGlossarySelectionLimit;
export const selectIsStyleProfileModeEnabled = (_state: CustomizationsState, gateOn: boolean) => gateOn;
export const isStyleProfileSwitchingLocked = (state: CustomizationsState) => state.usageControl === "enforced";

/** The user's own glossaries, without those that have been deleted since. */
export function getRestoredManualGlossaryIds(state: CustomizationsState): string[] {
  const { lastManualGlossaryIds, hasLoadedGlossaries, glossaries } = state;
  if (!hasLoadedGlossaries) return lastManualGlossaryIds;
  return lastManualGlossaryIds.filter((id) => glossaries.some((glossary) => glossary.id === id));
}

export const profileGlossaryIds = (profile: StyleProfile) => profile.glossaries.map(({ id }) => id);

export function isSameIdSet(a: readonly string[], b: readonly string[]): boolean {
  return a.length === b.length && a.every((id) => b.includes(id));
}

export function isStyleProfileEchoMismatch(resolvedId: string | null, echoedId: string | null): boolean {
  return resolvedId !== null && echoedId !== null && resolvedId !== echoedId;
}

export function capSeededGlossaryIds(saved: readonly string[], multiSelect: boolean, limit: number): string[] {
  return saved.slice(0, multiSelect ? limit : 1);
}

// The glossary selection

/** Changes the user's own selection; a profile's glossaries never become part of what is remembered. */
function ownSelection(state: CustomizationsState, ids: string[]): Partial<CustomizationsState> {
  return { selectedGlossaryIds: ids, ...(state.activeProfile ? {} : { lastManualGlossaryIds: ids }) };
}

export function commitGlossarySelection(ids: string[]): void {
  say("Selection committed", { count: ids.length });
  patch((state) => ({ ...ownSelection(state, ids), hasPendingHostCommit: true }));
}

export const clearGlossaries = () => commitGlossarySelection([]);

/**
 * The glossaries of the meeting as the backend applies them: this client's, and those that another manager has set. While
 * a change is on its way, or a profile decides, the echo counts for nothing.
 */
export function glossaryIdsInForce(
  state: Pick<
    CustomizationsState,
    "selectedGlossaryIds" | "remoteGlossaryIds" | "hasPendingHostCommit" | "activeProfile"
  >,
): string[] {
  const { selectedGlossaryIds, remoteGlossaryIds, hasPendingHostCommit, activeProfile } = state;
  if (hasPendingHostCommit || activeProfile) return selectedGlossaryIds;
  return [...selectedGlossaryIds, ...remoteGlossaryIds.filter((id) => !selectedGlossaryIds.includes(id))];
}

/** The user wants no glossary, but the backend still names those of another manager. */
export function clearsRemoteGlossaries(state: CustomizationsState): boolean {
  return state.hasPendingHostCommit && state.selectedGlossaryIds.length === 0 && state.remoteGlossaryIds.length > 0;
}

/**
 * Without what came from another manager. Theirs may be part of the meeting's selection, but never of what the user keeps:
 * that is in the account's lists, or was saved before.
 */
export function ownGlossaryIds({ glossaries }: Pick<CustomizationsState, "glossaries">, ids: string[]): string[] {
  const { glossaryId, glossaryIds } = usePreferencesStore.getState().preferences;
  const own = new Set([...glossaries.map(({ id }) => id), ...glossaryIds, glossaryId]);
  return ids.filter((id) => own.has(id));
}

/** Ticks or unticks one of the glossaries that the user sees. */
export function toggleGlossary(id: string): void {
  const inForce = glossaryIdsInForce(store.getState());
  // A tick in a section that is switched off brings back what it held.
  const base = inForce.length > 0 ? inForce : store.getState().toggledOffGlossaryIds;
  const removing = base.includes(id);
  if (!removing && base.length >= GLOSSARY_CAP) return;
  commitGlossarySelection(removing ? base.filter((other) => other !== id) : [...base, id]);
  // What was switched off before is no longer what the user wants.
  setToggledOffGlossaryIds([]);
}

export function seedPersistedGlossaries(saved: readonly string[], multiSelect: boolean, limit: number): void {
  if (store.getState().activeProfile) return;
  const ids = capSeededGlossaryIds(saved, multiSelect, limit);
  say("Seeded selection from initial state", { count: ids.length });
  patch({ selectedGlossaryIds: ids, lastManualGlossaryIds: ids });
}

/** Takes the selection of the single-glossary setting; nothing is committed by it. */
export function setSingleGlossary(id: string): void {
  const trimmed = id.trim();
  patch({ selectedGlossaryIds: trimmed ? [trimmed] : [] });
}

/** Remembers the selection as the user's own, unless a profile made it. */
export function rememberManualSelection(): void {
  patch(({ activeProfile, selectedGlossaryIds }) =>
    activeProfile ? {} : { lastManualGlossaryIds: selectedGlossaryIds },
  );
}

/** Until the backend confirms a commit, echoes of older selections must not show. */
export function applyEchoedConfig(echoedIds: string[]): void {
  const { hasPendingHostCommit, selectedGlossaryIds } = store.getState();
  const dropped = hasPendingHostCommit && !isSameIdSet(echoedIds, selectedGlossaryIds);
  say("Echo received", { count: echoedIds.length, dropped });
  if (!dropped) patch({ remoteGlossaryIds: echoedIds, hasPendingHostCommit: false });
}

// The account's lists

export function applyFetchedLists({ glossaries, spokenTerms }: CustomizationLists): void {
  say("Lists fetched", { glossaryCount: glossaries.length, spokenTermsCount: spokenTerms.length });
  patch({ glossaries, spokenTerms, isLoading: false, error: null, hasLoadedGlossaries: true });
}

export const setListsLoading = (isLoading: boolean) => patch({ isLoading });
export const setListsError = (error: string | null) => patch({ error });

export const clearCustomizationLists = () =>
  patch({ glossaries: [], spokenTerms: [], isLoading: false, error: null, hasLoadedGlossaries: false });

// The style profile in force

interface ProfileInForce {
  profile: StyleProfile | null;
  usageControl: UsageControl | null;
}

function profileInForce(state: CustomizationsState, { profile, usageControl }: ProfileInForce) {
  return {
    activeProfile: profile,
    usageControl,
    profileSpokenTermsListId: profile?.spokenTermsListId ?? null,
    ...(state.activeProfile ? {} : { lastManualGlossaryIds: state.selectedGlossaryIds }),
  };
}

export function applyProfileState(next: ProfileInForce): void {
  say("Profile applied", { profileId: next.profile?.id ?? null, usageControl: next.usageControl });
  patch((state) => profileInForce(state, next));
}

export function applySelectedProfile(next: { profile: StyleProfile; usageControl: UsageControl | null }): void {
  const ids = profileGlossaryIds(next.profile);
  say("Profile applied", { profileId: next.profile.id, usageControl: next.usageControl, glossaryCount: ids.length });
  patch((state) => ({
    ...profileInForce(state, next),
    selectedGlossaryIds: ids,
    hasPendingHostCommit: true,
    hasClearedProfile: false,
  }));
}

export function clearProfileAndRestore(restoredIds: string[]): void {
  say("Profile cleared", { restoredCount: restoredIds.length });
  patch({
    activeProfile: null,
    profileSpokenTermsListId: null,
    selectedGlossaryIds: restoredIds,
    hasPendingHostCommit: true,
    appliedProfileId: null,
    hasClearedProfile: true,
  });
}

export function applyProfileGlossaries(profileId: string, ids: string[]): void {
  say("Profile glossaries applied", { profileId, count: ids.length });
  patch({ selectedGlossaryIds: ids, hasPendingHostCommit: true, appliedProfileId: profileId });
}

export const applyEchoedStyleProfile = (remoteStyleProfileId: string | null) => patch({ remoteStyleProfileId });
export const setUsageControl = (usageControl: UsageControl | null) => patch({ usageControl });
export const setAppliedProfileId = (appliedProfileId: string | null) => patch({ appliedProfileId });
export const setClearedLatch = (hasClearedProfile: boolean) => patch({ hasClearedProfile });

/** A change that was on its way when somebody else took the role is no longer this client's to make. */
export const setCustomizationsHost = (isHost: boolean) =>
  patch({ isHost, ...(!isHost && { hasPendingHostCommit: false }) });

export const setSettingsLoaded = (hasSettingsLoaded: boolean) => patch({ hasSettingsLoaded });

// The list of style profiles, asked for once per connection

/** Answers whether the caller is the one to load the list. */
export function beginStyleProfilesLoad(): boolean {
  if (store.getState().hasLoadedStyleProfiles) return false;
  patch({ hasLoadedStyleProfiles: true, isLoadingStyleProfiles: true, hasStyleProfilesLoadFailed: false });
  return true;
}

export function finishStyleProfilesLoad(styleProfiles: StyleProfileSummary[]): void {
  say("Style profiles loaded", { count: styleProfiles.length });
  patch({ styleProfiles, isLoadingStyleProfiles: false });
}

export function failStyleProfilesLoad(): void {
  warn("Style profiles load failed");
  patch({ hasLoadedStyleProfiles: false, hasStyleProfilesLoadFailed: true, isLoadingStyleProfiles: false });
}

export const invalidateStyleProfilesLatch = () => patch({ hasLoadedStyleProfiles: false });

// Switching profiles

/** Answers the number by which the switch knows later whether it still counts. */
export function beginSwitch(action: StyleProfileSwitchAction): number {
  const seq = store.getState().selectionSeq + 1;
  say("Switch started", { type: action.type, seq });
  patch({
    selectionSeq: seq,
    isSwitchingProfile: true,
    pendingSwitchAction: action,
    pendingPreview: null,
    hasSwitchActionFailed: false,
    isSwitchTargetUnavailable: false,
  });
  return seq;
}

export const setPendingPreview = (pendingPreview: StyleProfilePreview | null) => patch({ pendingPreview });
export const endSwitch = () => patch({ isSwitchingProfile: false, pendingSwitchAction: null, pendingPreview: null });

export function setSwitchFailed(unavailable: boolean): void {
  warn("Switch failed", { unavailable });
  patch({ hasSwitchActionFailed: true, isSwitchTargetUnavailable: unavailable });
}

export const setToggledOffStyleProfile = (profile: StyleProfile | null) => patch({ toggledOffStyleProfile: profile });
export const setToggledOffGlossaryIds = (ids: string[]) => patch({ toggledOffGlossaryIds: ids });
export const setToggledOffSpokenTermsListId = (id: string | null) => patch({ toggledOffSpokenTermsListId: id });

// Learning, when a meeting connects, which profile holds

export const setResolutionStarted = (hasResolutionStarted: boolean) => patch({ hasResolutionStarted });
export const settleResolution = () => patch({ hasInitialResolutionSettled: true, hasResolutionFailed: false });
export const setResolutionRetryAttempt = (resolutionRetryAttempt: number) => patch({ resolutionRetryAttempt });

export function failResolution(): void {
  warn("Profile resolution failed");
  patch({ hasResolutionFailed: true, hasResolutionStarted: false });
}

/** Starts a connection: what the last one's profile, switches and other managers left behind is gone, the user's own choices stay. */
export function beginCustomizationsSession(): void {
  say("Session begin");
  patch((state) => ({
    ...INITIAL_SESSION,
    selectedGlossaryIds: ownGlossaryIds(
      state,
      state.activeProfile ? state.lastManualGlossaryIds : state.selectedGlossaryIds,
    ),
    selectionSeq: state.selectionSeq + 1,
  }));
}
