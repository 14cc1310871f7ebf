import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import tailwindcss from "@tailwindcss/vite";
import react from "@vitejs/plugin-react";
import { type Browser, chromium, type Page } from "playwright-core";
import { build, preview } from "vite";
import { designSystem } from "../build/designSystem";
import { findChromium } from "../shell/chromium";

export interface BuiltPage {
  browser: Browser;
  page: Page;
  close(): Promise<void>;
}

/** The page of a folder beside this file as a build for users makes it, in a browser. */
export async function openBuiltPage(name: string): Promise<BuiltPage> {
  const folder = mkdtempSync(join(tmpdir(), "diduv-bench-"));
  const root = join(import.meta.dirname, name);
  const options = { configFile: false, root, logLevel: "error" } as const;
  const output = { outDir: folder, emptyOutDir: true, target: "esnext" };
  // A server that another benchmark has started leaves its own value, and React would be built for developers.
  process.env.NODE_ENV = "production";
  await build({ ...options, plugins: [react(), designSystem(), tailwindcss()], build: output });
  const server = await preview({ ...options, build: output, preview: { port: 0, host: "127.0.0.1" } });
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage({ viewport: { width: 1140, height: 750 } });
  await page.goto(server.resolvedUrls!.local[0]!);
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

/** How many milliseconds each task of the page's main thread took while `act` ran. */
export async function taskTimes({ browser, page }: BuiltPage, act: () => Promise<void>): Promise<number[]> {
  await browser.startTracing(page, { categories: ["toplevel"] });
  await act();
  const { traceEvents } = JSON.parse((await browser.stopTracing()).toString()) as { traceEvents: TraceEvent[] };
  const threadOf = ({ pid, tid }: TraceEvent) => `${pid} ${tid}`;
  const mainThreads = new Set(traceEvents.filter(({ args }) => args.name === "CrRendererMain").map(threadOf));
  return traceEvents
    .filter((event) => event.ph === "X" && event.name.endsWith("RunTask") && mainThreads.has(threadOf(event)))
    .map(({ tdur }) => tdur / 1000);
}
