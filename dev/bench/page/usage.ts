import type { ProcessUsage } from "../inChromium";

const { gc, measuredProcess } = globalThis as unknown as {
  gc(options: { type: "major"; execution: "async" }): Promise<void>;
  measuredProcess(): Promise<ProcessUsage>;
};

/** Frees all that can be freed. */
export async function collectGarbage(): Promise<void> {
  for (let round = 0; round < 3; round++) await gc({ type: "major", execution: "async" });
}

/** Bytes of JavaScript's own memory, freed or not. */
export const heapBytes = () => (performance as unknown as { memory: { usedJSHeapSize: number } }).memory.usedJSHeapSize;

/** What the page's whole process has used and still holds, WebAssembly included. */
export async function processUsage(): Promise<ProcessUsage> {
  await collectGarbage();
  return measuredProcess();
}
