import { SHIPPED_UI_LOCALES } from "../../src/common/i18n/locales";
import { exampleWriter } from "./examples";
import { textsOf } from "./texts";

// Prints a language's texts as its users read them, below the English ones: npx tsx dev/languages/read.ts de app.errorCard
// With --alone, the English ones stay away.
const isAlone = process.argv.includes("--alone");
const [tag, section = ""] = process.argv.slice(2).filter((word) => word !== "--alone");
const locale = SHIPPED_UI_LOCALES.find((shipped) => shipped === tag);
if (!locale) throw new Error(`Say which language to read: ${SHIPPED_UI_LOCALES.join(", ")}`);

const texts = textsOf(locale);
const examplesOf = exampleWriter(texts, locale);
for (const text of texts.filter(({ key }) => key.startsWith(section))) {
  const lines = isAlone ? examplesOf(text) : [text.english, ...examplesOf(text)];
  console.log([`${text.key}`, ...lines].join("\n  "));
}
