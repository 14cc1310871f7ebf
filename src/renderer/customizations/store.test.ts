import { beforeEach, expect, test } from "vitest";
import type { StyleProfile } from "../../common/customizations";
import {
  applyEchoedConfig,
  applyFetchedLists,
  applySelectedProfile,
  beginCustomizationsSession,
  beginStyleProfilesLoad,
  clearCustomizationLists,
  clearGlossaries,
  commitGlossarySelection,
  failStyleProfilesLoad,
  getRestoredManualGlossaryIds,
  seedPersistedGlossaries,
  setToggledOffGlossaryIds,
  toggleGlossary,
  useCustomizationsStore,
} from "./store";

const state = () => useCustomizationsStore.getState();
const option = (id: string) => ({ id, name: id.toUpperCase() });
const profile: StyleProfile = {
  id: "formal",
  name: "Formal",
  glossaries: [option("p"), option("q")],
  glossaryPriorityEnabled: true,
  spokenTermsListId: "terms",
};

beforeEach(() => {
  beginCustomizationsSession();
  clearCustomizationLists();
  commitGlossarySelection([]);
});

test("a sixth glossary is refused; a tick in a switched-off section brings the section back", () => {
  commitGlossarySelection(["a", "b", "c", "d", "e"]);
  toggleGlossary("f");
  expect(state().selectedGlossaryIds).toEqual(["a", "b", "c", "d", "e"]);

  clearGlossaries();
  setToggledOffGlossaryIds(["a", "b", "c"]);
  toggleGlossary("f");
  expect(state()).toMatchObject({ selectedGlossaryIds: ["a", "b", "c", "f"], toggledOffGlossaryIds: [] });
});

test("a commit stands until the backend confirms exactly it, in any order", () => {
  commitGlossarySelection(["a", "b"]);
  applyEchoedConfig(["a"]);
  expect(state()).toMatchObject({ hasPendingHostCommit: true, remoteGlossaryIds: [] });
  applyEchoedConfig(["b", "a"]);
  expect(state()).toMatchObject({ hasPendingHostCommit: false, remoteGlossaryIds: ["b", "a"] });
});

test("a profile never takes the user's own glossaries away", () => {
  seedPersistedGlossaries(["a", "x", "b"], true, 5);
  applySelectedProfile({ profile, usageControl: "default" });
  applySelectedProfile({ profile: { ...profile, id: "other" }, usageControl: "default" });
  seedPersistedGlossaries(["z"], true, 5);
  expect(state()).toMatchObject({ selectedGlossaryIds: ["p", "q"], profileSpokenTermsListId: "terms" });

  expect(getRestoredManualGlossaryIds(state())).toEqual(["a", "x", "b"]);
  applyFetchedLists({ glossaries: [option("a"), option("b")], spokenTerms: [] });
  expect(getRestoredManualGlossaryIds(state())).toEqual(["a", "b"]);

  const { selectionSeq } = state();
  beginCustomizationsSession();
  expect(state()).toMatchObject({
    selectedGlossaryIds: ["a", "x", "b"],
    activeProfile: null,
    selectionSeq: selectionSeq + 1,
  });
});

test("the list of profiles is loaded once per connection, and again after a failure", () => {
  const answers = [beginStyleProfilesLoad(), beginStyleProfilesLoad()];
  failStyleProfilesLoad();
  answers.push(beginStyleProfilesLoad());
  beginCustomizationsSession();
  answers.push(beginStyleProfilesLoad());
  expect(answers).toEqual([true, false, true, true]);
});
