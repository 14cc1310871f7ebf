/*
 * Checks how a meeting gets its first style profile: when the question is asked, when the
 * profile's glossaries follow, and how failures are retried. Each test begins a resolution with a
 * hand-made connection and then changes the store, the gates or the gateway's answer. Resolution
 * keeps its subscriptions and pending retries at module level, so they are cancelled after every
 * test.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { beginResolution, cancelResolution, retryResolution } from "./resolution";
import {
  applyFetchedLists,
  beginCustomizationsSession,
  clearCustomizationLists,
  commitGlossarySelection,
  setCustomizationsHost,
  setListsError,
  setSettingsLoaded,
  useCustomizationsStore,
} from "./store";
import { fakeGateway, profile, settleGates } from "./testing/service";

const state = () => useCustomizationsStore.getState();
const assigned = { profile: profile("assigned"), usageControl: "default" as const };

beforeEach(() => {
  commitGlossarySelection([]);
  clearCustomizationLists();
  // A profile's glossaries wait for the settings as well as the lists; with these loaded, the
  // tests have just the lists to settle.
  setSettingsLoaded(true);
  beginCustomizationsSession();
});
afterEach(cancelResolution);

/** A connection whose delayed actions the test runs. */
function connection() {
  const delays: number[] = [];
  const due: (() => void)[] = [];
  const deps = {
    isAlive: true,
    // Reads the flag at the time of the call, so a test can end the connection while a request is
    // under way.
    isCurrent: () => deps.isAlive,
    schedule(run: () => void, delayMs: number) {
      delays.push(delayMs);
      due.push(run);
      // Cancelling takes the action out of the queue, so an empty queue can prove that nothing is
      // left to run.
      return () => void due.splice(due.indexOf(run), 1);
    },
  };
  // A timer fires after the promise callbacks already queued, which lets an attempt started by a
  // subscription finish first.
  const settled = () => new Promise((resolve) => setTimeout(resolve));
  return { deps, delays, due, settled };
}

// First, for the gates settle once.
test("a meeting that a link opened before the gates are known still gets its assigned profile", async () => {
  fakeGateway().getActiveProfile.mockResolvedValue(assigned);
  const { deps, settled } = connection();
  // Completes without a request: with the gates unsettled, the resolution just leaves a listener
  // that starts it again.
  await beginResolution(deps);
  setCustomizationsHost(true);
  expect(state().hasInitialResolutionSettled).toBe(false);
  settleGates();
  await settled();
  expect(state()).toMatchObject({ hasInitialResolutionSettled: true, activeProfile: { id: "assigned" } });
});

test("whoever becomes the manager later gets their profile then, and its glossaries with the lists", async () => {
  settleGates();
  const gateway = fakeGateway();
  gateway.getActiveProfile.mockResolvedValue(assigned);
  const { deps, settled } = connection();
  await beginResolution(deps);
  expect(gateway.getActiveProfile).not.toHaveBeenCalled();
  setCustomizationsHost(true);
  await settled();
  // The profile is active, but its glossaries are held back until the lists have loaded or failed.
  expect(state()).toMatchObject({ activeProfile: { id: "assigned" }, selectedGlossaryIds: [] });
  applyFetchedLists({ glossaries: [], spokenTerms: [] });
  expect(state()).toMatchObject({ selectedGlossaryIds: ["p", "q"], appliedProfileId: "assigned" });
});

test("a profile's glossaries count, too, when the account's lists can't be had", async () => {
  settleGates();
  fakeGateway().getActiveProfile.mockResolvedValue(assigned);
  const { deps, settled } = connection();
  await beginResolution(deps);
  setCustomizationsHost(true);
  await settled();
  // An error settles the lists just as a load does, and the changed state triggers the
  // application.
  setListsError("Customization list request failed (500).");
  expect(state()).toMatchObject({ selectedGlossaryIds: ["p", "q"], hasLoadedGlossaries: false });
});

test("a failure is tried again after 1, 2 and 4 seconds, then only by the user", async () => {
  settleGates();
  const gateway = fakeGateway();
  gateway.getActiveProfile.mockRejectedValue(new Error("Style profile request failed (500)."));
  const { deps, delays, due, settled } = connection();
  await beginResolution(deps);
  setCustomizationsHost(true);
  // The first three rounds each run a retry, after 1000, 2000 and 4000 ms. The fourth finds the
  // queue empty because three retries have been used, which makes four requests in all.
  for (let attempt = 0; attempt < 4; attempt++) {
    await settled();
    due.shift()?.();
  }
  await settled();
  expect(delays).toEqual([1000, 2000, 4000]);
  expect([gateway.getActiveProfile.mock.calls.length, state().hasResolutionFailed]).toEqual([4, true]);
  gateway.getActiveProfile.mockResolvedValue(assigned);
  // Asking by hand works although the automatic budget is spent, and doesn't renew it.
  await retryResolution();
  expect(state()).toMatchObject({ hasResolutionFailed: false, activeProfile: { id: "assigned" } });
});

test("what is answered after the meeting changes nothing, and no retry outlives it", async () => {
  settleGates();
  const gateway = fakeGateway();
  gateway.getActiveProfile.mockRejectedValueOnce(new Error("offline"));
  const { deps, due, settled } = connection();
  await beginResolution(deps);
  setCustomizationsHost(true);
  await settled();
  expect(due).toHaveLength(1);
  gateway.getActiveProfile.mockResolvedValue(assigned);
  // Drops the scheduled retry and sends the request at once, so the connection ends with the
  // answer still to come. The check after the wait then discards it.
  const retried = retryResolution();
  deps.isAlive = false;
  cancelResolution();
  await retried;
  expect([due, state().activeProfile]).toEqual([[], null]);
});
