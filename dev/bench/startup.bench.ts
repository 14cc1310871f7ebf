import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { setTimeout as wait } from "node:timers/promises";
import { Application, removeHome } from "../../tests/driver/application";
import type { Figure } from "./figure";

const RUNS = 5;
const REST_MS = 2000;
const MEBIBYTE = 1024;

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
    return { paint: painted - launched, memory: memoryOf(running.pid) };
  } finally {
    await running.end();
    await removeHome(running.home);
  }
}

/** Of a process and all it has started, in MiB; what several of them share counts once. */
function memoryOf(pid: number): number {
  const read = (id: string, file: string) => {
    try {
      return readFileSync(`/proc/${id}/${file}`, "utf8");
    } catch {
      return "";
    }
  };
  const parents = new Map<number, number>();
  for (const id of readdirSync("/proc").filter((name) => /^\d+$/.test(name))) {
    parents.set(Number(id), Number(read(id, "stat").split(") ").at(-1)!.split(" ")[1]));
  }
  const belongs = (id: number | undefined): boolean => id === pid || (!!id && belongs(parents.get(id)));
  return [...parents.keys()]
    .filter(belongs)
    .map((id) => Number(read(String(id), "smaps_rollup").match(/^Pss:\s+(\d+)/m)?.[1] ?? 0) / MEBIBYTE)
    .reduce((sum, size) => sum + size, 0);
}

function median(starts: Start[]): Start {
  const middle = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1]!;
  return { paint: middle(starts.map(({ paint }) => paint)), memory: middle(starts.map(({ memory }) => memory)) };
}
