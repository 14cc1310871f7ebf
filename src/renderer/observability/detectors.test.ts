import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { eventBus } from "../page/eventBus";
import { startDetectors, stopDetectors } from "./detectors";
import * as reports from "./pageReports";

const captured = vi.spyOn(reports, "captureEvent");

beforeEach(() => {
  vi.useFakeTimers();
  captured.mockClear();
  startDetectors();
});
afterEach(() => {
  stopDetectors();
  vi.useRealTimers();
});

const close = (code: number, intentional = false) => eventBus.emit("v2e.ws.close", { code, intentional });

test("three losses of the connection within half a minute are unstable, and the count begins anew", () => {
  close(1006);
  close(1000);
  close(1001);
  close(1006, true);
  close(1006);
  expect(captured).not.toHaveBeenCalled();
  for (let losses = 0; losses < 3; losses++) close(1006);
  expect(captured.mock.calls).toEqual([["v2e.ws_unstable", { count: 3, windowMs: 30_000 }]]);
});

test("losses that lie further apart are none of one series", () => {
  close(1006);
  close(1006);
  vi.advanceTimersByTime(30_000);
  close(1006);
  expect(captured).not.toHaveBeenCalled();
});
