import { shallow } from "zustand/shallow";
import type { CustomizationLists, StyleProfile, StyleProfileSummary, UsageControl } from "../../common/customizations";
import type { LogFields } from "../../common/logging";
import { log } from "../observability/log";
import { type Patch, pageStore } from "../stores/pageStore";
import { capSeededGlossaryIds, glossaryIdsInForce, isSameIdSet, ownGlossaryIds, profileGlossaryIds } from "./rules";
import {
  type CustomizationsState,
  GLOSSARY_CAP,
  INITIAL,
  INITIAL_SESSION,
  type StyleProfilePreview,
  type StyleProfileSwitchAction,
} from "./state";

const [store, setState] = pageStore<CustomizationsState>(INITIAL);

export const useCustomizationsStore = store;

/** The backend repeats itself with every frame, and any new state draws the open list anew, however long that is. */
const patch: Patch<CustomizationsState> = (change) =>
  setState((state) => {
    const next = typeof change === "function" ? change(state) : change;
    const keys = Object.keys(next) as (keyof CustomizationsState)[];
    return keys.every((key) => shallow(next[key], state[key])) ? state : next;
  });

const say = (message: string, fields: LogFields = {}) => log.info("Customizations", message, fields);
const warn = (message: string, fields: LogFields = {}) => log.warn("Customizations", message, fields);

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

/** Takes the selection of the single-glossary setting. In a meeting it is a choice like any other. */
export function setSingleGlossary(id: string): void {
  const trimmed = id.trim();
  patch(({ isHost }) => ({ selectedGlossaryIds: trimmed ? [trimmed] : [], hasPendingHostCommit: isHost }));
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
  patch({
    glossaries: [],
    spokenTerms: [],
    isLoading: false,
    error: null,
    hasLoadedGlossaries: false,
    styleProfiles: [],
    isLoadingStyleProfiles: false,
    hasLoadedStyleProfiles: false,
  });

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

/**
 * A change that was on its way when somebody else took the role is no longer this client's to make. Whoever gets the role
 * back puts their style profile in force again, also one that has no glossaries.
 */
export const setCustomizationsHost = (isHost: boolean) =>
  patch((state) => {
    const bringsProfile = !state.isHost && state.activeProfile !== null;
    return { isHost, hasPendingHostCommit: isHost && (state.hasPendingHostCommit || bringsProfile) };
  });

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
