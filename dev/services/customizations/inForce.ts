/**
 * Turns a meeting's option strings into one readable line. Ids separated by commas become names
 * through `nameOf`, and an id without a name stays visible in quotes.
 */
const FORMALITY = { formal: "formal language", informal: "informal language" };

/** What the options of a meeting mean for everyone in it, in plain words. */
export function inForce(options: Record<string, string>, nameOf: (id: string) => string | undefined): string {
  const names = (option: string) => options[option]?.split(",").map((id) => nameOf(id) ?? `"${id}"`) ?? [];
  const together = (list: string[]) => new Intl.ListFormat("en").format(list);
  const glossaries = names("translation.glossary.id");
  // The equals sign must stand directly before the word, so "=informal" isn't taken for formal.
  const formality = options["translation.languageformality"]?.match(
    /=(formal|informal)/,
  )?.[1] as keyof typeof FORMALITY;
  // Two glossaries, Astronomy and Open evening, give "glossaries Astronomy and Open evening";
  // absent options leave false or undefined, which the filter drops.
  const parts = [
    glossaries.length > 0 && `${glossaries.length > 1 ? "glossaries" : "glossary"} ${together(glossaries)}`,
    ...names("transcription.stream.spokenterms.id").map((name) => `spoken terms ${name}`),
    ...names("translation.styleprofile.id").map((name) => `style profile ${name}`),
    formality && FORMALITY[formality],
  ];
  return parts.filter(Boolean).join("; ") || "no customizations";
}
