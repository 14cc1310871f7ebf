import { expect, test } from "vitest";
import { matchVoicedLanguage, resolveSupportedLanguage, toVcaLanguage } from "./languages";

test.each<[string, string[] | null, subtitles: string | null, speech: string | null]>([
  ["EN-us", ["en-US"], "en-US", "en-US"],
  ["en-AU", ["en-GB", "en-US"], "en-US", null],
  ["en-AU", ["en-GB"], "en-GB", null],
  ["pt", ["pt-BR", "pt-PT"], "pt-PT", null],
  ["zh-TW", ["zh-Hans", "zh-Hant"], "zh-Hant", null],
  ["zh-TW", ["zh-HANS", "zh-HANT"], "zh-HANS", null],
  ["de-AT", ["deu", "de-CH"], "de-CH", null],
  ["sv", ["de"], null, null],
  ["sv", [], null, null],
  ["sv", null, "sv", "sv"],
])("%s, where %j is offered, is read in %s and heard in %s", (requested, codes, subtitles, speech) => {
  const offered = codes?.map((language) => ({ language }));
  expect(resolveSupportedLanguage(requested, offered)).toBe(subtitles);
  expect(matchVoicedLanguage(requested, offered)).toBe(speech);
});

test("only the two script keys of the application are respelled for the backend", () => {
  expect(["zh-HANS", "zh-HANT", "zh-hans", "de"].map(toVcaLanguage)).toEqual(["zh-Hans", "zh-Hant", "zh-hans", "de"]);
});
