import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { SupportedLanguages } from "../../common/languages";
import { setSingleGlossary, toggleGlossary } from "../customizations/store";
import { setDevSessionOverrides } from "../stores/devSessionOverrides";
import {
  askedForCode,
  botJoined,
  coupled,
  inMeeting,
  letInWithoutCode,
  openSession,
  ZOOM,
} from "./testing/openSession";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const offering = (translation: string[], translatedSpeech: string[]): SupportedLanguages => ({
  transcription: [],
  translation: translation.map((language) => ({ language })),
  translatedSpeech: translatedSpeech.map((language) => ({ language })),
});

test.each([
  ["pt", offering([], ["pt"]), ["pt"], ["pt"], 1],
  ["pt", offering(["pt-BR", "pt-PT"], ["pt-PT"]), ["pt-PT"], [], 2],
  ["pt", offering(["de", "en-US"], []), ["en-US"], [], 2],
  ["EN-us", offering(["en-US"], ["en-US"]), ["en-US"], ["en-US"], 2],
  ["en-GB", offering(["en-GB"], ["en-US"]), ["en-GB"], [], 1],
  ["ORIGINAL", offering(["en-US"], ["en-US"]), [], [], 0],
])("%s among %j is read in %j and heard in %j", async (language, offered, read, heard, warnings) => {
  const { session, bridge, asked, log } = await inMeeting();
  bridge.getSupportedLanguages.mockReturnValue(offered);
  await session.changeLanguage(language);
  await session.changeLanguage(language);
  expect(asked("chooseSubtitlesRequest").at(-1)).toMatchObject({ translations: read, translatedSpeeches: heard });
  expect(log("warn")).toHaveLength(warnings);
});

test("a language chosen while the meeting connects holds against the saved one", async () => {
  const { session, accept, receive } = openSession();
  session.connect(...ZOOM);
  await accept();
  void session.changeLanguage("fr");
  receive(botJoined(), coupled);
  expect(session.getState().language).toBe("fr");
});

test("the record is written before the meeting changes between original and translation", async () => {
  const { session, bridge } = await inMeeting();
  await session.changeLanguage("fr");
  bridge.recordMeeting.mockClear();
  await session.changeLanguage("ORIGINAL");
  await session.changeLanguage("es");
  expect(bridge.recordMeeting.mock.calls.map(([entry]) => entry.targetLanguage)).toEqual(["fr", "ORIGINAL"]);
});

test("a spoken language waits until the user has proven who they are, and is kept", async () => {
  const { session, accept, receive, asked, stored, bridge } = openSession();
  session.connect(...ZOOM);
  await accept();
  receive(botJoined(), askedForCode);
  session.changeSpokenLanguage("uk");
  expect([bridge.showCodePopup.mock.calls, asked("definePresumedLanguageRequest")]).toEqual([
    [["userProvidesCode"]],
    [],
  ]);
  receive(coupled);
  expect(asked("definePresumedLanguageRequest")).toEqual([{ presumedLanguage: "uk" }]);
  expect([...stored.values()]).toContain("uk");
  receive(askedForCode);
  expect(session.getState().spokenLanguage).toBe("");

  session.changeSpokenLanguage("pl");
  receive(letInWithoutCode);
  expect(session.getState().spokenLanguage).toBe("");
  session.connect(...ZOOM);
  await accept();
  receive(botJoined(), coupled);
  expect(asked("definePresumedLanguageRequest")).toEqual([{ presumedLanguage: "uk" }]);
});

test("the translation manager's customizations go out once, and 'none' only after there were some", async () => {
  const { session, receive, asked } = await inMeeting();
  const sent = () =>
    asked("participantUpdateConfigurationRequest").map(
      (request) => (request as { configurationOverrides: { options: object } }).configurationOverrides.options,
    );
  toggleGlossary("g1");
  expect(sent()).toEqual([]);
  toggleGlossary("g1");
  receive(botJoined({ isHost: true }), botJoined({ isHost: true }));
  expect(sent()).toEqual([]);
  toggleGlossary("g1");
  toggleGlossary("g2");
  receive(botJoined({ isHost: true }));
  const priority = { "translation.glossary.id.apply.priority": "false" };
  expect(sent()).toEqual([{ "translation.glossary.id": "g1" }, { "translation.glossary.id": "g1,g2", ...priority }]);
  setSingleGlossary("");
  expect(sent().at(-1)).toEqual({ "translation.glossary.id": "[default]" });

  session.setSpokenTermsId("terms");
  setDevSessionOverrides([{ key: " transcription.stream.spokenterms.id ", value: "dev" }]);
  session.setSpokenTermsId("");
  expect(sent().slice(-2)).toEqual(["terms", "dev"].map((id) => ({ "transcription.stream.spokenterms.id": id })));
  setDevSessionOverrides([]);
});

test("a control that is set again and again to what it is shows in the log", async () => {
  const { session, log } = openSession();
  for (const show of [false, false, false, true, true]) session.setShowOriginalTranscription(show);
  expect(log("warn")).toHaveLength(2);
});
