/*
 * Follows saved glossaries through a start with the gate closed and its later opening, down to
 * what a toggle writes back.
 */
import { afterEach, expect, test, vi } from "vitest";
import { patchPreferences } from "../stores/preferencesStore";
import { installCustomizationsOrchestration } from "./persistence";
import { seedPersistedGlossaries, toggleGlossary, useCustomizationsStore } from "./store";
import { settleGates } from "./testing/service";

afterEach(() => vi.unstubAllGlobals());

test("saved glossaries outlive a start before the sign-in, which opens the way to several", () => {
  const settingsSetGlossaryIds = vi.fn((glossaryIds: string[]) => patchPreferences({ glossaryIds }));
  vi.stubGlobal("window", { desktopAPI: { settingsSetGlossaryIds, logEntry: () => {} } });
  settleGates(false);
  const stop = installCustomizationsOrchestration();
  patchPreferences({ glossaryIds: ["a", "b", "c"] });
  seedPersistedGlossaries(["a", "b", "c"], false, 5);
  // The selection is still ["a"], which is what a closed gate takes from the saved three, so the
  // opening seeds all three again. Any other selection would have been left as it was.
  settleGates(true);
  expect(useCustomizationsStore.getState().selectedGlossaryIds).toEqual(["a", "b", "c"]);
  toggleGlossary("b");
  expect(settingsSetGlossaryIds).toHaveBeenLastCalledWith(["a", "c"]);
  stop();
});
