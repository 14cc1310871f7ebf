/*
 * Runs the module-wide customizations store through its exported actions and checks the state that
 * sequences of commits, echoes, profile changes and new sessions leave behind. The store outlives
 * each test, so the setup has to bring selection, lists and session back to a start. Most cases
 * turn on hasPendingHostCommit, which decides whether an echoed selection is taken over or
 * dropped.
 */
import { beforeEach, expect, test } from "vitest";
import type { StyleProfile } from "../../common/customizations";
import { patchPreferences } from "../stores/preferencesStore";
import { clearsRemoteGlossaries, getRestoredManualGlossaryIds } from "./rules";
import { toggleGlossaries } from "./sectionSwitches";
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
  seedPersistedGlossaries,
  setCustomizationsHost,
  setToggledOffGlossaryIds,
  toggleGlossary,
  useCustomizationsStore,
} from "./store";

const state = () => useCustomizationsStore.getState();
const option = (id: string) => ({ id, name: id.toUpperCase() });
/**
 * Its glossaries p and q appear in no manual selection here, so a profile id leaking into the
 * user's own choice would show.
 */
const profile: StyleProfile = {
  id: "formal",
  name: "Formal",
  glossaries: [option("p"), option("q")],
  glossaryPriorityEnabled: true,
  spokenTermsListId: "terms",
};

// The session is reset first because a commit updates lastManualGlossaryIds only while no profile
// is active. The commit also leaves hasPendingHostCommit true at the start of each test.
beforeEach(() => {
  beginCustomizationsSession();
  clearCustomizationLists();
  commitGlossarySelection([]);
});

test("a sixth glossary is refused; a tick in a switched-off section brings the section back", () => {
  commitGlossarySelection(["a", "b", "c", "d", "e"]);
  toggleGlossary("f");
  expect(state().selectedGlossaryIds).toEqual(["a", "b", "c", "d", "e"]);

  // With nothing in force, the tick builds on the three remembered ids and makes four, which is
  // below the cap of five.
  clearGlossaries();
  setToggledOffGlossaryIds(["a", "b", "c"]);
  toggleGlossary("f");
  expect(state()).toMatchObject({ selectedGlossaryIds: ["a", "b", "c", "f"], toggledOffGlossaryIds: [] });
});

test("what was unticked stays so, whatever the section's switch remembers", () => {
  commitGlossarySelection(["a", "b"]);
  toggleGlossaries(false);
  toggleGlossaries(true);
  // The first untick also empties toggledOffGlossaryIds. If a and b were still remembered there,
  // ticking c on the empty selection would give a, b, c.
  toggleGlossary("a");
  toggleGlossary("b");
  toggleGlossary("c");
  expect(state().selectedGlossaryIds).toEqual(["c"]);
});

test("a new manager edits what the last one has set, and keeps none of it for the next meeting", () => {
  // Lowers the pending flag that the setup's commit raised; otherwise the echo below would differ
  // from the empty selection and be dropped.
  beginCustomizationsSession();
  applyFetchedLists({ glossaries: [option("a")], spokenTerms: [] });
  applyEchoedConfig(["theirs", "a"]);
  toggleGlossary("a");
  expect(state()).toMatchObject({ selectedGlossaryIds: ["theirs"], hasPendingHostCommit: true });
  // This echo matches the commit and confirms it, so "theirs" is in force when the section is
  // switched off, and is remembered.
  applyEchoedConfig(["theirs"]);
  toggleGlossaries(false);
  expect(state()).toMatchObject({ selectedGlossaryIds: [], hasPendingHostCommit: true });
  toggleGlossaries(true);
  toggleGlossary("a");
  expect(state().selectedGlossaryIds).toEqual(["theirs", "a"]);
  beginCustomizationsSession();
  // "theirs" is neither in the fetched lists nor in the saved preferences, so the new session
  // filters it out and keeps a.
  expect(state().selectedGlossaryIds).toEqual(["a"]);
});

test("a profile without glossaries takes away those that somebody else has set meanwhile", () => {
  applySelectedProfile({ profile: { ...profile, glossaries: [] }, usageControl: null });
  // Losing the role drops the pending commit, which lets the next echo in although it differs from
  // the profile's empty selection.
  setCustomizationsHost(false);
  applyEchoedConfig(["theirs"]);
  expect(clearsRemoteGlossaries(state())).toBe(false);
  // Regaining the role with an active profile raises the pending flag again; with nothing selected
  // and one remote id, there is something to clear.
  setCustomizationsHost(true);
  expect(clearsRemoteGlossaries(state())).toBe(true);
});

test("a commit stands until the backend confirms exactly it, in any order", () => {
  commitGlossarySelection(["a", "b"]);
  applyEchoedConfig(["a"]);
  expect(state()).toMatchObject({ hasPendingHostCommit: true, remoteGlossaryIds: [] });
  applyEchoedConfig(["b", "a"]);
  expect(state()).toMatchObject({ hasPendingHostCommit: false, remoteGlossaryIds: ["b", "a"] });
});

test("a profile never takes the user's own glossaries away", () => {
  // Saved ids count as the user's own, so x survives the session start at the end although the
  // fetched list lacks it.
  patchPreferences({ glossaryIds: ["a", "x", "b"] });
  seedPersistedGlossaries(["a", "x", "b"], true, 5);
  applySelectedProfile({ profile, usageControl: "default" });
  // A second profile in a row must not store p and q as the manual selection; it is captured only
  // when no profile was active before.
  applySelectedProfile({ profile: { ...profile, id: "other" }, usageControl: "default" });
  seedPersistedGlossaries(["z"], true, 5);
  expect(state()).toMatchObject({ selectedGlossaryIds: ["p", "q"], profileSpokenTermsListId: "terms" });

  // Until the lists are loaded nothing can be called deleted, so x is still returned.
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
  // The first call sets the latch before any answer arrives, so the second is refused while the
  // load is still running.
  const answers = [beginStyleProfilesLoad(), beginStyleProfilesLoad()];
  failStyleProfilesLoad();
  answers.push(beginStyleProfilesLoad());
  beginCustomizationsSession();
  answers.push(beginStyleProfilesLoad());
  expect(answers).toEqual([true, false, true, true]);
});
