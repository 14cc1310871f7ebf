import { expect, test } from "vitest";
import { SHIPPED_UI_LOCALES, type UiLocale } from "../../src/common/i18n/locales";
import { faultsIn } from "./faults";
import { textsOf } from "./texts";

test.each(SHIPPED_UI_LOCALES)("the texts in %s keep what every language keeps", (locale) => {
  expect(faultsIn(locale, textsOf(locale))).toEqual([]);
});

const LONG = "Live translation stopped. Ask the host to let the bot into the meeting.";

test.each<[fault: string, locale: UiLocale, english: string, text: string]>([
  ["other placeholders or links", "de", "Signed in as {{email}}.", "Angemeldet als {{mail}}."],
  ["other placeholders or links", "de", "See <a>your account</a>.", "Siehe Ihr Konto."],
  ["a space at an end", "id", LONG, "Terjemahan langsung berhenti. Minta tuan rumah memasukkan bot. "],
  ["left in English", "de", "Try again", "Try again"],
  ["left in English", "de", "Choose what to include", "Wählen Sie what to include"],
  ["left in English", "uk", "Open log file", "Відкрити log"],
  ["letters of two scripts in a word", "ru", "Meeting", "Вcтреча"],
  ["a character that isn't simplified Chinese", "zh", "Close", "關閉"],
  ["something that the language rules out", "de", "Copy the code", "Kopiere deinen Code"],
])("%s is found in %s", (fault, locale, english, text) => {
  expect(faultsIn(locale, [{ key: "it", english, text }])).toContain(`it: ${fault}`);
});

test("half a text and a control's wrong name are found", () => {
  const whole = "Die Live-Übersetzung wurde beendet. Bitten Sie den Host, den Bot zum Meeting zuzulassen.";
  const texts = [whole, whole, "Die Live-Übersetzung wurde beendet."];
  const all = texts.map((text, at) => ({ key: `${at}`, english: LONG, text }));
  expect(faultsIn("de", all)).toContain("2: much shorter than usual");
  const control = { key: "app.sidebar.home", english: "Online meeting", text: "Online-Meeting" };
  const subtitle = { key: "app.settings.subtitle", english: LONG, text: whole };
  expect(faultsIn("de", [control, subtitle])).toContain("app.settings.subtitle: doesn't name app.sidebar.home");
});
