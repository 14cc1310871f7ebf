/** The spoken language that leaves detection to the backend. */
export const AUTO_DETECT_SPOKEN_LANGUAGE = "";

const WIRE_SPELLING: Partial<Record<string, string>> = { "zh-HANS": "zh-Hans", "zh-HANT": "zh-Hant" };

/** A language key as the voice backend spells it. */
export function toVcaLanguage(key: string): string {
  return WIRE_SPELLING[key] ?? key;
}
