import { log } from "../observability/log";
import { buildHttpStatusFailureData, reportFailure } from "./failures";
import { areGatesSettled, isCustomizationsEnabled, onCustomizationsGateSettled } from "./gate";
import { getStyleProfileGateway, type StyleProfileGateway } from "./gateway";
import { isStyleProfileStateSettled, profileGlossaryIds } from "./rules";
import type { CustomizationsState } from "./state";
import {
  applyProfileGlossaries,
  applyProfileState,
  failResolution,
  setResolutionRetryAttempt,
  setResolutionStarted,
  settleResolution,
  useCustomizationsStore,
} from "./store";

export const MAX_RESOLUTION_AUTO_RETRIES = 3;
export const RESOLUTION_RETRY_BASE_DELAY_MS = 1000;

/** What a connection lends to the question which style profile its meeting begins with. */
export interface ResolutionDeps {
  isCurrent(): boolean;
  /** Runs something once, later; the answered function prevents it. */
  schedule?(run: () => void, delayMs: number): () => void;
}

const store = useCustomizationsStore;

/** Undoes whatever waits for the present connection: retries, settled gates, and changes of the store. */
const pendingRetries = new Set<() => void>();
let unsubscribeGate: (() => void) | null = null;
let unsubscribeApplication: (() => void) | null = null;
let unsubscribeHostFlip: (() => void) | null = null;
let latestDeps: ResolutionDeps = { isCurrent: () => true };

function defaultSchedule(run: () => void, delayMs: number): () => void {
  const timer = setTimeout(run, delayMs);
  return () => clearTimeout(timer);
}

/** Asks for a connection's style profile as soon as the user manages the translation. Completes with the first attempt. */
export function beginResolution(deps: ResolutionDeps): Promise<void> {
  cancelScheduledRetries();
  latestDeps = deps;
  return runResolution(deps);
}

/** The user asks again after a failure. The budget of automatic retries stays as it is. */
export async function retryResolution(): Promise<void> {
  const state = store.getState();
  const isDue = state.isHost && !state.hasResolutionStarted && !state.hasClearedProfile;
  if (!isDue || !isCustomizationsEnabled() || isStyleProfileStateSettled(state, true)) return;
  cancelScheduledRetries();
  await runResolution(latestDeps);
}

export function cancelResolution(): void {
  cancelScheduledRetries();
  for (const unsubscribe of [unsubscribeGate, unsubscribeApplication, unsubscribeHostFlip]) unsubscribe?.();
  unsubscribeGate = unsubscribeApplication = unsubscribeHostFlip = null;
}

function cancelScheduledRetries(): void {
  for (const cancel of pendingRetries) cancel();
  pendingRetries.clear();
}

async function runResolution(deps: ResolutionDeps): Promise<void> {
  if (!deps.isCurrent()) return;
  if (!areGatesSettled()) return awaitGates(deps);
  const gateway = getStyleProfileGateway();
  if (!isCustomizationsEnabled() || !gateway) {
    settleResolution();
    return;
  }
  installApplicationSubscription();
  installHostSubscription();
  const { isHost, hasResolutionStarted, hasClearedProfile } = store.getState();
  if (isHost && !hasResolutionStarted && !hasClearedProfile) await resolveProfile(deps, gateway);
}

/** A link may open a meeting before the gates are known: "closed" would then leave an assigned profile out. */
function awaitGates(deps: ResolutionDeps): void {
  unsubscribeGate?.();
  unsubscribeGate = onCustomizationsGateSettled(() => void runResolution(deps));
}

async function resolveProfile(deps: ResolutionDeps, gateway: StyleProfileGateway): Promise<void> {
  setResolutionStarted(true);
  const { selectionSeq } = store.getState();
  try {
    const { profile, usageControl } = await gateway.getActiveProfile();
    if (!deps.isCurrent()) return;
    const state = store.getState();
    if (state.selectionSeq !== selectionSeq || !state.isHost) {
      // A later change of the manager may ask again.
      setResolutionStarted(false);
      return;
    }
    const glossaryCount = profile?.glossaries.length ?? 0;
    log.info("Customizations", "Profile resolved", { hasProfile: profile !== null, glossaryCount, usageControl });
    if (profile) applyProfileState({ profile, usageControl });
    settleResolution();
    applyProfileGlossariesIfReady();
  } catch (err) {
    if (!deps.isCurrent()) return;
    if (store.getState().isHost) retryLater(deps, err);
    else setResolutionStarted(false);
  }
}

function retryLater(deps: ResolutionDeps, err: unknown): void {
  reportFailure("v2e.profile_resolution_failed", buildHttpStatusFailureData(err));
  failResolution();
  const { resolutionRetryAttempt: attempts } = store.getState();
  if (attempts >= MAX_RESOLUTION_AUTO_RETRIES) return;
  setResolutionRetryAttempt(attempts + 1);
  const windowMs = RESOLUTION_RETRY_BASE_DELAY_MS * 2 ** attempts;
  log.info("Customizations", "Resolution retry scheduled", { attempt: attempts + 1, windowMs });
  const cancel = (deps.schedule ?? defaultSchedule)(() => {
    pendingRetries.delete(cancel);
    void runResolution(deps);
  }, windowMs);
  pendingRetries.add(cancel);
}

/** The account's lists are there, or can't be had: a profile brings its glossaries with it. */
const areListsSettled = ({ hasLoadedGlossaries, error }: CustomizationsState) => hasLoadedGlossaries || error !== null;

/** Changes with everything that a profile's glossaries wait for. */
function applicationKey(state: CustomizationsState) {
  const { activeProfile, hasSettingsLoaded, isHost, glossaries } = state;
  const ids = glossaries.map(({ id }) => id).join(",");
  return [activeProfile?.id ?? "", areListsSettled(state), hasSettingsLoaded, isHost, ids].join("|");
}

function installApplicationSubscription(): void {
  if (unsubscribeApplication) return;
  let key = applicationKey(store.getState());
  unsubscribeApplication = store.subscribe((state) => {
    const next = applicationKey(state);
    if (next === key) return;
    key = next;
    applyProfileGlossariesIfReady();
  });
}

/** A connection begins with nobody as its manager: whoever becomes it asks then. */
function installHostSubscription(): void {
  if (unsubscribeHostFlip) return;
  let wasHost = store.getState().isHost;
  unsubscribeHostFlip = store.subscribe(({ isHost }) => {
    if (isHost === wasHost) return;
    wasHost = isHost;
    if (isHost) void runResolution(latestDeps);
  });
}

/** Puts the active profile's glossaries into the selection, once per profile, when settings and lists are settled. */
export function applyProfileGlossariesIfReady(): void {
  const state = store.getState();
  const { activeProfile, appliedProfileId, isHost, hasClearedProfile, hasSettingsLoaded } = state;
  if (!activeProfile || activeProfile.id === appliedProfileId) return;
  const isReady = isHost && !hasClearedProfile && hasSettingsLoaded && areListsSettled(state);
  if (isReady && isCustomizationsEnabled()) applyProfileGlossaries(activeProfile.id, profileGlossaryIds(activeProfile));
}
