/*
 * Runs style profile switches against a fake gateway and checks the outcome, the store and the
 * requests made. The setup gives the store all that a switch demands: open gates, a manager and a
 * settled resolution. From there the tests cover overlap, enforcement, failure and a new
 * connection in the middle of a switch. They share one store, so the setup also resets what the
 * test before has left.
 */
import { beforeEach, expect, test } from "vitest";
import { clearStyleProfile, selectStyleProfile } from "./profileSwitch";
import { toggleStyleProfile } from "./sectionSwitches";
import {
  applyFetchedLists,
  applySelectedProfile,
  beginCustomizationsSession,
  clearCustomizationLists,
  commitGlossarySelection,
  setCustomizationsHost,
  settleResolution,
  useCustomizationsStore,
} from "./store";
import { fakeGateway, ok, option, profile, refused, settleGates, signInAs } from "./testing/service";

const state = () => useCustomizationsStore.getState();

/** A translation manager whose meeting has its profile settled, and who has chosen the glossary "a". */
beforeEach(() => {
  settleGates();
  signInAs("1001");
  beginCustomizationsSession();
  clearCustomizationLists();
  applyFetchedLists({ glossaries: [option("a")], spokenTerms: [] });
  commitGlossarySelection(["a"]);
  setCustomizationsHost(true);
  // Without this the state would count as unsettled, and a switch would end as "skipped" before it
  // reached the gateway.
  settleResolution();
});

test("a profile brings its glossaries, and its end brings the user's own back", async () => {
  const gateway = fakeGateway();
  const selecting = selectStyleProfile("formal");
  // The first switch is marked as running before it first waits, so this one is turned away
  // instead of queued.
  expect(await selectStyleProfile("other")).toBe("skipped");
  expect(await selecting).toBe("applied");
  expect(state()).toMatchObject({
    activeProfile: { id: "formal" },
    selectedGlossaryIds: ["p", "q"],
    isSwitchingProfile: false,
    pendingSwitchAction: null,
  });
  expect(await selectStyleProfile("formal")).toBe("skipped");
  expect(await clearStyleProfile()).toBe("applied");
  expect(state()).toMatchObject({ activeProfile: null, selectedGlossaryIds: ["a"] });
  // Two entries for four calls: the overlapping switch and the repeated "formal" both returned
  // before a request.
  expect(gateway.updateUserCustomization.mock.calls).toEqual([["formal"], [null]]);
});

test("an enforced profile can't be switched", async () => {
  const gateway = fakeGateway();
  applySelectedProfile({ profile: profile("ours"), usageControl: "enforced" });
  expect([await selectStyleProfile("mine"), await clearStyleProfile()]).toEqual(["skipped", "skipped"]);
  expect(gateway.updateUserCustomization).not.toHaveBeenCalled();
});

test("a profile that is gone is said to be, forgotten, and the list asked for again", async () => {
  const gateway = fakeGateway();
  applySelectedProfile({ profile: profile("gone"), usageControl: null });
  // Switching off remembers the profile, which is how the later switch-on knows to ask for "gone".
  await toggleStyleProfile(false);
  expect(state().toggledOffStyleProfile?.id).toBe("gone");
  gateway.getProfile.mockResolvedValue(refused("unavailable", 404));
  await toggleStyleProfile(true);
  expect(state()).toMatchObject({
    isSwitchTargetUnavailable: true,
    hasSwitchActionFailed: true,
    isSwitchingProfile: false,
    toggledOffStyleProfile: null,
    activeProfile: null,
  });
  // A select that ends as unavailable lifts the list's latch before loading; otherwise the load
  // would be refused as already done.
  expect(gateway.listProfiles).toHaveBeenCalledOnce();
});

test.each([
  ["comes back", ok(profile("default", ["d"])), { activeProfile: { id: "default" }, selectedGlossaryIds: ["d"] }],
  ["can't be had", refused("transient", 500), { activeProfile: null, selectedGlossaryIds: ["a"] }],
])("when the organisation's default %s, the clear has still worked", async (_, answer, expected) => {
  const gateway = fakeGateway();
  await selectStyleProfile("mine");
  // The answer to the clear names a profile, so the clear goes on to fetch "default" before it
  // settles on what to select.
  gateway.updateUserCustomization.mockResolvedValue(ok({ languageSystemId: "default", usageControl: "default" }));
  gateway.getProfile.mockResolvedValue(answer);
  expect(await clearStyleProfile()).toBe("applied");
  // The usage control is stored before the default is fetched, so it holds in both cases. A failed
  // fetch is reported but caught, and "a" comes back.
  expect(state()).toMatchObject({ ...expected, usageControl: "default" });
});

test("a switch of the last connection leaves the new one alone", async () => {
  const gateway = fakeGateway();
  let answer = () => {};
  gateway.getProfile.mockImplementation(
    (id) =>
      new Promise((resolve) => {
        // The request goes out before the switch first waits, so the resolver is already in place
        // when the test calls it.
        answer = () => resolve(ok(profile(id)));
      }),
  );
  const late = selectStyleProfile("late");
  beginCustomizationsSession();
  setCustomizationsHost(true);
  settleResolution();
  // Never answered, so that "new" is still pending when the state is checked.
  gateway.getProfile.mockImplementation(() => new Promise(() => {}));
  void selectStyleProfile("new");
  answer();
  expect(await late).toBe("skipped");
  expect(state()).toMatchObject({ isSwitchingProfile: true, pendingSwitchAction: { id: "new" }, activeProfile: null });
  // The late switch looks whether it is still current between fetching and assigning, so the
  // service never hears of it.
  expect(gateway.updateUserCustomization).not.toHaveBeenCalled();
});
