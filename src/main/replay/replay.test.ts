import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, afterEach, beforeEach, expect, test, vi } from "vitest";
import { FixtureRunner } from "./FixtureRunner";
import { loadReplayFixture } from "./fixture";
import { prepareRecordingDirectory, VcaRecordingWriter } from "./VcaRecordingWriter";

const folder = mkdtempSync(join(tmpdir(), "replay-"));
afterAll(() => rmSync(folder, { recursive: true }));
beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

const text = (n: number) => ({ obtainSubtitleStreamDataResponse: { translation: { language: "de", n } } });

function fixture(content: unknown): string {
  const path = join(folder, "fixture.json");
  writeFileSync(path, typeof content === "string" ? content : JSON.stringify(content));
  return path;
}

test.each<[string, unknown, string]>([
  ["an object", {}, "Replay fixture must contain an array of events"],
  ["a list in the list", [[]], "Replay event 0 must be an object"],
  ["a time before the start", [{ timefromStart: -1, message: {} }], "Replay event 0 has an invalid timefromStart"],
  ["an endless time", '[{"timefromStart":1e999,"message":{}}]', "Replay event 0 has an invalid timefromStart"],
  [
    "a time that goes back",
    [
      { timefromStart: 5, message: {} },
      { timefromStart: 5, message: {} },
      { timefromStart: 4, message: {} },
    ],
    "Replay event 2 is not in timestamp order",
  ],
  ["a message that is none", [{ timefromStart: 0, message: null }], "Replay event 0 has an invalid message"],
])("a recording with %s is refused", (_, content, problem) => {
  expect(() => loadReplayFixture(fixture(content))).toThrow(problem);
});

test("a recording's file has to be one", () => {
  expect(() => loadReplayFixture("no/such.json")).toThrow("Replay fixture not found: no/such.json");
  expect(() => loadReplayFixture(folder)).toThrow(`Replay fixture is not a regular file: ${folder}`);
  expect(() => prepareRecordingDirectory(fixture([]))).toThrow("VCA recording path is not a directory: ");
});

test("a recording is played at its own pace, with pauses that don't count", () => {
  const sent: [number, unknown][] = [];
  const events = [9000, 9000, 9100, 10_000].map((timefromStart, n) => ({ timefromStart, message: { n } }));
  const began = performance.now();
  const runner = new FixtureRunner(events, ({ n }) => sent.push([performance.now() - began, n]));
  runner.run();
  vi.advanceTimersByTime(500);
  runner.setPaused(true);
  runner.setPaused(true);
  vi.advanceTimersByTime(60_000);
  runner.setPaused(false);
  vi.advanceTimersByTime(1000);
  expect(sent).toEqual([
    [0, 0],
    // The next turn of the timers.
    [1, 1],
    [100, 2],
    [61_000, 3],
  ]);
  runner.run();
  runner.stop();
  vi.runAllTimers();
  expect(sent).toHaveLength(4);
});

test("what a writer keeps of a meeting can be replayed", () => {
  const directory = prepareRecordingDirectory(join(folder, "new", "recordings"));
  const writer = new VcaRecordingWriter(directory);
  writer.start("1");
  writer.markConnected("1");
  writer.start("2");
  writer.recordFrame("1", { timefromStart: 0, message: text(0) });
  writer.recordFrame("2", { timefromStart: 20.5, message: { metaDataUpdateResponse: {}, ...text(1) } });
  writer.recordFrame("2", { timefromStart: 10, message: text(2) });
  writer.recordFrame("2", { timefromStart: Number.NaN, message: text(3) });
  writer.recordFrame("2", { timefromStart: 30, message: { metaDataUpdateResponse: {} } });
  writer.markConnected("2");
  writer.stop("1");
  writer.stopAll();
  writer.start("3");
  writer.recordFrame("3", { timefromStart: 0, message: text(4) });
  writer.stop("3");

  const files = readdirSync(directory);
  expect(files).toEqual([expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d-\d\d-\d\d-\d{3}Z-[\da-f-]{36}\.json$/)]);
  const file = join(directory, files[0] ?? "");
  const elements = [1, 2].map((n) => JSON.stringify({ timefromStart: 20.5, message: text(n) }));
  expect(readFileSync(file, "utf8")).toBe(`[\n${elements.join(",\n")}\n]\n`);
  expect(loadReplayFixture(file)).toEqual({
    name: files[0],
    events: elements.map((element) => JSON.parse(element)),
    ignoredActions: [],
    targetLanguage: "de",
  });
});

test("a recording of control messages alone loads as an empty meeting that names them", () => {
  const message = { metaDataUpdateResponse: {}, connectResponse: {} };
  const path = fixture([{ timefromStart: 0, message }]);
  expect(loadReplayFixture(path)).toEqual({
    name: "fixture.json",
    events: [],
    ignoredActions: ["connectResponse", "metaDataUpdateResponse"],
    targetLanguage: "ORIGINAL",
  });
});
