import { log } from "../observability/log";
import { setSpokenTermsId, usePreferencesStore } from "../stores/preferencesStore";
import { clearStyleProfile, selectStyleProfile } from "./profileSwitch";
import { glossaryIdsInForce } from "./rules";
import type { CustomizationsState } from "./state";
import {
  clearGlossaries,
  commitGlossarySelection,
  setToggledOffGlossaryIds,
  setToggledOffSpokenTermsListId,
  setToggledOffStyleProfile,
  useCustomizationsStore,
} from "./store";

// The switches of the panel's sections. Each remembers what it switches off, and brings that back.

export async function toggleStyleProfile(checked: boolean): Promise<void> {
  const { activeProfile, toggledOffStyleProfile } = useCustomizationsStore.getState();
  if (checked && toggledOffStyleProfile) {
    const outcome = await selectStyleProfile(toggledOffStyleProfile.id, toggledOffStyleProfile);
    if (outcome === "unavailable") setToggledOffStyleProfile(null);
  } else if (!checked && activeProfile) {
    setToggledOffStyleProfile(activeProfile);
    await clearStyleProfile();
  }
}

export function toggleGlossaries(checked: boolean): void {
  const state = useCustomizationsStore.getState();
  const inForce = glossaryIdsInForce(state);
  const remembered = state.toggledOffGlossaryIds;
  log.info("Customizations", "Glossary section switched", {
    checked,
    selected: inForce.length,
    remembered: remembered.length,
  });
  if (checked && remembered.length > 0) commitGlossarySelection(remembered);
  else if (!checked && inForce.length > 0) {
    setToggledOffGlossaryIds(withoutDeleted(state, inForce));
    clearGlossaries();
  }
}

/** Another manager's glossaries are in no list of this account, but the user's own are, unless they have been deleted. */
function withoutDeleted({ hasLoadedGlossaries, glossaries }: CustomizationsState, ids: string[]): string[] {
  const { glossaryIds: own } = usePreferencesStore.getState().preferences;
  const isDeleted = (id: string) => hasLoadedGlossaries && own.includes(id) && !glossaries.some((it) => it.id === id);
  return ids.filter((id) => !isDeleted(id));
}

export function toggleSpokenTerms(checked: boolean): void {
  const { toggledOffSpokenTermsListId } = useCustomizationsStore.getState();
  const { spokenTermsId } = usePreferencesStore.getState().preferences;
  if (checked && toggledOffSpokenTermsListId) setSpokenTermsId(toggledOffSpokenTermsListId);
  if (checked) return;
  // Another manager's list isn't this account's to bring back.
  if (spokenTermsId) setToggledOffSpokenTermsListId(spokenTermsId);
  setSpokenTermsId("");
}

/** "None set" also forgets what was switched off before. */
export function clearSpokenTermsSuperseding(): void {
  setToggledOffSpokenTermsListId(null);
  setSpokenTermsId("");
}
