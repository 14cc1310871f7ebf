import type { UiLocale } from "../../src/common/i18n/locales";
import { LANGUAGE_RULES, NAMED_CONTROLS, NAMES } from "./rules";
import type { TranslatedText } from "./texts";

/** What is wrong with a language's texts as far as a program can tell, as "key: fault". */
export function faultsIn(locale: UiLocale, texts: TranslatedText[]): string[] {
  const { english, never } = locale === "en" ? { english: "", never: "" } : LANGUAGE_RULES[locale];
  const shared = new Set(english.split(" "));
  const usualLength = median(texts.filter(isLong).map(relativeLength));
  const checks: [fault: string, isAt: (text: TranslatedText) => boolean][] = [
    ["other placeholders or links", (it) => `${marksOf(it.text)}` !== `${marksOf(it.english)}`],
    ["a space at an end", ({ text }) => text !== text.trim() || text === ""],
    ["left in English", (it) => locale !== "en" && isLeftInEnglish(it, shared, OTHER_SCRIPTS.has(locale))],
    ["much shorter than usual", (it) => isLong(it) && relativeLength(it) < 0.6 * usualLength],
    ["letters of two scripts in a word", ({ text }) => MIXED_WORD.test(text)],
    ["a character that isn't simplified Chinese", ({ text }) => locale === "zh" && [...text].some(isUnsimplified)],
    ["something that the language rules out", ({ text }) => never.split(" ").some((part) => part && holds(text, part))],
  ];
  const faults = texts.flatMap((it) => checks.flatMap(([fault, isAt]) => (isAt(it) ? [`${it.key}: ${fault}`] : [])));
  return [...faults, ...misnamedControls(texts)];
}

/** Whether a text holds a sign, or a word by itself. */
const holds = (text: string, part: string) =>
  /\p{L}/u.test(part)
    ? new RegExp(`(?<!\\p{L})${part.replaceAll("*", "\\p{L}*")}(?!\\p{L})`, "iu").test(text)
    : text.includes(part);

const marksOf = (text: string) => text.match(/\{\{\w+\}\}|<[^>]*>?/g)?.sort() ?? [];

const isLong = ({ english }: TranslatedText) => english.length > 60;
const relativeLength = ({ text, english }: TranslatedText) => text.length / english.length;
const median = (numbers: number[]) => numbers.sort((a, b) => a - b)[numbers.length >> 1] ?? 0;

const MIXED_WORD = /\p{Script=Cyrillic}\p{Script=Latin}|\p{Script=Latin}\p{Script=Cyrillic}/u;

const OTHER_SCRIPTS = new Set<UiLocale>(["ja", "ko", "ru", "uk", "zh"]);

/** English words side by side, or nothing but English words. One alone may be the language's own, if it uses these letters. */
function isLeftInEnglish({ text, english }: TranslatedText, shared: Set<string>, isOneTooMany: boolean): boolean {
  const original = new Set(wordsOf(english));
  const words = wordsOf(text).filter((word) => !shared.has(word));
  const isEnglish = words.map((word) => original.has(word));
  return (
    words.length > 0 &&
    (isEnglish.every(Boolean) || isEnglish.some((it, at) => it && (isOneTooMany || isEnglish[at + 1])))
  );
}

const wordsOf = (text: string) =>
  text
    .replace(/\{\{\w+\}\}|<[^>]*>/g, " ")
    .replace(/\s/g, " ")
    .replace(NAMES, " ")
    .match(/[\p{L}\p{M}’']+/gu) ?? [];

const SIMPLIFIED = new Set(
  Array.from({ length: 72 * 94 }, (_, at) =>
    new TextDecoder("gbk").decode(Uint8Array.of(0xb0 + Math.floor(at / 94), 0xa1 + (at % 94))),
  ),
);
const isUnsimplified = (character: string) => /\p{Script=Han}/u.test(character) && !SIMPLIFIED.has(character);

function misnamedControls(texts: TranslatedText[]): string[] {
  const all = new Map(texts.map(({ key, text }) => [key, text.toLowerCase().replace(/\s/g, " ")]));
  return NAMED_CONTROLS.filter(([text, control]) => !all.get(text)?.includes(all.get(control)!)).map(
    ([text, control]) => `${text}: doesn't name ${control}`,
  );
}
