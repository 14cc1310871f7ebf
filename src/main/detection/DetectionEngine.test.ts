import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { Computer } from "../../../dev/desktop/computer";
import type { RunningApplication } from "../../../dev/desktop/state";
import { isRunning } from "../../../dev/shell/running";
import { pretendComputer } from "../../../dev/testing/computer";
import { hearsChanges } from "../../../dev/testing/hearsChanges";
import { until } from "../../../dev/testing/until";
import { loadSilencedMicApps } from "../prefs/silencedMicApps";
import { jsonFile } from "../store";
import { DetectionEngine } from "./DetectionEngine";
import { getActiveMicBundleIds } from "./micMonitor";

const ZOOM = "us.zoom.xos";
const TEAMS = "com.microsoft.teams2";
const CHROME = "com.google.Chrome";
const MEET = "https://meet.google.com/abc-defg-hij";
const OTHER = "https://meet.google.com/zzz-zzzz-zzz";

let computer: Computer;
let engine: DetectionEngine;
let conditions: { isAllowed: boolean; isConnected: boolean; isPending: boolean };
/** What the user has been offered, by link where there is one, and "ended" for each offer that was taken back. */
let offers: string[];

beforeEach(async () => {
  computer = await pretendComputer("darwin");
  computer.change({ permissions: { ...computer.state.permissions, accessibility: true } });
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "performance"] });
  conditions = { isAllowed: true, isConnected: false, isPending: false };
  offers = [];
  engine = new DetectionEngine({
    isPromptAllowed: () => conditions.isAllowed,
    isAppConnected: () => conditions.isConnected,
    isMeetingPromptPending: () => conditions.isPending,
    onMeetingDetected: ({ appDisplayName, meetingUrl }) => offers.push(meetingUrl ?? appDisplayName) > 0,
    onMeetingEnded: () => offers.push("ended"),
  });
  engine.start();
  await hearsChanges(computer);
});

afterEach(() => {
  engine.stop();
  vi.useRealTimers();
});

/** Begins a call in an application, or changes or ends it. */
async function call(application: string, doing: RunningApplication | null = {}): Promise<void> {
  computer.run(application, doing && { microphone: true, ...doing });
  await until(() => getActiveMicBundleIds().has(application) === (doing !== null));
}

const searches = () => computer.runs().filter(({ args }) => args[0] === "ax-tab-addresses");

test("a second application's call is offered a minute after the first one's, its next call at once", async () => {
  await call(ZOOM);
  await call(TEAMS);
  vi.advanceTimersByTime(50_000);
  expect(offers).toEqual(["Zoom"]);
  vi.advanceTimersByTime(11_000);
  expect(offers).toEqual(["Zoom", "Microsoft Teams"]);
  await call(TEAMS, null);
  await call(TEAMS);
  expect(offers).toEqual(["Zoom", "Microsoft Teams", "ended", "Microsoft Teams"]);
});

test("a browser's meeting is offered once its page is there, and then the next one beside it", async () => {
  await call(CHROME, { tabs: ["https://meet.google.com/"] });
  await until(() => searches().length === 1 && !isRunning(searches()[0]!.pid));
  await call(CHROME, { tabs: ["https://example.com/", MEET] });
  // Its answer may still be on its way: then the clock's own pace brings the next search.
  vi.advanceTimersByTime(4900);
  await until(() => offers.length > 0);
  await call(CHROME, null);
  await call(CHROME, { tabs: [MEET, OTHER] });
  await until(() => offers.length === 3);
  expect(offers).toEqual([MEET, "ended", OTHER]);
});

test("a meeting that is left before it was found is not offered", async () => {
  computer.change({ faults: { "ax-tab-addresses": { delayMs: 300 } } });
  await call(CHROME, { tabs: [MEET] });
  await until(() => searches().length === 1);
  await call(CHROME, null);
  await until(() => !isRunning(searches()[0]!.pid));
  expect(offers).toEqual([]);
});

test("a browser without a meeting is left alone after a minute", async () => {
  computer.change({ helper: "missing" });
  await call(CHROME, { tabs: [MEET] });
  await vi.advanceTimersByTimeAsync(61_000);
  computer.change({ helper: undefined });
  await vi.advanceTimersByTimeAsync(600_000);
  expect([searches(), vi.getTimerCount()]).toEqual([[], 0]);
});

test.each([
  ["notifications are off", () => Object.assign(conditions, { isAllowed: false })],
  ["a meeting is translated", () => Object.assign(conditions, { isConnected: true })],
  ["an offer waits for its answer", () => Object.assign(conditions, { isPending: true })],
  ["the application is silenced", () => jsonFile.write("silencedMicApps", { bundleIds: [7, ZOOM] })],
])("no call is offered while %s, nor later", async (_, apply) => {
  apply();
  loadSilencedMicApps();
  await call(ZOOM);
  Object.assign(conditions, { isAllowed: true, isConnected: false, isPending: false });
  vi.advanceTimersByTime(600_000);
  expect(offers).toEqual([]);
});
