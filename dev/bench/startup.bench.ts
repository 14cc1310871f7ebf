import { join } from "node:path";
import { setTimeout as wait } from "node:timers/promises";
import { Application, removeHome } from "../../tests/driver/application";
import type { Figure } from "./figure";
import { processesOf, sumOf } from "./memory";

const RUNS = 5;
const REST_MS = 2000;

/** As text, for the page runs it. */
const FIRST_PAINT = `new Promise((resolve) =>
  new PerformanceObserver((list) => resolve(performance.timeOrigin + list.getEntries()[0].startTime))
    .observe({ type: "paint", buffered: true }))`;

/** How long the application takes to show something, and what it needs at rest, beside an empty page in the same shell. */
export default async function measure(): Promise<Figure[]> {
  const runs: Record<"own" | "empty", Start[]> = { own: [], empty: [] };
  // In turns, so that whatever else the machine does meets both alike.
  for (let i = 0; i < RUNS; i++) {
    runs.empty.push(await start(join(import.meta.dirname, "emptyApplication")));
    runs.own.push(await start());
  }
  const [own, empty] = [median(runs.own), median(runs.empty)];
  return [
    { name: "launch to the first paint", value: own.paint, unit: "ms", budget: 1.5 * empty.paint },
    { name: "  the same for an empty page", value: empty.paint, unit: "ms" },
    { name: "memory of all processes at rest", value: own.memory, unit: "MiB" },
    { name: "  the same for an empty page", value: empty.memory, unit: "MiB" },
  ];
}

interface Start {
  paint: number;
  memory: number;
}

async function start(application?: string): Promise<Start> {
  const launched = performance.timeOrigin + performance.now();
  const running = new Application({ application });
  try {
    const page = await running.page();
    const painted = await page.evaluate<number>(FIRST_PAINT);
    await wait(REST_MS);
    return { paint: painted - launched, memory: sumOf(processesOf(running.pid)) };
  } finally {
    await running.end();
    await removeHome(running.home);
  }
}

function median(starts: Start[]): Start {
  const middle = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1]!;
  return { paint: middle(starts.map(({ paint }) => paint)), memory: middle(starts.map(({ memory }) => memory)) };
}
