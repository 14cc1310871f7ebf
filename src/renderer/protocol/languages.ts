import { resolveVariantOnlyFamily } from "../../common/i18n/languageKeys";
import type { SupportedLanguage } from "../../common/languages";

/** The spoken language that leaves detection to the backend. */
export const AUTO_DETECT_SPOKEN_LANGUAGE = "";

/** Before the backend's lists are known, every request is taken as it is. */
type OfferedLanguages = readonly SupportedLanguage[] | null | undefined;

const sameCode = (requested: string) => {
  const code = requested.toLowerCase();
  return ({ language }: SupportedLanguage) => language.toLowerCase() === code;
};

/** The code to read subtitles in: the requested one, or a variant of the same language. Null when there is none. */
export function resolveSupportedLanguage(requested: string, offered: OfferedLanguages): string | null {
  if (!offered) return requested;
  const exact = offered.find(sameCode(requested));
  if (exact) return exact.language;
  const subtags = requested.toLowerCase().split("-");
  const base = subtags[0] ?? "";
  const family = offered.map(({ language }) => language).filter((code) => code.toLowerCase().split("-")[0] === base);
  const preferred = resolveVariantOnlyFamily(base, subtags.at(-1));
  return family.find((code) => code === preferred) ?? family[0] ?? null;
}

/** The code to hear speech in. Speech never falls back to another variant. */
export function matchVoicedLanguage(requested: string, offered: OfferedLanguages): string | null {
  if (!offered) return requested;
  return offered.find(sameCode(requested))?.language ?? null;
}

const WIRE_SPELLING = new Map([
  ["zh-HANS", "zh-Hans"],
  ["zh-HANT", "zh-Hant"],
]);

/** A language key as the voice backend spells it. */
export function toVcaLanguage(key: string): string {
  return WIRE_SPELLING.get(key) ?? key;
}
