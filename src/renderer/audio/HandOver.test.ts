/*
 * Checks when a waiting voice is released and whether the older one was cut or played out. Fake
 * timers drive the drain poll of 250 ms, and the tests set the queue depth of silent players by
 * hand. Cutting and playing are mocks, so their calls show the outcome and its order.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { HandOver } from "./HandOver";
import type { SpeakerStream } from "./speakerStream";
import { speaker } from "./testing/silentPlayer";

const cut = vi.fn();
const play = vi.fn();
let streams: Map<string, SpeakerStream>;
let handOver: HandOver;

beforeEach(() => {
  vi.clearAllMocks();
  vi.useFakeTimers();
  streams = new Map();
  handOver = new HandOver(streams, { diduvCut: cut }, play);
});

afterEach(() => {
  vi.useRealTimers();
});

function join(...args: Parameters<typeof speaker>) {
  const { stream, voice } = speaker(...args);
  streams.set(stream.streamId, stream);
  return voice;
}

test.each([
  { what: "stands still in a running context", state: "running", waitMs: 3000 },
  { what: "has lost its context", state: "closed", waitMs: 250 },
  { what: "is only paused", state: "suspended", waitMs: Number.POSITIVE_INFINITY },
] as const)("an older voice that $what is cut after $waitMs ms", ({ state, waitMs }) => {
  // The depth stays at 4000, so in a running context every poll adds 250 ms of stall and the
  // twelfth reaches 3000.
  const older = join("first", "p-ada", { queueMs: 4000, state });
  handOver.drainSupersededVoices(join("second", "p-ada"));
  // A paused context never counts as stalled, so the endless wait is checked for one minute
  // instead.
  const limit = Math.min(waitMs, 60_000);
  vi.advanceTimersByTime(limit - 1);
  expect(older.player.isClosed).toBe(false);
  vi.advanceTimersByTime(1);
  expect([older.player.isClosed, cut.mock.calls.length, play.mock.calls.length]).toEqual(
    waitMs === limit ? [true, 1, 1] : [false, 0, 0],
  );
});

test("an older voice may take its time while its queue gets shorter", () => {
  const figures = { queueMs: 14_000 };
  join("first", "p-ada", figures);
  handOver.drainSupersededVoices(join("second", "p-ada"));
  // Its processor reports once a second.
  for (let second = 0; second < 14; second++) {
    // Each drop in depth resets the stall count, which therefore stays far below 3000 although the
    // whole wait lasts 14 seconds.
    vi.advanceTimersByTime(1000);
    figures.queueMs -= 1000;
    expect(play).not.toHaveBeenCalled();
  }
  vi.advanceTimersByTime(250);
  expect(cut).not.toHaveBeenCalled();
  expect(play).toHaveBeenCalledOnce();
});

test("a third voice waits for the first and for the second, which waits itself", () => {
  const figures = { queueMs: 1000 };
  join("first", "p-ada", figures);
  const second = join("second", "p-ada");
  handOver.drainSupersededVoices(second);
  const third = join("third", "p-ada");
  handOver.drainSupersededVoices(third);
  vi.advanceTimersByTime(2000);
  expect(play).not.toHaveBeenCalled();
  // Two polls fit into the next 500 ms. The first voice ends, which releases the second, and only
  // then can the second count as drained for the third.
  figures.queueMs = 0;
  vi.advanceTimersByTime(500);
  expect(play.mock.calls.map(([voice]) => voice)).toEqual([second, third]);
});

test("speakers that nobody has named don't wait for each other", () => {
  join("first", "", { queueMs: 4000 });
  const voice = join("second", "");
  handOver.drainSupersededVoices(voice);
  expect(handOver.isWaiting(voice)).toBe(false);
});
