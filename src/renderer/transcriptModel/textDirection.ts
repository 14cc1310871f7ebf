/*
 * Chooses the direction and language attributes for text from language tags that may be missing or
 * mere placeholders.
 */
import type { TranscriptBubble } from "./turns";

const RTL_LANGUAGES = new Set(["ar", "fa", "he", "ur"]);

export function isRtlLanguage(language: string): boolean {
  // Compares the whole first subtag: "he_IL" gives "he" and matches, while "arn" doesn't pass for
  // "ar".
  return RTL_LANGUAGES.has(language.split(/[-_]/, 1)[0]!.toLowerCase());
}

/** The attributes of text in the first known of these languages. */
export function textDirectionAttributes(...languages: (string | undefined)[]): {
  dir: "rtl" | "ltr";
  lang: string | undefined;
} {
  // Empty tags are skipped like "ORIGINAL", so lang may end up undefined and the direction left to
  // right.
  const lang = languages.find((language) => language && language !== "ORIGINAL");
  return { dir: lang && isRtlLanguage(lang) ? "rtl" : "ltr", lang };
}

export function translationBubbleLanguage(bubble: TranscriptBubble, targetLanguage: string): string {
  return bubble.stream.language || targetLanguage;
}
