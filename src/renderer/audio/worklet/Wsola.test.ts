/*
 * Runs one-second signals through the stretcher in one go and compares whole outputs. The first
 * test demands equality sample by sample between the default search and a search from the test
 * helpers, so a single frame placed elsewhere fails it. The second measures a stretched tone
 * against a computed sine.
 */
import { expect, test } from "vitest";
import { plainSearch, speechLike } from "../testing/stretching";
import { stretcherSizes, Wsola } from "./Wsola";

function stretch(stretcher: Wsola, input: Float32Array, speed: number): Float32Array {
  stretcher.speed = speed;
  stretcher.feed(input);
  // Ends at the first hop that finds too little input, so the signal's tail never reaches the
  // output.
  while (stretcher.hop());
  const output = new Float32Array(stretcher.outAvailable());
  stretcher.read(output);
  return output;
}

/**
 * Repeating and constant signals give many places equal or nearly equal sums, where the earliest
 * of the greatest must win.
 */
const SIGNALS: Record<string, (i: number, sampleRate: number) => number> = {
  "speech-like sound": speechLike,
  "a tone of whole periods": (i) => Math.sin((2 * Math.PI * i) / 48),
  "the same value for ever": () => 1 / 32768,
  "two clicks": (i) => (i % 5000 === 0 ? 1 : 0),
  silence: () => 0,
};

test.each([8000, 24000, 44100, 48000])(
  "at %i Hz frames are placed exactly where plain sums place them",
  (sampleRate) => {
    for (const [name, signal] of Object.entries(SIGNALS)) {
      const input = Float32Array.from({ length: sampleRate }, (_, i) => signal(i, sampleRate));
      for (const speed of [1, 1.17]) {
        const output = stretch(new Wsola(sampleRate), input, speed);
        const plain = stretch(new Wsola(sampleRate, plainSearch(sampleRate)), input, speed);
        expect(
          output.every((value, i) => value === plain[i]),
          `${name} at speed ${speed}`,
        ).toBe(true);
        // One decimal allows a difference of 0.05, which leaves room for the unplayed tail.
        expect(output.length / input.length).toBeCloseTo(1 / speed, 1);
      }
    }
  },
);

test("a tone goes on without a step at its own pitch and level", () => {
  const input = Float32Array.from({ length: 48000 }, (_, i) => Math.sin((2 * Math.PI * i) / 100));
  const output = stretch(new Wsola(48000), input, 1.3);
  // The first hop only fades in, with no earlier frame to fill it up.
  const settled = output.subarray(stretcherSizes(48000).hop);
  const phase = Math.asin(settled[0]!) * (settled[1]! > settled[0]! ? 1 : -1);
  expect(settled.length).toBeGreaterThan(30_000);
  for (const [i, value] of settled.entries()) expect(value).toBeCloseTo(Math.sin(phase + (2 * Math.PI * i) / 100), 1);
});
