import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { Logger } from "../../common/logging";
import { Heartbeat, type HeartbeatSnapshot } from "./heartbeat";

const HEALTH = { lagMs: 3, fps: 60, queueMs: 120, audioCtx: "running" };
const MEETING: HeartbeatSnapshot = {
  connected: true,
  language: "de",
  environment: "prod",
  diduvEnabled: true,
  teamsLoggedIn: false,
};

let info: ReturnType<typeof vi.fn<Logger["info"]>>;
let heartbeat: Heartbeat;

beforeEach(() => {
  vi.useFakeTimers();
  info = vi.fn();
  heartbeat = new Heartbeat({ log: { info } as unknown as Logger, mid: () => "3fa2c91b" });
  heartbeat.start();
});
afterEach(() => {
  heartbeat.stop();
  vi.useRealTimers();
});

const lastFields = () => info.mock.lastCall?.[2];

test("nothing is logged between meetings", () => {
  vi.advanceTimersByTime(30_000);
  heartbeat.setProvider(() => ({ ...MEETING, connected: false }));
  vi.advanceTimersByTime(30_000);
  expect(info).not.toHaveBeenCalled();
});

test.each([
  [24_000, { uiLagMs: 3, fps: 60, queueMs: 120, sharedCtxState: "running" }],
  [26_000, { uiSilentMs: 26_000 }],
])("a page heard of %i ms ago shows as %j", (age, fields) => {
  heartbeat.setProvider(() => MEETING);
  vi.advanceTimersByTime(30_000 - age);
  heartbeat.recordHealth(HEALTH);
  vi.advanceTimersByTime(age);
  const meeting = { language: "de", env: "prod", diduv: true, teams: false, mid: "3fa2c91b" };
  expect(lastFields()).toEqual({ mainLagMs: 0, ...fields, ...meeting });
});

test("a stall shows once", () => {
  heartbeat.setProvider(() => MEETING);
  vi.advanceTimersByTime(10_500);
  vi.setSystemTime(Date.now() + 5000);
  vi.advanceTimersByTime(19_500);
  expect(lastFields()).toMatchObject({ mainLagMs: 5000, uiSilentMs: -1 });
  vi.advanceTimersByTime(30_000);
  expect(lastFields()).toMatchObject({ mainLagMs: 0 });
});
