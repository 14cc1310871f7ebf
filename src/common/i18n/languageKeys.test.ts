import { expect, test } from "vitest";
import { languageName, normalizeLanguageKey, resolveLocaleToLanguageKey } from "./languageKeys";

test.each([
  ["kr", null],
  [5, null],
  ["", null],
  ["en_US", null],
  ["en", "en-US"],
  ["EN-gb", "en-GB"],
  ["zh", "zh-Hans"],
  ["zh-hant", "zh-Hant"],
  ["pt", "pt-PT"],
  ["de", "de"],
  ["es-419", "es-419"],
  ["tl", "tl"],
  ["fil", "tl"],
])("the stored key %j is kept as %j", (stored, key) => {
  expect(normalizeLanguageKey(stored)).toBe(key);
});

test.each([
  ["en_GB", "en-GB"],
  ["en-UK", "en-GB"],
  ["en-IN", "en-US"],
  ["fr-CA", "fr-CA"],
  ["fr-BE", "fr-FR"],
  ["pt_BR", "pt-BR"],
  ["zh-TW", "zh-Hant"],
  ["zh-CN", "zh-Hans"],
  ["zh-Hans-HK", "zh-Hant"],
  ["in-ID", "id"],
  ["mo", "ro"],
  ["nn-NO", "nb"],
  ["de-AT", "de"],
  ["es-419", "es"],
  ["fil-PH", "tl"],
  ["constructor", "en-US"],
  ["", "en-US"],
])("the system locale %j gives the target language %s", (locale, key) => {
  expect(resolveLocaleToLanguageKey(locale)).toBe(key);
});

test("a language without a text is named by the runtime, and a code it cannot name by itself", () => {
  const noText = (keyPath: string) => keyPath;
  expect(languageName("sw", noText, "translation", "fr")).toBe("swahili");
  expect(languageName("sw")).toBe("Swahili");
  expect(languageName("ORIGINAL", noText)).toBe("ORIGINAL");
  expect(languageName("not_a_tag", noText)).toBe("not_a_tag");
});
