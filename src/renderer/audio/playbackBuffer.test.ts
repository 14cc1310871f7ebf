/*
 * Checks the buffer figures of translated voices, from the tracker's reading to the state drawn
 * from it, and how often latency samples come out. The tests put streams into a map that the
 * tracker reads through a callback; their players are silent and give the figures they were made
 * with. Time stands at NOW on a fake clock until a test moves it. `readPlaybackBuffer` is given no
 * tracker: it finds the one that was made before, and gives null once that one is disposed.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { LatencySampler } from "./LatencySampler";
import { PlaybackBufferTracker, readPlaybackBuffer } from "./PlaybackBufferTracker";
import { playbackState, worstPlaybackState } from "./playbackState";
import type { SpeakerStream } from "./speakerStream";
import { speaker } from "./testing/silentPlayer";

const NOW = 1_000_000;
let streams: Map<string, SpeakerStream>;
let tracker: PlaybackBufferTracker;
let heldMs: number;

beforeEach(() => {
  vi.useFakeTimers({ now: NOW });
  streams = new Map();
  heldMs = 0;
  tracker = new PlaybackBufferTracker({ streams: () => streams, heldMs: () => heldMs });
});

afterEach(() => {
  tracker.dispose();
  vi.useRealTimers();
});

function join(...args: Parameters<typeof speaker>) {
  const { stream, voice } = speaker(...args);
  streams.set(stream.streamId, stream);
  return voice;
}

// The voice plays on after its report, so less is cut than was reported. The figures allow for the
// greatest catch-up speed of 1.3: 3000 - 500 * 1.3 = 2350, and 500 - 1000 * 1.3 falls below zero
// and counts as 0. A cut is never more than the 15,000 ms that a translated queue holds.
test.each([
  { queueMs: 3000, ageMs: 0, cutMs: 3000 },
  { queueMs: 3000, ageMs: 500, cutMs: 2350 },
  { queueMs: 20_000, ageMs: 0, cutMs: 15_000 },
  { queueMs: 500, ageMs: 1000, cutMs: 0 },
])("$queueMs ms reported $ageMs ms ago are $cutMs ms when the voice is cut", ({ queueMs, ageMs, cutMs }) => {
  const voice = join("first", "p-ada", { queueMs, stats: { atMs: NOW - ageMs } });
  tracker.diduvCut(voice);
  expect(readPlaybackBuffer()?.voices[0]).toMatchObject({ cutMs, lastCutMs: cutMs, speaker: "p-ada" });
});

test("what was cut from a stream belongs to its speaker once the speaker is known", () => {
  const { stream } = join("first", "", { stats: { atMs: NOW } });
  tracker.addCut(stream, 1200);
  vi.advanceTimersByTime(10);
  tracker.addCut(join("second", "p-ada", { stats: { atMs: NOW } }).stream, 800);
  // The tracker hears of the id while the stream still has its empty one. The 1200 ms join the 800
  // ms, but the last cut stays the one of 800 ms, which is 10 ms newer.
  tracker.participantIdLearned(stream, "p-ada");
  stream.internalParticipantId = "p-ada";
  stream.diduvRetired = true;
  expect(readPlaybackBuffer()?.voices).toMatchObject([
    { cutMs: 0, lastCutAtMs: null, retiring: true },
    { cutMs: 2000, lastCutMs: 800, lastCutAtMs: NOW + 10, retiring: false },
  ]);
});

test("a voice shows once it has reported or holds audio", () => {
  join("first", "p-ada");
  expect(readPlaybackBuffer()?.voices).toEqual([]);
  heldMs = 600;
  const [voice] = readPlaybackBuffer()!.voices;
  expect(voice).toMatchObject({ queueMs: 0, speed: 0, staleMs: null, heldMs: 600 });
  expect(playbackState(voice!, NOW)).toBe("holding");
  tracker.dispose();
  expect(readPlaybackBuffer()).toBeNull();
});

// The rows sit right beside the limits, which are strict for time and speed: 4999 ms ago is
// recent, 5000 is not. 12,000 ms is 0.8 of the 15,000 ms cap and already counts as almost full.
// Rows with two figures show which state wins.
test.each([
  [{ staleMs: 2500, lastDropAtMs: NOW }, "stale"],
  [{ lastDropAtMs: NOW - 4999, lastGapAtMs: NOW }, "dropping"],
  [{ lastCutAtMs: NOW - 4999 }, "dropping"],
  [{ lastDropAtMs: NOW - 5000, lastGapAtMs: NOW - 1999 }, "gaps"],
  [{ heldMs: 1, queueMs: 12_000 }, "holding"],
  [{ queueMs: 0 }, "idle"],
  [{ queueMs: 12_000 }, "almostFull"],
  [{ speed: 1.006 }, "catchingUp"],
  [{ speed: 1.004 }, "normal"],
])("a voice with %j is %s", (figures, state) => {
  expect(playbackState(reading(figures), NOW)).toBe(state);
});

test("the worst voice speaks for all", () => {
  const stale = reading({ staleMs: 2500 });
  expect(worstPlaybackState([], NOW)).toBe("idle");
  expect(worstPlaybackState([reading({}), stale], NOW)).toBe("normal");
});

/**
 * Without figures of its own the voice is "normal": 500 frames are 500 ms at the silent player's
 * 1000 Hz.
 */
function reading(figures: object) {
  join("first", "p-ada", { stats: { atMs: NOW, queueFrames: 500, speed: 1, segments: [] } });
  return { ...readPlaybackBuffer()!.voices[0]!, ...figures };
}

test("latency is sampled every five seconds, sooner when a sample knows more", () => {
  const samples: unknown[] = [];
  const sampler = new LatencySampler((sample) => samples.push(sample));
  const receivedOnly = { wsReceiveTimeMs: NOW - 120.4 };
  const captured = { ...receivedOnly, captureTimestampMs: NOW - 900 };
  // Only the first and third frames give samples: the second tells nothing new, the third adds the
  // capture time. The original speech has its own interval.
  for (const frame of [receivedOnly, receivedOnly, captured, captured])
    sampler.emitLatencySampleIfDue("translated", frame);
  sampler.emitLatencySampleIfDue("original", receivedOnly);
  vi.advanceTimersByTime(4999);
  sampler.emitLatencySampleIfDue("translated", captured);
  expect(samples).toEqual([
    { kind: "translated", receiveToPlayMs: 120 },
    { kind: "translated", receiveToPlayMs: 120, captureToPlayMs: 900 },
    { kind: "original", receiveToPlayMs: 120 },
  ]);
  vi.advanceTimersByTime(1);
  sampler.emitLatencySampleIfDue("translated", receivedOnly);
  expect(samples).toHaveLength(4);
});
