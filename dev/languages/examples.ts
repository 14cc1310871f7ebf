import type { UiLocale } from "../../src/common/i18n/locales";
import type { TranslatedText } from "./texts";

const TUESDAY = new Date(2026, 2, 3);

/** Values as the screens fill them in. */
const VALUES: Record<string, string[]> = {
  title: ["Q3"],
  time: ["14:05"],
  hours: ["2"],
  minutes: ["5"],
  name: ["Ada Moreau"],
  proxy: ["proxy.example:3128"],
  version: ["2.1.0"],
  percent: ["45"],
  message: ["net::ERR_FAILED"],
  email: ["ada@orvel.example"],
  index: ["2"],
  host: ["fal.voice.example"],
  app: ["Zoom", "Teams", "Google Chrome"],
  seconds: ["3.2"],
  limit: ["15"],
  when: ["−12 s"],
  speed: ["1.32"],
  tempo: ["1.10"],
};

/** Fills a language's texts as its users read them: once for each platform, and with a number that the plural form is for. */
export function exampleWriter(texts: TranslatedText[], locale: UiLocale): (text: TranslatedText) => string[] {
  const textOf = (key: string) => texts.find((it) => it.key === `app.meetings.${key}`)!.text;
  const platforms = ["zoom", "teams", "meet"].map((platform) => textOf(`platform.${platform}`));
  const languages = new Intl.DisplayNames(locale, { type: "language" });
  const values: Record<string, string[]> = {
    ...VALUES,
    platform: platforms,
    weekday: [TUESDAY.toLocaleDateString(locale, { weekday: "long" })],
    date: [textOf("date.yesterday").replace("{{time}}", "14:05")],
    language: [languages.of("de")!],
    status: texts.filter(({ key }) => key.startsWith("desktop.tray.status.")).map(({ text }) => text),
  };
  const fill = (text: string): string[] => {
    const name = text.match(/\{\{(\w+)\}\}/)?.[1];
    return name ? values[name]!.flatMap((value) => fill(text.replaceAll(`{{${name}}}`, value))) : [text];
  };
  values.descriptor = [textOf("descriptorTitled"), textOf("descriptorUntitled")].flatMap((text) => fill(text));
  return ({ key, text }) => {
    // Only these two dialogs also open for a platform that is unknown.
    values.platform = /teamsPairing|codeChallenge/.test(key) ? [...platforms, textOf("platform.unknown")] : platforms;
    return fill(text.replace("{{count}}", countFor(key, locale)).replace(...fullDate(key, locale)));
  };
}

const fullDate = (key: string, locale: UiLocale): [string, string] =>
  key.endsWith("date.full")
    ? ["{{date}}", TUESDAY.toLocaleDateString(locale, { day: "numeric", month: "short", year: "numeric" })]
    : ["", ""];

function countFor(key: string, locale: UiLocale): string {
  const rules = new Intl.PluralRules(locale);
  const form = key.split("_").at(-1);
  return `${Array.from({ length: 30 }, (_, at) => at + 1).find((count) => rules.select(count) === form) ?? 2}`;
}
