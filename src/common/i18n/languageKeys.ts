import { DEFAULT_UI_LOCALE } from "./locales";

export const DEFAULT_LANGUAGE = "en-US";

/** The target language when the system's locale names none. */
const FALLBACK_LANGUAGE = DEFAULT_LANGUAGE;

/** Keys that earlier versions stored and that name no language. */
const LEGACY_KEYS = new Set(["kr"]);

/** Locale codes whose language the backend lists under another key. */
const BROWSER_LANGUAGE_MAPPINGS = new Map([
  ["fil", "tl"],
  ["in", "id"],
  ["iw", "he"],
  ["mo", "ro"],
  ["nn", "nb"],
]);

/**
 * The variant that stands for a language which the backend offers only as variants, or null for every other language.
 * Both arguments are lower case.
 */
export function resolveVariantOnlyFamily(base: string, regionOrScript = ""): string | null {
  switch (base) {
    case "en":
      return ["gb", "uk"].includes(regionOrScript) ? "en-GB" : "en-US";
    case "fr":
      return regionOrScript === "ca" ? "fr-CA" : "fr-FR";
    case "pt":
      return regionOrScript === "br" ? "pt-BR" : "pt-PT";
    case "zh":
      return ["tw", "hk", "mo", "hant"].includes(regionOrScript) ? "zh-Hant" : "zh-Hans";
    default:
      return null;
  }
}

function canonicalTag(tag: string): string | null {
  try {
    const canonical = Intl.getCanonicalLocales(tag)[0] ?? null;
    // The runtime replaces "tl" by "fil", a key that the backend does not know.
    return canonical?.replace(/^fil(?=-|$)/, "tl") ?? null;
  } catch {
    return null;
  }
}

/** The form in which a stored or given language key is kept, or null when it names no language. */
export function normalizeLanguageKey(key: unknown): string | null {
  if (typeof key !== "string" || LEGACY_KEYS.has(key)) return null;
  const tag = canonicalTag(key);
  if (tag === null || tag.includes("-")) return tag;
  return resolveVariantOnlyFamily(tag) ?? tag;
}

/** The target language to begin with for a locale as the operating system reports it. */
export function resolveLocaleToLanguageKey(locale: string): string {
  const tag = locale.replaceAll("_", "-").toLowerCase();
  const subtags = tag.split("-");
  const base = subtags[0]!;

  const known =
    BROWSER_LANGUAGE_MAPPINGS.get(tag) ??
    BROWSER_LANGUAGE_MAPPINGS.get(base) ??
    resolveVariantOnlyFamily(base, subtags.at(-1));
  if (known) return known;
  return languageName(base) === base ? FALLBACK_LANGUAGE : base;
}

/** Whether a language is named as one to translate into or as one that is spoken. */
export type LanguageNameKind = "translation" | "transcription";

/**
 * A language's name for the reader. `translate` looks a key path up in the `languages` texts and answers the key path
 * itself when there is no text; then the runtime names the language, in `uiLocale`.
 */
export function languageName(
  code: string,
  translate?: (keyPath: string) => string,
  kind: LanguageNameKind = "translation",
  uiLocale: string = DEFAULT_UI_LOCALE,
): string {
  const keyPath = `${kind}.${code}`;
  const text = translate?.(keyPath);
  if (text && text !== keyPath) return text;
  try {
    // Without "none" a code that the runtime cannot name comes back in another spelling.
    return new Intl.DisplayNames([uiLocale], { type: "language", fallback: "none" }).of(code) ?? code;
  } catch {
    return code;
  }
}
