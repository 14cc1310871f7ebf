import { expect, test } from "vitest";
import { isUiLocalePreference, resolveUiLocale, resolveUiLocalePreference } from "./locales";

test.each([
  ["pt_BR", "pt-BR"],
  ["PT-br", "pt-BR"],
  ["pt", "pt-PT"],
  ["pt-AO", "pt-PT"],
  ["es", "es-ES"],
  ["es-419", "es-ES"],
  ["en-GB", "en"],
  ["zh-Hant-TW", "zh"],
  ["fr-CA", "fr"],
  ["uk-UA", "uk"],
  ["nb-NO", "en"],
  ["in", "en"],
  ["", "en"],
])("the locale %j gets the interface in %s", (tag, shipped) => {
  expect(resolveUiLocale(tag)).toBe(shipped);
});

test("the system preference follows the system's locale, any other stands for itself", () => {
  expect(resolveUiLocalePreference("system", "pt_BR")).toBe("pt-BR");
  expect(resolveUiLocalePreference("de", "pt_BR")).toBe("de");
});

test("a preference is exactly one of the listed tags or system", () => {
  expect(["system", "en", "pt-BR"].every(isUiLocalePreference)).toBe(true);
  expect(["pt-br", "de-DE", "", 42, null].some(isUiLocalePreference)).toBe(false);
});
