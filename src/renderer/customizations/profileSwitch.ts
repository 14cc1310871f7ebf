import type { StyleProfile, UserCustomization } from "../../common/customizations";
import { log } from "../observability/log";
import { answerOf, buildStyleProfileListFailureData, reportFailure } from "./failures";
import { isCustomizationsEnabled } from "./gate";
import { getStyleProfileGateway, type StyleProfileGateway } from "./gateway";
import { loadStyleProfiles } from "./lists";
import { getRestoredManualGlossaryIds, isStyleProfileStateSettled, isStyleProfileSwitchingLocked } from "./rules";
import type { StyleProfilePreview, StyleProfileSwitchAction } from "./state";
import {
  applySelectedProfile,
  beginSwitch,
  clearProfileAndRestore,
  endSwitch,
  invalidateStyleProfilesLatch,
  setAppliedProfileId,
  setPendingPreview,
  setResolutionStarted,
  setSwitchFailed,
  setToggledOffStyleProfile,
  setUsageControl,
  useCustomizationsStore,
} from "./store";

/** "skipped" also stands for a switch that another one, or a new connection, has overtaken. */
export type SwitchOutcome = "skipped" | "applied" | "unavailable" | "error";

/** Whether the switch of this number is still the latest. One that isn't must not touch the state any more. */
const ownsSwitcher = (seq: number) => useCustomizationsStore.getState().selectionSeq === seq;

/** The service to switch with, when switching is possible at all. */
function gatewayToSwitch(): StyleProfileGateway | null {
  const state = useCustomizationsStore.getState();
  const isOpen = isCustomizationsEnabled();
  // Before the meeting's own profile is known, a quick hand could get around an enforced one.
  const isFree = isStyleProfileStateSettled(state, isOpen) && !state.isSwitchingProfile;
  const mayChoose = isOpen && state.isHost && !isStyleProfileSwitchingLocked(state);
  return isFree && mayChoose ? getStyleProfileGateway() : null;
}

/** Puts a style profile in force for the meeting. One that the caller knows already shows at once what it will bring. */
export async function selectStyleProfile(id: string, known?: StyleProfile): Promise<SwitchOutcome> {
  const gateway = gatewayToSwitch();
  if (!gateway || useCustomizationsStore.getState().activeProfile?.id === id) return "skipped";
  return runSwitch({ type: "select", id }, known ? previewFromProfile(known) : null, async (isCurrent) => {
    const profile = answerOf(await gateway.getProfile(id));
    if (!isCurrent()) return "skipped";
    setPendingPreview(previewFromProfile(profile));
    const { usageControl } = answerOf(await gateway.updateUserCustomization(id));
    if (!isCurrent()) return "skipped";
    putInForce(profile, usageControl);
    return "applied";
  });
}

/** Gives the meeting back the user's own glossaries, or the organisation's default profile where there is one. */
export async function clearStyleProfile(): Promise<SwitchOutcome> {
  const gateway = gatewayToSwitch();
  const state = useCustomizationsStore.getState();
  if (!gateway || !state.activeProfile) return "skipped";
  // What the organisation's default will bring isn't known before it is there.
  const preview =
    state.usageControl === "default"
      ? null
      : { glossaryCount: getRestoredManualGlossaryIds(state).length, spokenTermsListId: null };
  return runSwitch({ type: "clear" }, preview, async (isCurrent) => {
    const update = answerOf(await gateway.updateUserCustomization(null));
    if (!isCurrent()) return "skipped";
    setUsageControl(update.usageControl);
    const fallback = await organizationDefault(gateway, update);
    if (!isCurrent()) return "skipped";
    if (fallback) {
      log.info("Customizations", "Org default re-applied from clear echo", { profileId: fallback.id });
      putInForce(fallback, update.usageControl);
    } else clearProfileAndRestore(getRestoredManualGlossaryIds(useCustomizationsStore.getState()));
    return "applied";
  });
}

/** A direct choice forgets what was switched off before, so that a later switch-on can't bring it back. */
export function selectStyleProfileSuperseding(id: string): Promise<SwitchOutcome> {
  setToggledOffStyleProfile(null);
  return selectStyleProfile(id);
}

export function clearStyleProfileSuperseding(): Promise<SwitchOutcome> {
  setToggledOffStyleProfile(null);
  return clearStyleProfile();
}

async function runSwitch(
  action: StyleProfileSwitchAction,
  preview: StyleProfilePreview | null,
  change: (isCurrent: () => boolean) => Promise<SwitchOutcome>,
): Promise<SwitchOutcome> {
  const seq = beginSwitch(action);
  const isCurrent = () => ownsSwitcher(seq);
  setPendingPreview(preview);
  let outcome = await change(isCurrent).catch((err) => reportSwitchFailure(action.type, err));
  if (!isCurrent()) outcome = "skipped";
  else if (outcome === "unavailable" || outcome === "error") endInFailure(outcome);
  log.info("Customizations", "Profile switch outcome", { action: action.type, outcome });
  if (isCurrent()) endSwitch();
  return outcome;
}

function endInFailure(outcome: "unavailable" | "error"): void {
  const isUnavailable = outcome === "unavailable";
  if (isUnavailable) {
    invalidateStyleProfilesLatch();
    void loadStyleProfiles();
  }
  setSwitchFailed(isUnavailable);
}

function reportSwitchFailure(action: "select" | "clear" | "orgDefault", err: unknown): "unavailable" | "error" {
  const data = buildStyleProfileListFailureData(err);
  const outcome = action === "select" && data.kind === "unavailable" ? "unavailable" : "error";
  reportFailure("v2e.style_profile_switch_failed", { action, outcome, ...data });
  return outcome;
}

/** The profile that the service assigns once the user's own choice is gone. Without it the user's own glossaries do. */
async function organizationDefault(
  gateway: StyleProfileGateway,
  { languageSystemId }: UserCustomization,
): Promise<StyleProfile | null> {
  if (!languageSystemId) return null;
  try {
    return answerOf(await gateway.getProfile(languageSystemId));
  } catch (err) {
    reportSwitchFailure("orgDefault", err);
    return null;
  }
}

function putInForce(profile: StyleProfile, usageControl: UserCustomization["usageControl"]): void {
  applySelectedProfile({ profile, usageControl });
  // Once the lists are there, the profile's glossaries are applied again.
  setAppliedProfileId(useCustomizationsStore.getState().hasLoadedGlossaries ? profile.id : null);
  // A change of the manager must not put the assigned profile over this choice.
  setResolutionStarted(true);
}

function previewFromProfile({ glossaries, spokenTermsListId }: StyleProfile): StyleProfilePreview {
  return { glossaryCount: glossaries.length, spokenTermsListId };
}
