/*
 * Renders one voice block by block, as an audio thread would, and checks the samples that come out
 * and the reports made on the way. The clock moves only while `play` renders, so pauses and
 * lateness depend on no real time. Reports of all voices in a test land in one list, and a test
 * has to play long enough for one to come before it reads it.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { PREBUFFER_FRAMES, type WorkletStatsMessage } from "../workletMessages";
import { speedForDepth, VoicePlayback } from "./VoicePlayback";

const RATE = 48000;
const BLOCK = 128;
const CATCHUP = { startMs: 1000, fullMs: 2000, maxSpeed: 1.3 };

let now: number;
let reports: WorkletStatsMessage[];

beforeEach(() => {
  now = 1_000_000;
  reports = [];
});

function voice(options: { maxFrames?: number; catchup?: typeof CATCHUP | null } = {}) {
  const playback = new VoicePlayback({
    sampleRate: RATE,
    maxFrames: 0,
    catchup: null,
    report: (stats) => reports.push(stats),
    now: () => now,
    ...options,
  });
  return {
    playback,
    /** A chunk of one value, so that its samples can be told from others. */
    push: (frames: number, value = 1) => playback.push(new Float32Array(frames).fill(value)),
    /** Renders the next so many milliseconds, while the clock runs along. */
    play(ms: number): number[] {
      const samples: number[] = [];
      // Rounds up to whole blocks: 450 ms are 21,600 frames, which take 169 blocks of 128.
      for (let frames = 0; frames < (ms * RATE) / 1000; frames += BLOCK) {
        const block = new Float32Array(BLOCK);
        playback.render(block);
        samples.push(...block);
        now += (BLOCK / RATE) * 1000;
      }
      return samples;
    },
  };
}

test("a voice waits for a full reserve, plays it to the end, and waits again", () => {
  const { push, play } = voice();
  play(600);
  push(PREBUFFER_FRAMES - 1);
  expect(play(450).some(Boolean)).toBe(false);
  expect(reports.at(-1)).toMatchObject({ queueFrames: PREBUFFER_FRAMES - 1, speed: 1, lateMs: null });
  push(1);
  expect(play(200).filter(Boolean)).toHaveLength(PREBUFFER_FRAMES);
  play(400);
  push(100);
  expect(play(450).some(Boolean)).toBe(false);
  expect(reports.at(-1)).toMatchObject({ queueFrames: 100, underruns: 0 });
});

test("a last syllable is heard when nothing follows it", () => {
  const { push, play } = voice({ catchup: CATCHUP });
  push(24_000);
  play(1000);
  // Each chunk is too short to start the voice, and the wait for more begins anew with every push.
  // So 980 ms pass in silence, and both chunks sound soon after the second has waited its own half
  // second.
  for (const value of [2, 3]) {
    push(2000, value);
    expect(play(490).some(Boolean)).toBe(false);
  }
  expect(play(100)).toContain(3);
});

// 6100 frames are 100 too many, so the first chunk keeps 2900 of its 3000. Both pushes come before
// the clock moves, hence the time of the drop.
test("a full queue drops its oldest samples, also from within a chunk", () => {
  const { push, play } = voice({ maxFrames: 6000 });
  push(3000, 1);
  push(3100, 2);
  const played = play(1000);
  expect([played.filter((v) => v === 1).length, played.filter((v) => v === 2).length]).toEqual([2900, 3100]);
  expect(reports.at(-1)).toMatchObject({ droppedFrames: 100, lastDropAtMs: 1_000_000 });
});

// 300 chunks are well past the 64 after which the queue moves its list together, so the order has
// to survive that. Values start at 1 because 0 is silence and is filtered out.
test("the queue keeps its order over hundreds of chunks", () => {
  const { push, play } = voice();
  for (let i = 1; i <= 300; i++) push(100, i);
  const played = play(1000).filter(Boolean);
  expect(played).toEqual(Array.from({ length: 30_000 }, (_, i) => 1 + Math.floor(i / 100)));
});

