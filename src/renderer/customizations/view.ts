import { countOnly, dash, ratio } from "./counter";
import { glossaryIdsInForce, profileGlossaryIds } from "./rules";
import { type CustomizationsState, GLOSSARY_CAP } from "./state";

export interface CustomizationsViewInput
  extends Pick<
    CustomizationsState,
    | "glossaries"
    | "selectedGlossaryIds"
    | "remoteGlossaryIds"
    | "hasPendingHostCommit"
    | "activeProfile"
    | "profileSpokenTermsListId"
    | "toggledOffStyleProfile"
    | "pendingSwitchAction"
    | "pendingPreview"
    | "isSwitchingProfile"
    | "toggledOffSpokenTermsListId"
  > {
  /** Several glossaries may be selected. */
  isMultiEnabled: boolean;
  privateGlossaryLabel: string;
  userSpokenTermsListId: string | null;
  isStyleProfileStateSettled: boolean;
  isStyleProfileSwitchingLocked: boolean;
  toggledOffGlossaryCount: number;
}

/** Who decides about glossaries and spoken terms, now or once a running switch is through. */
type Ownership = "user" | "profile" | "switchingToProfile" | "switchingToUser";

export type CustomizationsView = ReturnType<typeof deriveCustomizationsView>;
export type GlossariesView = CustomizationsView["glossaries"];

/** Everything that the panel shows of the meeting's customizations. */
export function deriveCustomizationsView(input: CustomizationsViewInput) {
  const { activeProfile, pendingSwitchAction: pending } = input;
  const committedOwnership: Ownership = activeProfile ? "profile" : "user";
  const ownership = pending ? AFTER_SWITCH[pending.type] : committedOwnership;
  return {
    ownership,
    committedOwnership,
    managedGroup: isManaged(ownership),
    profile: profileSlot(input, ownership),
    glossaries: glossariesSlot(input, ownership),
    spokenTerms: spokenTermsSlot(input, ownership),
  };
}

const AFTER_SWITCH = { select: "switchingToProfile", clear: "switchingToUser" } as const;
const isManaged = (ownership: Ownership) => ownership === "profile" || ownership === "switchingToProfile";

/** Why a switch can't be used: nothing has been chosen yet that it could turn on. */
const selectFirst = (hasNothing: boolean) => (hasNothing ? ("selectFirst" as const) : null);

/** Until the meeting's profile is known, and while it changes, no switch may be used. */
const isWaiting = (input: CustomizationsViewInput) => !input.isStyleProfileStateSettled || input.isSwitchingProfile;

function profileSlot(input: CustomizationsViewInput, ownership: Ownership) {
  const { activeProfile, pendingSwitchAction: pending, toggledOffStyleProfile: toggledOff } = input;
  const { isStyleProfileStateSettled: isSettled, isStyleProfileSwitchingLocked: isEnforced } = input;
  const hasNone = ownership === "user" && !toggledOff;
  const targetId = pending?.type === "select" ? pending.id : null;
  return {
    counter: isSettled ? ratio(isManaged(ownership) || toggledOff ? 1 : 0, 1) : dash,
    switchOn: isSettled && isManaged(ownership),
    switchDisabled: isWaiting(input) || isEnforced || hasNone,
    disabledReason: isEnforced ? ("enforcedByOrg" as const) : selectFirst(hasNone),
    displayedProfileId: targetId ?? activeProfile?.id ?? toggledOff?.id ?? null,
    activeName: activeProfile?.name ?? null,
  };
}

function glossariesSlot(input: CustomizationsViewInput, ownership: Ownership) {
  const { activeProfile, pendingPreview: preview, isMultiEnabled: multiSelect } = input;
  const effectiveIds = ownership === "profile" ? profileGlossaryIds(activeProfile!) : glossaryIdsInForce(input);
  const remembered = input.toggledOffGlossaryCount;
  // A style profile may bring more than the user could select.
  const counter = (n: number) => (multiSelect && n <= GLOSSARY_CAP ? ratio(n, GLOSSARY_CAP) : countOnly(n));
  const rowCounts = {
    profile: effectiveIds.length,
    switchingToProfile: preview?.glossaryCount,
    switchingToUser: preview ? preview.glossaryCount || remembered : undefined,
    user: effectiveIds.length || remembered,
  };
  const rowCount = rowCounts[ownership];
  return {
    effectiveIds,
    rows: effectiveIds.map((id) => glossaryRow(id, input)),
    selectionLimit: GLOSSARY_CAP,
    multiSelect,
    rowCounter: rowCount === undefined ? dash : counter(rowCount),
    actualCounter: counter(effectiveIds.length),
    ...userSection(input, ownership, {
      isOn: ownership === "switchingToUser" ? Boolean(preview?.glossaryCount) : effectiveIds.length > 0,
      remembers: remembered > 0,
    }),
  };
}

/** The name as the account knows it, else as the profile does. */
function glossaryRow(id: string, { glossaries, activeProfile, privateGlossaryLabel }: CustomizationsViewInput) {
  const own = glossaries.find((glossary) => glossary.id === id);
  const named = activeProfile?.glossaries.find((glossary) => glossary.id === id);
  return { id, name: own?.name ?? (named?.name || privateGlossaryLabel) };
}

function spokenTermsSlot(input: CustomizationsViewInput, ownership: Ownership) {
  const { activeProfile, pendingPreview: preview, userSpokenTermsListId: ofUser } = input;
  const committedSelectedListId = activeProfile ? input.profileSpokenTermsListId : ofUser;
  const remembers = input.toggledOffSpokenTermsListId !== null;
  const counter = (isThere: boolean) => ratio(isThere ? 1 : 0, 1);
  const actualCounter = counter(committedSelectedListId !== null);
  const withUser = counter(ofUser !== null || remembers);
  const rowCounters = {
    profile: actualCounter,
    switchingToProfile: preview ? counter(preview.spokenTermsListId !== null) : dash,
    switchingToUser: preview ? withUser : dash,
    user: withUser,
  };
  return {
    committedSelectedListId,
    rowCounter: rowCounters[ownership],
    actualCounter,
    ...userSection(input, ownership, {
      isOn: ofUser !== null && (ownership !== "switchingToUser" || preview !== null),
      remembers,
    }),
  };
}

/** The switch of a section that belongs to the user, unless a style profile has taken it over. */
function userSection(
  input: CustomizationsViewInput,
  ownership: Ownership,
  { isOn, remembers }: { isOn: boolean; remembers: boolean },
) {
  const hasNothing = ownership === "user" && !isOn && !remembers;
  return {
    locked: input.activeProfile !== null,
    switchVisible: !isManaged(ownership),
    switchOn: !isManaged(ownership) && isOn,
    switchDisabled: isWaiting(input) || hasNothing,
    disabledReason: selectFirst(hasNothing),
  };
}
