/*
 * Takes both list loaders through a change of account and checks what the store shows afterwards.
 * A stubbed bridge and a fake gateway hold, deliver or refuse the answers, so a test decides
 * whether one arrives before or after the next sign-in. Store and loaders keep their state at
 * module level, so the sign-ins inside a test drive the clearing.
 */
import { afterEach, expect, test, vi } from "vitest";
import type { CustomizationLists } from "../../common/customizations";
import { loadCustomizationLists, loadStyleProfiles } from "./lists";
import { useCustomizationsStore } from "./store";
import { fakeGateway, ok, option, refused, settleGates, signInAs } from "./testing/service";

afterEach(() => vi.unstubAllGlobals());

test("an answer for the last account never shows under the next, and no list is asked for twice", async () => {
  const answers: ((lists: CustomizationLists) => void)[] = [];
  const getCustomizations = () => new Promise((resolve) => answers.push(resolve));
  vi.stubGlobal("window", { desktopAPI: { getCustomizations, logEntry: () => {} } });
  const { getState } = useCustomizationsStore;
  signInAs("ada");
  const first = [loadCustomizationLists(), loadCustomizationLists()];
  signInAs("ben");
  const second = loadCustomizationLists();
  // Three calls make two requests: ada's second finds her first in flight, while ben's doesn't
  // take hers for his own.
  expect(answers).toHaveLength(2);
  answers[0]!({ glossaries: [option("ada's")], spokenTerms: [] });
  await Promise.all(first);
  // Her late answer is dropped, and as ben's request has replaced hers in flight, its end leaves
  // the loading flag on.
  expect(getState()).toMatchObject({ glossaries: [], isLoading: true });
  answers[1]!({ glossaries: [option("ben's")], spokenTerms: [] });
  await second;
  expect(getState()).toMatchObject({ glossaries: [{ id: "ben's" }], isLoading: false });
});

test("what the last account had is gone, even when the next one's own lists can't be had", async () => {
  const getCustomizations = vi.fn(async () => ({ glossaries: [option("ada's")], spokenTerms: [] }));
  vi.stubGlobal("window", { desktopAPI: { getCustomizations, logEntry: () => {} } });
  const gateway = fakeGateway();
  gateway.listProfiles.mockResolvedValueOnce(ok([{ ...option("ada's"), shared: false }]));
  settleGates();
  signInAs("ada");
  await Promise.all([loadCustomizationLists(), loadStyleProfiles()]);
  const shown = () => {
    const { glossaries, styleProfiles } = useCustomizationsStore.getState();
    return [...glossaries, ...styleProfiles].map(({ id }) => id);
  };
  expect(shown()).toEqual(["ada's", "ada's"]);
  signInAs("ben");
  getCustomizations.mockRejectedValue(new Error("Customization list request failed (403)."));
  gateway.listProfiles.mockResolvedValue(refused("unavailable", 403));
  await Promise.all([loadCustomizationLists(), loadStyleProfiles()]);
  // The second call shows that ben's profiles were really asked for, so clearing also lifted the
  // once-per-connection latch.
  expect([shown(), gateway.listProfiles.mock.calls.length]).toEqual([[], 2]);
});
