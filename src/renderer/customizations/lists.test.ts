import { afterEach, expect, test, vi } from "vitest";
import type { CustomizationLists } from "../../common/customizations";
import { loadCustomizationLists } from "./lists";
import { useCustomizationsStore } from "./store";
import { option, signInAs } from "./testing/service";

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
  expect(answers).toHaveLength(2);
  answers[0]!({ glossaries: [option("ada's")], spokenTerms: [] });
  await Promise.all(first);
  expect(getState()).toMatchObject({ glossaries: [], isLoading: true });
  answers[1]!({ glossaries: [option("ben's")], spokenTerms: [] });
  await second;
  expect(getState()).toMatchObject({ glossaries: [{ id: "ben's" }], isLoading: false });
});
