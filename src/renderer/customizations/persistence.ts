import { log } from "../observability/log";
import { setGlossaryIds, usePreferencesStore } from "../stores/preferencesStore";
import { isCustomizationsEnabled, onCustomizationsGateOpened } from "./gate";
import { capSeededGlossaryIds, isSameIdSet, ownGlossaryIds } from "./rules";
import { type CustomizationsState, GLOSSARY_CAP } from "./state";
import { seedPersistedGlossaries, useCustomizationsStore } from "./store";

/** The user's own glossaries: never those of a style profile or of another manager. */
function glossaryIdsToPersist(state: CustomizationsState): string[] {
  return ownGlossaryIds(state, state.activeProfile ? state.lastManualGlossaryIds : state.selectedGlossaryIds);
}

/** Keeps the setting in step with the user's selection, until the answered function is called. */
export function installCustomizationsOrchestration(): () => void {
  const keyOf = (ids: string[]) => ids.join(",");
  let savedKey = keyOf(glossaryIdsToPersist(useCustomizationsStore.getState()));
  const stopSaving = useCustomizationsStore.subscribe((state) => {
    if (!isCustomizationsEnabled()) return;
    const ids = glossaryIdsToPersist(state);
    if (keyOf(ids) === savedKey) return;
    savedKey = keyOf(ids);
    log.info("Customizations", "Selection persisted", { count: ids.length });
    setGlossaryIds(ids);
  });
  const stopFollowing = onCustomizationsGateOpened(selectSavedGlossaries);
  return () => {
    stopSaving();
    stopFollowing();
  };
}

/** A closed gate selects only the first saved glossary. Left so, that one would replace all of them in the setting. */
function selectSavedGlossaries(): void {
  const { glossaryIds } = usePreferencesStore.getState().preferences;
  const { selectedGlossaryIds } = useCustomizationsStore.getState();
  const ofClosedGate = capSeededGlossaryIds(glossaryIds, false, GLOSSARY_CAP);
  if (isSameIdSet(selectedGlossaryIds, ofClosedGate)) seedPersistedGlossaries(glossaryIds, true, GLOSSARY_CAP);
}
