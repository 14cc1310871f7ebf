import { expect, test, vi } from "vitest";
import { log } from "../logging/log";
import { jsonFile } from "../store";
import { getUiLocalePreference, loadUiLocalePreference, saveUiLocalePreference } from "./uiLocalePref";

test.each([
  ["de", "de", null],
  ["pt-br", "system", "pt-br"],
  [42, "system", "42"],
  [null, "system", null],
])("a stored %j is read as %s", (stored, preference, dropped) => {
  const warn = vi.spyOn(log, "warn").mockImplementation(() => {});
  jsonFile.write("ui-locale-pref", { uiLocale: stored });
  expect(loadUiLocalePreference()).toBe(preference);
  expect(warn.mock.calls.map(([, , fields]) => fields)).toEqual(dropped === null ? [] : [{ value: dropped }]);
  expect(jsonFile.read("ui-locale-pref")).toEqual({ uiLocale: stored });
  warn.mockRestore();
});

test("a locale that isn't listed is refused, although its language is shipped", () => {
  saveUiLocalePreference("fr");
  expect(saveUiLocalePreference("de-DE")).toEqual({ ok: false, error: "unsupported ui-locale preference: de-DE" });
  expect(getUiLocalePreference()).toBe("fr");
});
