/*
 * Checks rules of the stores that their types can't express: who changes a setting, when
 * subscribers hear of something, and how option rows are reduced.
 */
import { afterEach, expect, test, vi } from "vitest";
import { devSessionOverrideOptions } from "./devSessionOverrides";
import { setShowStatusPill, usePreferencesStore } from "./preferencesStore";
import { closeMeeting, updateCodeChallenge, useUiStore } from "./uiStore";

afterEach(() => vi.unstubAllGlobals());

test("a setting is sent, and the page keeps its value until the echo comes", () => {
  const settingsSetShowStatusPill = vi.fn();
  // The bridge is found on window, so a stub with one function is enough here.
  vi.stubGlobal("window", { desktopAPI: { settingsSetShowStatusPill } });
  setShowStatusPill(false);
  expect(settingsSetShowStatusPill).toHaveBeenCalledWith(false);
  // The stub sends no echo, so the initial true must stand.
  expect(usePreferencesStore.getState().preferences.showStatusPill).toBe(true);
});

test("closing what isn't open tells nobody", () => {
  const listener = vi.fn();
  const unsubscribe = useUiStore.subscribe(listener);
  closeMeeting();
  // With no challenge open, this must not create one out of a lone status.
  updateCodeChallenge({ status: "error" });
  unsubscribe();
  expect(listener).not.toHaveBeenCalled();
  expect(useUiStore.getState().codeChallenge).toBeNull();
});

test("a developer's options are trimmed pairs, and the last of a key holds", () => {
  const rows = [
    { key: " a ", value: "1" },
    { key: "a", value: " 2 " },
    { key: "b", value: "  " },
    { key: "", value: "3" },
  ];
  // Both first rows trim to "a", so "2" replaces "1"; the blank value and the empty key drop out.
  expect(devSessionOverrideOptions(rows)).toEqual({ a: "2" });
});