describe("with plans", () => {
  /** A chunk of 500 ms that the backend timed, or did not. */
  function say({ playback, push }: ReturnType<typeof voice>, endMs?: number, more = {}): void {
    // The push comes first: a plan covers frames that are already queued.
    push(24_000);
    playback.plan({ type: "plan", endMs, maxSpeed: 1.3, frames: 24_000, atMs: now, ...more });
  }

  test("late speech is played faster, but no faster than every plan allows", () => {
    const late = voice({ catchup: CATCHUP });
    const bound = voice({ catchup: CATCHUP });
    for (const speaker of [late, bound]) {
      say(speaker, 500);
      say(speaker, 600, { continuation: true });
      // Ten chunks hold 5000 ms of speech, but the last is timed to end at 700 ms, so the voice is
      // some 4300 ms behind. Even at 1.3 times the speed it is still over 3000 ms late when the
      // report comes.
      for (let i = 0; i < 8; i++) say(speaker, 700, { continuation: true });
    }
    // This one plan, without frames or timing, is enough to hold the whole voice at normal speed.
    bound.playback.plan({ type: "plan", maxSpeed: 1 });
    late.play(1200);
    // Empties the list, so that the next report in it is from the other voice.
    const [report] = reports.splice(0);
    expect(report?.speed).toBeGreaterThan(1.25);
    expect(report?.lateMs).toBeGreaterThan(3000);
    bound.play(1200);
    expect(reports[0]).toMatchObject({ speed: 1, maxSpeed: 1 });
  });

  test.each([
    { pauseMs: 1600, gaps: 1 },
    { pauseMs: 900, gaps: 0 },
  ])("a continuation after a pause of $pauseMs ms makes $gaps gaps", ({ pauseMs, gaps }) => {
    // The third chunk is timed to follow the second directly, so it is late by about the length of
    // the pause. 1600 ms is over the 1000 ms at which catching up starts and makes a gap; 900 ms
    // is not, though the queue ran dry both times.
    const speaker = voice({ catchup: CATCHUP });
    say(speaker, 500);
    say(speaker, 1000, { continuation: true });
    speaker.play(1000 + pauseMs);
    say(speaker, 1500, { continuation: true });
    speaker.play(1000);
    expect(reports.at(-1)).toMatchObject({ gaps, underruns: 1 });
  });

  test("speech after a pause is not taken for late", () => {
    const speaker = voice({ catchup: CATCHUP });
    say(speaker, 500);
    speaker.play(5000);
    // Without `continuation` the timing starts afresh. Measured from the first chunk, this one
    // would be more than four seconds late.
    say(speaker, 600);
    say(speaker, 1100, { continuation: true });
    speaker.play(1000);
    expect(reports.at(-1)?.lateMs).toBeLessThan(200);
  });

  test("the report tells what each plan covers of the queue", () => {
    const speaker = voice({ catchup: CATCHUP });
    speaker.push(100_000);
    for (const tempoFactor of [1.2, 1.1, undefined])
      speaker.playback.plan({ type: "plan", maxSpeed: 1, frames: 30_000, tempoFactor });
    // A second at normal speed takes about 48,000 frames: the first segment's 30,000 and 18,000 of
    // the next, which leaves about 12,000. The comparison allows 5000 either way. The three plans
    // cover 90,000 frames, so 10,000 stay pending.
    speaker.play(1000);
    expect(reports[0]?.segments).toEqual([
      { frames: expect.closeTo(60_000 - RATE, -4), tempo: 1.1, pending: false },
      { frames: 30_000, tempo: null, pending: false },
      { frames: 10_000, tempo: null, pending: true },
    ]);
  });
});

// The speed rises in a straight line between 1000 and 2000 ms: 1500 is halfway, so 1 + 0.3 / 2 =
// 1.15. A limit lowers the result, but never below normal speed.
test.each([
  [999, undefined, 1],
  [1500, undefined, 1.15],
  [9000, undefined, 1.3],
  [9000, 1.1, 1.1],
  [9000, 0.9, 1],
])("a backlog of %i ms with a limit of %s is played at %d", (depthMs, limit, speed) => {
  expect(speedForDepth(depthMs, CATCHUP, limit)).toBeCloseTo(speed);
});
