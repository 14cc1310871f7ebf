import { speechLike } from "../../../src/renderer/audio/testing/stretching";
import { registerFeedablePcmProcessor } from "../../../src/renderer/audio/worklet/feedablePcm";
import type { PageMessage, PlaybackProcessorOptions } from "../../../src/renderer/audio/workletMessages";
import type { Figure } from "../figure";
import { collectGarbage, heapBytes } from "./usage";

const RATE = 48000;
const BLOCK = 128;
const SECONDS = 60;
const BACKLOG_SECONDS = 3;

interface Processor {
  port: { onmessage(event: { data: PageMessage }): void };
  process(inputs: Float32Array[][], outputs: Float32Array[][]): boolean;
}

const ORIGINAL = { maxFrames: 10 * RATE, catchup: { startMs: 1000, fullMs: 4000, maxSpeed: 1.15 } };
const TRANSLATED = { maxFrames: 15 * RATE, catchup: { startMs: 1000, fullMs: 2000, maxSpeed: 1.3 } };

/** Processors as the audio thread would make them, six of each kind. */
function createProcessors(): Processor[] {
  const made: Processor[] = [];
  registerFeedablePcmProcessor({
    sampleRate: RATE,
    AudioWorkletProcessor: class {
      readonly port = { postMessage: () => {} } as unknown as MessagePort;
    },
    registerProcessor: (_name, Made) => {
      for (const options of [ORIGINAL, TRANSLATED] satisfies PlaybackProcessorOptions[])
        for (let i = 0; i < 6; i++) made.push(new Made({ processorOptions: options }) as Processor);
    },
  });
  return made;
}

/** What one block costs, all players together, when each of them is three seconds behind. */
export default async function measure(): Promise<Figure[]> {
  const processors = createProcessors();
  // Without its pauses: all of them talk all the time.
  const speech = Float32Array.from({ length: 40 * RATE }, (_, i) => speechLike(i, RATE)).filter(
    (sample) => sample !== 0,
  );
  const outputs = [[new Float32Array(BLOCK)]];
  let said = 0;
  const say = (seconds: number) => {
    for (const [i, { port }] of processors.entries()) {
      const start = (said + i * RATE) % (speech.length - seconds * RATE);
      port.onmessage({ data: { type: "push", data: speech.slice(start, start + seconds * RATE) } });
    }
    said += seconds * RATE;
  };
  const render = () => {
    for (const processor of processors) processor.process([], outputs);
  };

  say(BACKLOG_SECONDS);
  const times: number[] = [];
  for (let block = 0; block < (SECONDS * RATE) / BLOCK; block++) {
    // As much as the fastest of them play, so that all stay behind.
    if (block % 30 === 0) say((1.3 * 30 * BLOCK) / RATE);
    const began = performance.now();
    render();
    times.push(performance.now() - began);
  }
  times.sort((a, b) => a - b);
  const at = (part: number) => times[Math.floor(part * (times.length - 1))]!;

  return [
    { name: "12 players, one block: median", value: at(0.5), unit: "ms" },
    { name: "12 players, one block: p99", value: at(0.99), unit: "ms", budget: 1.3 },
    { name: "12 players, one block: worst", value: at(1), unit: "ms" },
    // A few numbers may be left over, but no array: one for a block of samples would be more than that.
    { name: "12 players, one block: allocated", value: await allocatedBy(render), unit: "bytes", budget: 512 },
  ];
}

/** Bytes for each call: the least of several rounds, because the compiler may still be at work in the others. */
async function allocatedBy(work: () => void): Promise<number> {
  const rounds: number[] = [];
  for (let round = 0; round < 10; round++) {
    await collectGarbage();
    const before = heapBytes();
    for (let i = 0; i < 100; i++) work();
    rounds.push((heapBytes() - before) / 100);
  }
  return Math.min(...rounds);
}
