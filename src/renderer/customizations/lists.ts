import type { Environment } from "../../common/environments";
import { messageOf } from "../../common/logging";
import { desktop } from "../desktop";
import { useAuthStore } from "../stores/authStore";
import { usePreferencesStore } from "../stores/preferencesStore";
import { answerOf, buildHttpStatusFailureData, buildStyleProfileListFailureData, reportFailure } from "./failures";
import { isCustomizationsEnabled } from "./gate";
import { getStyleProfileGateway } from "./gateway";
import {
  applyFetchedLists,
  beginStyleProfilesLoad,
  clearCustomizationLists,
  failStyleProfilesLoad,
  finishStyleProfilesLoad,
  setListsError,
  setListsLoading,
} from "./store";

/** Whose lists are asked for, and where. The answer belongs to nobody else. */
interface Owner {
  environment: Environment;
  accountId: string | null;
}

function currentOwner(): Owner | null {
  const { signedIn, accountId } = useAuthStore.getState().orvel;
  return signedIn ? { environment: usePreferencesStore.getState().preferences.environment, accountId } : null;
}

function isCurrentOwner({ environment, accountId }: Owner): boolean {
  const current = currentOwner();
  return current?.environment === environment && current.accountId === accountId;
}

let latestOwner: Owner | null = null;
let inFlight: Owner | null = null;

/** Who asks now. What the last account had must not show under this one, not even when its own lists can't be had. */
function takeOver(): Owner | null {
  if (latestOwner && !isCurrentOwner(latestOwner)) clearCustomizationLists();
  latestOwner = currentOwner();
  return latestOwner;
}

/** Fetches the account's glossaries and spoken-terms lists, unless they are on their way. */
export async function loadCustomizationLists(): Promise<void> {
  const owner = takeOver();
  const bridge = desktop();
  if (!owner || !bridge || (inFlight && isCurrentOwner(inFlight))) return;
  inFlight = owner;
  setListsLoading(true);
  setListsError(null);
  try {
    const lists = await bridge.getCustomizations(owner.environment);
    if (isCurrentOwner(owner)) applyFetchedLists(lists);
  } catch (err) {
    if (isCurrentOwner(owner)) setListsError(messageOf(err));
    reportFailure("v2e.glossary_fetch_failed", buildHttpStatusFailureData(err));
  }
  if (inFlight !== owner) return;
  inFlight = null;
  if (isCurrentOwner(owner)) setListsLoading(false);
}

/** Fetches the names of the style profiles, once per connection. */
export async function loadStyleProfiles(): Promise<void> {
  const gateway = getStyleProfileGateway();
  const owner = takeOver();
  if (!isCustomizationsEnabled() || !gateway || !owner || !beginStyleProfilesLoad()) return;
  try {
    const profiles = answerOf(await gateway.listProfiles());
    if (isCurrentOwner(owner)) finishStyleProfilesLoad(profiles);
  } catch (err) {
    if (isCurrentOwner(owner)) failStyleProfilesLoad();
    reportFailure("v2e.style_profile_list_fetch_failed", buildStyleProfileListFailureData(err));
  }
}
