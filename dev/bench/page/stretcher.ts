import { plainSearch, speechLike } from "../../../src/renderer/audio/testing/stretching";
import { Wsola } from "../../../src/renderer/audio/worklet/Wsola";
import type { Figure } from "../figure";

const RATE = 48000;
const ROUNDS = 8;

/** What the stretcher makes of the speech, and how long that takes. */
function stretch(stretcher: Wsola, speech: Float32Array): { ms: number; samples: Float32Array } {
  const samples = new Float32Array(speech.length);
  let length = 0;
  stretcher.speed = 1.15;
  const began = performance.now();
  for (let start = 0; start < speech.length; start += 960) {
    stretcher.feed(speech.subarray(start, start + 960));
    while (stretcher.hop());
    length += stretcher.read(samples.subarray(length));
  }
  return { ms: performance.now() - began, samples };
}

/** The stretcher beside one that searches place by place: the best of several rounds, taken in turns. */
export default async function measure(): Promise<Figure[]> {
  const speech = Float32Array.from({ length: 10 * RATE }, (_, i) => speechLike(i, RATE));
  let [fast, plain] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
  for (let round = 0; round < ROUNDS; round++) {
    const own = stretch(new Wsola(RATE), speech);
    const reference = stretch(new Wsola(RATE, plainSearch(RATE)), speech);
    if (own.samples.some((value, i) => value !== reference.samples[i]))
      throw new Error("the stretcher's samples differ");
    fast = Math.min(fast, own.ms);
    plain = Math.min(plain, reference.ms);
  }
  return [
    { name: "stretcher, one second of speech", value: fast / 10, unit: "ms" },
    { name: "stretcher beside plain search loops", value: fast / plain, unit: "×", budget: 0.25 },
  ];
}
