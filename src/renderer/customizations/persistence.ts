import { log } from "../observability/log";
import { setGlossaryIds } from "../stores/preferencesStore";
import { isCustomizationsEnabled } from "./gate";
import { ownGlossaryIds } from "./rules";
import type { CustomizationsState } from "./state";
import { useCustomizationsStore } from "./store";

/** The user's own glossaries: never those of a style profile or of another manager. */
function glossaryIdsToPersist(state: CustomizationsState): string[] {
  return ownGlossaryIds(state, state.activeProfile ? state.lastManualGlossaryIds : state.selectedGlossaryIds);
}

/** Keeps the setting in step with the user's selection, until the answered function is called. */
export function installCustomizationsOrchestration(): () => void {
  const keyOf = (ids: string[]) => ids.join(",");
  let savedKey = keyOf(glossaryIdsToPersist(useCustomizationsStore.getState()));
  return useCustomizationsStore.subscribe((state) => {
    if (!isCustomizationsEnabled()) return;
    const ids = glossaryIdsToPersist(state);
    if (keyOf(ids) === savedKey) return;
    savedKey = keyOf(ids);
    log.info("Customizations", "Selection persisted", { count: ids.length });
    setGlossaryIds(ids);
  });
}
