import type { StyleProfile } from "../../common/customizations";
import { usePreferencesStore } from "../stores/preferencesStore";
import type { CustomizationsState } from "./state";

// What follows from the customizations' state.

/** A host with style profiles may not switch before the meeting's own profile is known. */
export function isStyleProfileStateSettled(state: CustomizationsState, gateOn: boolean): boolean {
  return state.hasInitialResolutionSettled || !gateOn || !state.isHost;
}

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
