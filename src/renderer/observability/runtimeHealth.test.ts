import { expect, test, vi } from "vitest";
import type { RuntimeHealthSample } from "../../common/observability";
import * as page from "../desktop";
import { startRuntimeHealth } from "./runtimeHealth";

test("every ten seconds the page tells how well it does, without counting frames all the time", () => {
  vi.useFakeTimers();
  const samples: RuntimeHealthSample[] = [];
  const reportRuntimeHealth = (sample: RuntimeHealthSample) => void samples.push(sample);
  vi.spyOn(page, "desktop").mockReturnValue({ reportRuntimeHealth } as never);
  let frames = 0;
  vi.stubGlobal("requestAnimationFrame", (draw: () => void) => {
    frames++;
    return setTimeout(draw, 24);
  });
  vi.stubGlobal("cancelAnimationFrame", clearTimeout);

  startRuntimeHealth(() => "none");
  vi.advanceTimersByTime(5000);
  // The page stands still for a moment.
  vi.setSystemTime(Date.now() + 250);
  vi.advanceTimersByTime(15_000);
  const calm = { fps: 41, queueMs: -1, audioCtx: "none" };
  expect(samples).toEqual([
    { ...calm, lagMs: 250 },
    { ...calm, lagMs: 0 },
  ]);
  expect(frames).toBeLessThan(160);
  vi.useRealTimers();
});
