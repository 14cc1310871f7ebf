import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import tailwindcss from "@tailwindcss/vite";
import react from "@vitejs/plugin-react";
import { type Browser, chromium, type Page } from "playwright-core";
import { build, preview } from "vite";
import { designSystem } from "../build/designSystem";
import { findChromium } from "../shell/chromium";
import type { Figure } from "./figure";
import type { Bench } from "./messages/page";

declare const bench: Bench;

/** Ten a second, as while somebody speaks. */
const CHANGES = 40;
const CHANGE_MS = 100;

/** The page as a build for users makes it, in a browser. */
async function openPage(): Promise<{ browser: Browser; page: Page; close: () => Promise<void> }> {
  const folder = mkdtempSync(join(tmpdir(), "diduv-bench-"));
  const root = join(import.meta.dirname, "messages");
  const options = { configFile: false, root, logLevel: "error" } as const;
  const output = { outDir: folder, emptyOutDir: true, target: "esnext" };
  await build({ ...options, plugins: [react(), designSystem(), tailwindcss()], build: output });
  const server = await preview({ ...options, build: output, preview: { port: 0, host: "127.0.0.1" } });
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage({ viewport: { width: 1140, height: 750 } });
  await page.goto(server.resolvedUrls!.local[0]!);
  await page.waitForFunction("window.bench");
  const close = async () => {
    await browser.close();
    await server.close();
    rmSync(folder, { recursive: true });
  };
  return { browser, page, close };
}

interface TraceEvent {
  name: string;
  ph: string;
  pid: number;
  tid: number;
  /** Microseconds of the processor; a busy machine stretches the time on the clock. */
  tdur: number;
  args: { name?: string };
}

/** Lets the newest turn change for a while, and answers how many milliseconds each task of the page's main thread took. */
async function taskTimes(browser: Browser, page: Page, turn: number): Promise<number[]> {
  await browser.startTracing(page, { categories: ["toplevel"] });
  await page.evaluate(
    async ({ turn, changes, pause }) => {
      for (let change = 0; change < changes; change++) {
        bench.goOn(turn, `And then ${change} more words came`);
        await new Promise((resolve) => setTimeout(resolve, pause));
      }
    },
    { turn, changes: CHANGES, pause: CHANGE_MS },
  );
  const { traceEvents } = JSON.parse((await browser.stopTracing()).toString()) as { traceEvents: TraceEvent[] };
  const threadOf = ({ pid, tid }: TraceEvent) => `${pid} ${tid}`;
  const mainThreads = new Set(traceEvents.filter(({ args }) => args.name === "CrRendererMain").map(threadOf));
  return traceEvents
    .filter((event) => event.ph === "X" && event.name.endsWith("RunTask") && mainThreads.has(threadOf(event)))
    .map(({ tdur }) => tdur / 1000);
}

/** A busy machine holds up one or the other, which is not the page's doing. */
const mostOfThem = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length * 0.9)]!;

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

export default async function measure(): Promise<Figure[]> {
  const { browser, page, close } = await openPage();
  const holds = (turns: number) => page.evaluate((turns) => bench.holds(turns), turns);

  await page.evaluate(() => {
    for (let turn = 0; turn < 400; turn++) bench.say(turn);
  });
  await holds(400);
  const rows = await page.evaluate(() => bench.rowsDrawn(399));
  const tasks = await taskTimes(browser, page, 399);
  const frames = mostOfThem(await page.evaluate(() => bench.framesUntilShown(399)));

  /** Milliseconds of the main thread for each change below so many stored turns. */
  async function changeBelow(storedTurns: number): Promise<number> {
    await page.evaluate((turns) => bench.restore(turns), storedTurns);
    await holds(storedTurns + 1);
    return sum(await taskTimes(browser, page, 0)) / CHANGES;
  }
  const below500 = await changeBelow(500);
  const below5000 = await changeBelow(5000);

  const openings: number[] = [];
  for (let round = 0; round < 5; round++) {
    openings.push(await page.evaluate(() => bench.openPastMeeting(5000)));
    await holds(5000);
  }
  await close();
  return [
    { name: "rows drawn for a change among 400 turns", value: rows, unit: "", budget: 1 },
    { name: "the longest task while it changes ten times a second", value: Math.max(...tasks), unit: "ms", budget: 16 },
    { name: "a received text is on screen after", value: frames, unit: "frames", budget: 2 },
    { name: "a past meeting of 5,000 turns opens", value: openings.sort((a, b) => a - b)[2]!, unit: "ms", budget: 150 },
    { name: "a change below 5,000 stored turns beside 500", value: below5000 / below500, unit: "×", budget: 2 },
  ];
}
