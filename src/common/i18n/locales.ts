/** The languages the interface is shipped in, in the order the settings list them. */
export const SHIPPED_UI_LOCALES = [
  "en",
  "cs",
  "de",
  "es-ES",
  "fr",
  "id",
  "it",
  "ja",
  "ko",
  "nl",
  "pl",
  "pt-BR",
  "pt-PT",
  "ru",
  "sv",
  "tr",
  "uk",
  "zh",
] as const;

export type UiLocale = (typeof SHIPPED_UI_LOCALES)[number];

export const DEFAULT_UI_LOCALE = "en" satisfies UiLocale;

/** The preference that follows the operating system's locale. */
export const SYSTEM_UI_LOCALE_PREFERENCE = "system";

export type UiLocalePreference = UiLocale | typeof SYSTEM_UI_LOCALE_PREFERENCE;

function shippedLocale(tag: string): UiLocale | undefined {
  return SHIPPED_UI_LOCALES.find((shipped) => shipped.toLowerCase() === tag);
}

/** Maps any locale tag ("pt_BR", "de-AT") onto a shipped locale. */
export function resolveUiLocale(locale: string): UiLocale {
  const tag = locale.replaceAll("_", "-").toLowerCase();
  const exact = shippedLocale(tag);
  if (exact) return exact;

  const subtags = tag.split("-");
  const base = subtags[0]!;
  if (base === "pt") return subtags.at(-1) === "br" ? "pt-BR" : "pt-PT";
  if (base === "es") return "es-ES";
  return shippedLocale(base) ?? DEFAULT_UI_LOCALE;
}

export function resolveUiLocalePreference(preference: string, systemLocale: string): UiLocale {
  return resolveUiLocale(preference === SYSTEM_UI_LOCALE_PREFERENCE ? systemLocale : preference);
}

/** A preference is written exactly as the list writes it: "pt-br" is a locale tag, but no preference. */
export function isUiLocalePreference(value: unknown): value is UiLocalePreference {
  return value === SYSTEM_UI_LOCALE_PREFERENCE || SHIPPED_UI_LOCALES.some((shipped) => shipped === value);
}
