import { expect, test } from "vitest";
import { readDeveloperSwitches } from "./switches";

const read = (...args: string[]) => readDeveloperSwitches(false, ["electron", ".", ...args]);

test.each([
  [["--replay=talk.json"], { replay: "talk.json", recordDir: null }],
  [["--replay", "talk.json"], { replay: "talk.json", recordDir: null }],
  [["--record-dir=a=b"], { replay: null, recordDir: "a=b" }],
  [["--replayed=talk.json"], { replay: null, recordDir: null }],
  // A web page chooses what a link says.
  [["orvel-voice://join/x", "--replay=evil.json"], { replay: null, recordDir: null }],
])("%j asks for %j", (args, expected) => {
  expect(read(...args)).toEqual(expected);
});

test.each([
  [["--replay"], "--replay requires a path"],
  [["--replay=", "--record-dir=x"], "--replay requires a path"],
  [["--replay", "--record-dir=x"], "--replay requires a path"],
  [["--record-dir"], "--record-dir requires a path"],
  [["--replay=x", "--record-dir=y"], "--record-dir cannot be combined with --replay"],
])("%j is refused", (args, message) => {
  expect(() => read(...args)).toThrow(message);
});

test("packaged builds have no developer switches", () => {
  const message = "--record-dir is only available in development builds";
  expect(() => readDeveloperSwitches(true, ["app", "--record-dir=x"])).toThrow(message);
});
