import { mkdirSync, readFileSync, rmSync } from "node:fs";
import { join } from "node:path";
import { app } from "electron";
import { expect, test } from "vitest";
import { jsonFile } from "../store";
import { getAudioMixPreferences, loadAudioMixPreferences, saveAudioMixPreferences } from "./audioMix";
import { getDiduvStylePreference, loadDiduvStylePreferences, saveDiduvStylePreference } from "./diduvStyle";
import { loadEnvironmentPreference } from "./environment";
import { getLanguagePreference, loadLanguagePreference, saveLanguagePreference } from "./language";
import { loadNotificationPreferences } from "./notifications";
import { loadOnboardingState, markOnboardingComplete, shouldShowOnboarding } from "./onboarding";
import { loadOutputPreferences } from "./output";
import { isTelemetryOptedOut, loadTelemetryPreference, saveTelemetryPreference } from "./telemetry";
import { loadTranscriptPreferences } from "./transcript";

/** Makes every write of a preference fail: its temporary file can't be created where a folder stands. */
function blockWrites(name: string): () => void {
  const path = join(app.getPath("userData"), `${name}.json.tmp`);
  mkdirSync(path);
  return () => rmSync(path, { recursive: true });
}

const NO_PLACE = { lastDisplayId: null, lastDisplayBounds: null, lastPosition: null, lastSize: null };
const OUTPUT = { diduvEnabled: true, glossaryId: "", glossaryIds: [], spokenTermsId: "", outputDeviceId: "" };

test.each([
  ["audio-mix-prefs", {}, loadAudioMixPreferences, { translationBalance: 0.915 }],
  ["audio-mix-prefs", { translationBalance: 1.7 }, loadAudioMixPreferences, { translationBalance: 1 }],
  ["audio-mix-prefs", { translationBalance: "0.5" }, loadAudioMixPreferences, { translationBalance: 0.915 }],
  ["environment-pref", { environment: "moon" }, loadEnvironmentPreference, "prod"],
  ["environment-pref", { environment: "LOCAL" }, loadEnvironmentPreference, "prod"],
  ["environment-pref", { environment: "DEV" }, loadEnvironmentPreference, "dev"],
  ["language-pref", { language: "kr" }, loadLanguagePreference, null],
  ["language-pref", { language: "en" }, loadLanguagePreference, "en-US"],
  [
    "notification-prefs",
    { showStatusPill: 0 },
    loadNotificationPreferences,
    { meetingNotifications: true, showStatusPill: true },
  ],
  [
    "output-prefs",
    { glossaryId: " g ", glossaryIds: ["a", 7, "b"], outputDeviceId: " d " },
    loadOutputPreferences,
    { ...OUTPUT, glossaryId: "g", glossaryIds: ["a", "b"], outputDeviceId: " d " },
  ],
  ["telemetry-pref", {}, loadTelemetryPreference, true],
  [
    "transcript-prefs",
    { fontSizePx: 16, lastPosition: { x: 1 }, lastSize: { width: 2, height: 3 } },
    loadTranscriptPreferences,
    { ...NO_PLACE, fontSizePx: 16, opacity: 0.78, lastSize: { width: 2, height: 3 } },
  ],
  [
    "onboarding",
    { completedAt: 5, version: 1, meetingApp: "skype" },
    loadOnboardingState,
    { completedAt: 5, version: 1, meetingApp: null },
  ],
])("%s holding %j loads what can be trusted", (name, stored, load, expected) => {
  jsonFile.write(name, stored);
  expect(load()).toEqual(expected);
});

test("a save that fails leaves the value in memory and in the file", () => {
  saveAudioMixPreferences({ translationBalance: 0.5 });
  const unblock = blockWrites("audio-mix-prefs");
  expect(saveAudioMixPreferences({ translationBalance: 0.7 })).toMatchObject({ ok: false });
  unblock();
  expect([getAudioMixPreferences(), jsonFile.read("audio-mix-prefs")]).toEqual([
    { translationBalance: 0.5 },
    { translationBalance: 0.5 },
  ]);
});

test("an opt-out of telemetry holds for the run even when it can't be written", () => {
  saveTelemetryPreference(false);
  const unblock = blockWrites("telemetry-pref");
  saveTelemetryPreference(true);
  saveTelemetryPreference(false);
  unblock();
  expect([isTelemetryOptedOut(), jsonFile.read("telemetry-pref")]).toEqual([true, { optOut: false }]);
});

test("reading along without translation doesn't forget the target language", () => {
  saveLanguagePreference("de");
  expect(saveLanguagePreference("ORIGINAL")).toEqual({ ok: true });
  expect(getLanguagePreference()).toBe("de");
});

test("each account keeps its own voice style", () => {
  const anna = { speakerMatch: false, fallbackDiduv: "female", chosenAt: 3 };
  jsonFile.write("diduv-style-pref", { "anna.b": anna, broken: { speakerMatch: 1 } });
  loadDiduvStylePreferences();
  saveDiduvStylePreference("local", { speakerMatch: false, fallbackDiduv: "male" });
  expect(JSON.parse(readFileSync(join(app.getPath("userData"), "diduv-style-pref.json"), "utf8"))).toEqual({
    "anna.b": anna,
    local: { speakerMatch: false, fallbackDiduv: "male", chosenAt: expect.any(Number) },
  });
  expect(getDiduvStylePreference("constructor")).toEqual({ speakerMatch: true, fallbackDiduv: "male", chosenAt: null });
});

test("onboarding is due again after a new version of it", () => {
  jsonFile.write("onboarding", { completedAt: 5, version: 1 });
  loadOnboardingState();
  const before = shouldShowOnboarding();
  markOnboardingComplete();
  expect([before, shouldShowOnboarding()]).toEqual([true, false]);
});
