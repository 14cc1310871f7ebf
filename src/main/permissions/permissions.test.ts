import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { Computer } from "../../../dev/desktop/computer";
import { pretendComputer } from "../../../dev/testing/computer";
import { until } from "../../../dev/testing/until";

/** A run of the application, which remembers some answers. */
async function start() {
  vi.resetModules();
  const { getPermissionsSnapshot } = await import(".");
  return { getPermissionsSnapshot, ...(await import("./audioCapture")) };
}

const allow = (computer: Computer, audioCapture: "granted" | "denied" | "undetermined", fullDiskAccess = false) =>
  computer.change({ permissions: { accessibility: false, audioCapture, fullDiskAccess } });

beforeEach(() => vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "performance"] }));
afterEach(() => vi.useRealTimers());

test("pages that ask at once share one look, and later ones look again", async () => {
  const computer = await pretendComputer("darwin");
  const { getPermissionsSnapshot } = await start();
  const denied = { accessibility: "denied", screenRecording: "unknown", fullDiskAccess: "denied" };
  expect(await Promise.all([getPermissionsSnapshot(), getPermissionsSnapshot()])).toEqual([denied, denied]);
  expect(computer.runs()).toHaveLength(1);

  allow(computer, "denied", true);
  expect(await getPermissionsSnapshot()).toEqual({ ...denied, screenRecording: "denied" });
  vi.advanceTimersByTime(10_000);
  expect(await getPermissionsSnapshot()).toMatchObject({ fullDiskAccess: "granted" });
});

test("the user is asked, and a grant holds for the run", async () => {
  const computer = await pretendComputer("darwin");
  const { requestAudioCapture, screenRecordingStatus } = await start();
  const answer = requestAudioCapture();
  await until(() => computer.runs().length === 1);
  allow(computer, "granted");
  expect(await answer).toBe("granted");
  allow(computer, "denied");
  expect(await screenRecordingStatus()).toBe("granted");
  expect(computer.runs()).toHaveLength(1);
});

test.for([
  ["is missing", { helper: "missing" }, "restricted", "denied"],
  ["can't start", { helper: "broken" }, "granted", "granted"],
  ["prints something else", { faults: { "check-audio-permission": { output: "dyld: missing" } } }, "denied", "denied"],
  ["ends without a word", { faults: { "check-audio-permission": { exitCode: 1 } } }, "not-determined", "unknown"],
  ["hangs", { faults: { "check-audio-permission": { hangs: true } } }, "granted", "granted"],
] as const)("the system's own word counts when the helper %s", async ([, state, screen, expected]) => {
  const computer = await pretendComputer("darwin");
  computer.change(state);
  const { screenRecordingStatus } = await start();
  const { systemPreferences } = await import("electron");
  Object.assign(systemPreferences, { screen });
  const status = screenRecordingStatus();
  if (!("helper" in state)) await until(() => computer.runs().length === 1);
  if ("faults" in state && "hangs" in state.faults["check-audio-permission"]) vi.advanceTimersByTime(3000);
  expect(await status).toBe(expected);
});

test("Windows knows none of these permissions", async () => {
  const computer = await pretendComputer("win32");
  const { getPermissionsSnapshot, requestAudioCapture } = await start();
  const unsupported = "unsupported";
  expect([await requestAudioCapture(), await getPermissionsSnapshot()]).toEqual([
    unsupported,
    { accessibility: unsupported, screenRecording: unsupported, fullDiskAccess: unsupported },
  ]);
  expect(computer.runs()).toEqual([]);
});
