/*
 * Runs changes through applySetting against the registry and its preference modules, with hooks
 * that note what they were told. They append to one shared list, so an expectation checks the
 * events and their order at once. Other hooks read and write a small object that tests alter in
 * between, to put the application in a meeting, in a packaged build or in another environment.
 */
import { mkdirSync, rmSync } from "node:fs";
import { join } from "node:path";
import { app } from "electron";
import { beforeEach, expect, test } from "vitest";
import type { Environment } from "../../common/environments";
import { initMainI18n } from "../i18n/mainText";
import { jsonFile } from "../store";
import { applySetting, broadcastAllSettings, initSettings, switchDiduvOffAfterFailure } from "./registry";

/** What the application hears of a change, in order. */
let heard: unknown[][];
/**
 * The hooks read these fields when the registry calls them, so a test can change them after
 * initSettings has run.
 */
const running = { connected: false, packaged: false, environment: "prod" as Environment, showOriginal: false };

beforeEach(async () => {
  await initMainI18n("en");
  heard = [];
  Object.assign(running, { connected: false, packaged: false, environment: "prod" });
  initSettings({
    send: (...event) => heard.push(event),
    onAppStateChanged: () => heard.push(["hub"]),
    refreshSupportedLanguages: () => heard.push(["languages"]),
    // A getter, because the registry reads isPackaged as a property: a plain value would stay at
    // the false it had when the hooks were handed over.
    get isPackaged() {
      return running.packaged;
    },
    isConnected: () => running.connected,
    refreshUiLocale: async () => void heard.push(["refresh"]),
    getUiLocale: () => "de",
    getEnvironment: () => running.environment,
    setEnvironment: (environment) => {
      running.environment = environment;
    },
    setCurrentLanguage: (language) => heard.push(["running language", language]),
    getShowOriginalTranscription: () => running.showOriginal,
    setShowOriginalTranscription: (show) => {
      running.showOriginal = show;
    },
    setDiduvStatus: () => {},
    sendTranscriptPrefs: ({ fontSizePx }) => heard.push(["overlay", fontSizePx]),
    syncFloatingSurfaces: () => heard.push(["floating windows"]),
    diduvStyleAccountKey: () => "anna",
  });
});

const echo = (key: string, value: unknown) => ["setting-changed", key, value];

// Echoes carry the value as stored: 1.4 comes back as 1 and " g1 " loses its spaces, while an
// output device id keeps them. A changed font size is told along with the opacity, since both go
// out together.
test.each([
  ["diduvEnabled", false, [echo("diduvEnabled", false), ["hub"]]],
  ["glossaryId", " g1 ", [echo("glossaryId", "g1")]],
  ["outputDeviceId", " d ", [echo("outputDeviceId", " d ")]],
  ["translationBalance", 1.4, [echo("translationBalance", 1)]],
  ["environment", "dev", [echo("environment", "dev"), ["hub"], ["languages"]]],
  ["uiLocalePreference", "de", [["refresh"]]],
  ["language", "ORIGINAL", [["running language", "ORIGINAL"], ["language-changed", "ORIGINAL"], ["hub"]]],
  ["showStatusPill", false, [echo("showStatusPill", false), ["floating windows"]]],
  [
    "transcriptFontSizePx",
    16,
    [["overlay", 16], echo("transcriptFontSizePx", 16), echo("transcriptOpacity", 0.78), ["hub"]],
  ],
  [
    "diduvStylePreference",
    { speakerMatch: false, fallbackDiduv: "female", chosenAt: 1 },
    [
      echo("diduvStylePreference", { speakerMatch: false, fallbackDiduv: "female", chosenAt: expect.any(Number) }),
      ["hub"],
    ],
  ],
])("%s is saved, applied and told in one turn", async (key, value, expected) => {
  const done = applySetting(key, value);
  // Checked before the await, so an event sent in a later turn would fail the test.
  expect(heard).toEqual(expected);
  await done;
});

// The first two fail Object.hasOwn, though the settings object inherits both. "pt-br" is text and
// so passes accepts; what stops it is that saving it doesn't succeed.
test.each([
  ["toString", true],
  ["__proto__", {}],
  ["environment", "LOCAL"],
  ["language", ""],
  ["diduvEnabled", "yes"],
  ["glossaryIds", ["a", 1]],
  ["translationBalance", Number.NaN],
  ["vcaCellOverride", "moon"],
  ["diduvStylePreference", { speakerMatch: true, fallbackDiduv: "male" }],
  ["uiLocalePreference", "pt-br"],
])("%s %j changes nothing and is not answered", async (key, value) => {
  await applySetting(key, value);
  expect(heard).toEqual([]);
});

test("environment and cell stay while a meeting runs, and the cell in packaged builds", () => {
  applySetting("vcaCellOverride", "hnd");
  expect(heard).toEqual([echo("vcaCellOverride", "hnd"), ["hub"]]);
  heard = [];
  running.connected = true;
  applySetting("environment", "test");
  // Null passes accepts in every environment, so here it is apply that refuses.
  applySetting("vcaCellOverride", null);
  Object.assign(running, { connected: false, packaged: true });
  applySetting("vcaCellOverride", null);
  Object.assign(running, { packaged: false, environment: "dev" });
  // Neither connected nor packaged any more: "hnd" now fails accepts, because the dev environment
  // has no host for it.
  applySetting("vcaCellOverride", "hnd");
  expect(heard).toEqual([]);
});

test("a value that is already held is not written again", () => {
  applySetting("translationBalance", 0.3);
  applySetting("translationBalance", 0.3);
  expect(heard).toEqual([echo("translationBalance", 0.3)]);
});

test("whoever unticks every glossary has none at the next start", () => {
  applySetting("glossaryId", "single");
  applySetting("glossaryIds", ["a"]);
  // An empty list also clears glossaryId; without that, "single" would still be in the file.
  applySetting("glossaryIds", []);
  expect(jsonFile.read("output-prefs")).toMatchObject({ glossaryId: "", glossaryIds: [] });
});

test("what can't be saved isn't changed, but an opt-out of telemetry always holds", () => {
  applySetting("telemetryOptOut", false);
  applySetting("diduvEnabled", true);
  heard = [];
  const blocked = ["output-prefs", "telemetry-pref"].map((name) => join(app.getPath("userData"), `${name}.json.tmp`));
  // A folder where the temporary copy belongs makes the write fail, since unlinkSync can't remove
  // it.
  for (const path of blocked) mkdirSync(path);
  applySetting("diduvEnabled", false);
  switchDiduvOffAfterFailure();
  // The save fails here too, but for true apply goes on, so the echo is sent while the file keeps
  // optOut false.
  applySetting("telemetryOptOut", true);
  for (const path of blocked) rmSync(path, { recursive: true });
  expect(heard).toEqual([echo("telemetryOptOut", true)]);
  expect([jsonFile.read("output-prefs"), jsonFile.read("telemetry-pref")]).toMatchObject([
    { diduvEnabled: true },
    { optOut: false },
  ]);
});

test("the page can be told every setting anew", () => {
  broadcastAllSettings();
  // The order is that of the keys in the settings object, with language left out.
  expect(heard.map(([, key]) => key)).toEqual([
    "diduvEnabled",
    "diduvStylePreference",
    "showOriginalTranscription",
    "environment",
    "vcaCellOverride",
    "uiLocalePreference",
    "meetingNotifications",
    "showStatusPill",
    "glossaryId",
    "glossaryIds",
    "spokenTermsId",
    "outputDeviceId",
    "translationBalance",
    "transcriptFontSizePx",
    "transcriptOpacity",
    "telemetryOptOut",
  ]);
});
