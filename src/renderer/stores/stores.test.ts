import { afterEach, expect, test, vi } from "vitest";
import { isDiduvStylePreference } from "../../common/diduvStyle";
import { devSessionOverrideOptions } from "./devSessionOverrides";
import { balanceToGains } from "./mixGains";
import { setShowStatusPill, usePreferencesStore } from "./preferencesStore";
import { closeMeeting, updateCodeChallenge, useUiStore } from "./uiStore";

afterEach(() => vi.unstubAllGlobals());

test.each([
  [0.915, { translated: 1, originalDucked: 0.0289 }],
  [0.5, { translated: 1, originalDucked: 1 }],
  [0.25, { translated: 0.25, originalDucked: 1 }],
  [-1, { translated: 0, originalDucked: 1 }],
  [1.5, { translated: 1, originalDucked: 0 }],
])("a balance of %f mixes %o", (balance, gains) => {
  const { translated, originalDucked } = balanceToGains(balance);
  expect([translated, originalDucked]).toEqual([
    expect.closeTo(gains.translated, 10),
    expect.closeTo(gains.originalDucked, 10),
  ]);
});

test("a setting is sent, and the page keeps its value until the echo comes", () => {
  const settingsSetShowStatusPill = vi.fn();
  vi.stubGlobal("window", { desktopAPI: { settingsSetShowStatusPill } });
  setShowStatusPill(false);
  expect(settingsSetShowStatusPill).toHaveBeenCalledWith(false);
  expect(usePreferencesStore.getState().preferences.showStatusPill).toBe(true);
});

test("closing what isn't open tells nobody", () => {
  const listener = vi.fn();
  const unsubscribe = useUiStore.subscribe(listener);
  closeMeeting();
  updateCodeChallenge({ status: "error" });
  unsubscribe();
  expect(listener).not.toHaveBeenCalled();
  expect(useUiStore.getState().codeChallenge).toBeNull();
});

test("a voice style is complete or refused", () => {
  const style = { speakerMatch: true, fallbackDiduv: "male", chosenAt: null };
  const refused = [
    { ...style, fallbackDiduv: "neutral" },
    { ...style, chosenAt: "now" },
    { ...style, speakerMatch: 1 },
    null,
  ];
  expect([isDiduvStylePreference(style), ...refused.map(isDiduvStylePreference)]).toEqual([
    true,
    false,
    false,
    false,
    false,
  ]);
});

test("a developer's options are trimmed pairs, and the last of a key holds", () => {
  const rows = [
    { key: " a ", value: "1" },
    { key: "a", value: " 2 " },
    { key: "b", value: "  " },
    { key: "", value: "3" },
  ];
  expect(devSessionOverrideOptions(rows)).toEqual({ a: "2" });
});
