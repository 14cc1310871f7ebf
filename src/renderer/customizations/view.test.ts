/*
 * Checks what the panel shows for a given state, without going through the store. Each case lays a
 * few overrides over a neutral input, derives the view and compares it with the expected result.
 * For the table, the counter and switch of a section are flattened into one short string, so a row
 * reads as the three sections side by side.
 */
import { expect, test } from "vitest";
import { renderCounterView } from "./counter";
import { INITIAL } from "./state";
import { option, profile } from "./testing/service";
import { type CustomizationsViewInput, deriveCustomizationsView } from "./view";

/**
 * Whether the profile is settled or locked is plain input here, so a row can set it without
 * arranging isHost or usageControl.
 */
const nothing: CustomizationsViewInput = {
  ...INITIAL,
  isMultiEnabled: true,
  privateGlossaryLabel: "Private glossary",
  userSpokenTermsListId: null,
  isStyleProfileStateSettled: true,
  isStyleProfileSwitchingLocked: false,
  toggledOffGlossaryCount: 0,
};
/**
 * Seven glossaries are more than GLOSSARY_CAP allows by hand. The count for an active profile is
 * therefore expected as a bare "7", not as a share of five.
 */
const managed = { activeProfile: profile("p", ["1", "2", "3", "4", "5", "6", "7"]), profileSpokenTermsListId: "terms" };
/**
 * Without as const the action's type would widen to string and no longer fit
 * StyleProfileSwitchAction.
 */
const selecting = { pendingSwitchAction: { type: "select", id: "next" }, isSwitchingProfile: true } as const;
/**
 * The profile is still active while it is being cleared, yet the expected counter already reads
 * 0/1: the view follows the pending action.
 */
const clearing = { ...managed, pendingSwitchAction: { type: "clear" }, isSwitchingProfile: true } as const;
const preview = { glossaryCount: 3, spokenTermsListId: "terms" };

/** A slot as the user sees it: its value, and its switch. */
const seen = (
  rowCounter: Parameters<typeof renderCounterView>[0],
  { switchVisible = true, switchOn = false, switchDisabled = false, disabledReason = null as string | null },
) => {
  // A reason is written only for a disabled switch, so one given for an enabled switch would go
  // unnoticed here.
  const state = `${switchOn ? "on" : "off"}${switchDisabled ? `, disabled${disabledReason ? `: ${disabledReason}` : ""}` : ""}`;
  return `${renderCounterView(rowCounter)} ${switchVisible ? state : "without switch"}`;
};

// Each row holds a name, the overrides and the strings for profile, glossaries and spoken terms,
// in that order. A dash stands for a value that isn't known yet. While a profile is being cleared,
// the glossaries show a dash without a preview; with a preview of 0 glossaries and 2 switched off
// before, they show "2/5 off, disabled".
test.each<[string, Partial<CustomizationsViewInput>, string[]]>([
  [
    "nothing is chosen",
    {},
    ["0/1 off, disabled: selectFirst", "0/5 off, disabled: selectFirst", "0/1 off, disabled: selectFirst"],
  ],
  [
    "the profile isn't known yet",
    { isStyleProfileStateSettled: false, selectedGlossaryIds: ["a"] },
    ["– off, disabled: selectFirst", "1/5 on, disabled", "0/1 off, disabled: selectFirst"],
  ],
  [
    "the user has chosen",
    { selectedGlossaryIds: ["a", "b"], userSpokenTermsListId: "s" },
    ["0/1 off, disabled: selectFirst", "2/5 on", "1/1 on"],
  ],
  [
    "the user has switched off what was chosen",
    { toggledOffGlossaryCount: 2, toggledOffSpokenTermsListId: "s", toggledOffStyleProfile: profile("p") },
    ["1/1 off", "2/5 off", "1/1 off"],
  ],
  ["a profile decides", managed, ["1/1 on", "7 without switch", "1/1 without switch"]],
  [
    "a profile is enforced",
    { ...managed, isStyleProfileSwitchingLocked: true },
    ["1/1 on, disabled: enforcedByOrg", "7 without switch", "1/1 without switch"],
  ],
  ["a profile is on its way", selecting, ["1/1 on, disabled", "– without switch", "– without switch"]],
  [
    "it is known what a profile will bring",
    { ...selecting, pendingPreview: preview },
    ["1/1 on, disabled", "3/5 without switch", "1/1 without switch"],
  ],
  ["an organisation's default will come back", clearing, ["0/1 off, disabled", "– off, disabled", "– off, disabled"]],
  [
    "a profile goes, and what was switched off before comes into view",
    { ...clearing, pendingPreview: { ...preview, glossaryCount: 0 }, toggledOffGlossaryCount: 2 },
    ["0/1 off, disabled", "2/5 off, disabled", "0/1 off, disabled"],
  ],
])("while %s", (_, input, expected) => {
  // The overrides are spread last so that they win over the neutral input.
  const { profile, glossaries, spokenTerms } = deriveCustomizationsView({ ...nothing, ...input });
  expect([
    seen(profile.counter, profile),
    seen(glossaries.rowCounter, glossaries),
    seen(spokenTerms.rowCounter, spokenTerms),
  ]).toEqual(expected);
});

test("glossaries are named by the account's list, else by the profile, else not at all", () => {
  // One glossary for each source of a name: a is also in the account's list, b is named only by
  // the profile, and c ends up with the private label.
  const activeProfile = { ...profile("p", ["a", "b"]), glossaries: [option("a"), option("b"), { id: "c", name: "" }] };
  const { rows } = deriveCustomizationsView({
    ...nothing,
    activeProfile,
    glossaries: [{ id: "a", name: "Mine" }],
  }).glossaries;
  expect(rows).toEqual([
    { id: "a", name: "Mine" },
    { id: "b", name: "B" },
    { id: "c", name: "Private glossary" },
  ]);
});

test("another manager's glossaries count, until a change is on its way", () => {
  // The id a is both selected and echoed but must be counted once, with the other manager's x
  // after it. A pending commit leaves only the selected a.
  const echoed = { ...nothing, selectedGlossaryIds: ["a"], remoteGlossaryIds: ["a", "x"] };
  expect(deriveCustomizationsView(echoed).glossaries.effectiveIds).toEqual(["a", "x"]);
  expect(deriveCustomizationsView({ ...echoed, hasPendingHostCommit: true }).glossaries.effectiveIds).toEqual(["a"]);
});
