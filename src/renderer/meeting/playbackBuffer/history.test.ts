import { expect, test } from "vitest";
import type { VoiceBufferReading } from "../../audio/playbackState";
import { appendSamples, type BufferHistory, nearestSample } from "./history";
import { voice } from "./testing/voice";

const NOW = 1_000_000;

/** One reading a second, the last one now. Null is a reading without the voice. */
function history(...readings: (Partial<VoiceBufferReading> | null)[]) {
  const at = (index: number) => NOW - (readings.length - 1 - index) * 1000;
  const whole = readings.reduce<BufferHistory>(
    (before, changes, index) => appendSamples(before, changes ? [voice(changes)] : [], at(index)),
    new Map(),
  );
  return whole.get("ada") ?? [];
}

test.each<[string, Partial<VoiceBufferReading>[], object]>([
  ["grows", [{ droppedMs: 1000 }, { droppedMs: 4000 }], { droppedDeltaMs: 3000 }],
  ["was reset", [{ droppedMs: 4000 }, { droppedMs: 500 }], { droppedDeltaMs: 500 }],
  ["was cut for this voice", [{ cutMs: 3200, lastCutMs: 3200, lastCutAtMs: NOW - 1500 }], { cutDeltaMs: 3200 }],
  ["was cut long before", [{ cutMs: 3200, lastCutMs: 3200, lastCutAtMs: NOW - 2500 }], { cutDeltaMs: 0 }],
  ["began with gaps", [{ gaps: 2 }], { gapped: false }],
  ["had a gap while nothing was known", [{ gaps: 0 }, { staleMs: 2500 }, { gaps: 1 }], { gapped: true }],
])("a counter that %s", (_what, readings, expected) => {
  expect(history(...readings).at(-1)).toMatchObject(expected);
});

test("a voice leaves the chart a minute after its last fresh sample", () => {
  const gone = Array.from({ length: 60 }, () => null);
  expect(history({}, ...gone)).toHaveLength(61);
  expect(history({}, ...gone, null)).toEqual([]);
});

test.each([
  ["near a sample", 300, 0],
  ["between two, nearer to the older one", 700, 1000],
  ["beyond the oldest", 6600, null],
  ["in a hole, half a second from a sample", 2500, 2000],
  ["in the middle of a hole", 3000, null],
])("a pointer %s", (_where, ageMs, expected) => {
  const samples = history({}, {}, { staleMs: 3000 }, { staleMs: 3000 }, {}, {}, {});
  const found = nearestSample(samples, NOW, ageMs);
  expect(found && NOW - found.atMs).toBe(expected);
});
