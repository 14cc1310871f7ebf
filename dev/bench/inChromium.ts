import { execFileSync } from "node:child_process";
import { resolve } from "node:path";
import { type Browser, chromium } from "playwright-core";
import { createServer } from "vite";
import { findChromium } from "../shell/chromium";
import type { Figure } from "./figure";

export interface ProcessUsage {
  cpuMs: number;
  megabytes: number;
}

/** Only isolated pages get a clock that is fine enough. */
const ISOLATED = { "Cross-Origin-Opener-Policy": "same-origin", "Cross-Origin-Embedder-Policy": "require-corp" };

const FLAGS = ["--autoplay-policy=no-user-gesture-required", "--enable-precise-memory-info", "--js-flags=--expose-gc"];

/** Measures in the browser that the pages run in: the default export of a module in `page/` answers the figures. */
export async function measureInChromium(module: string): Promise<Figure[]> {
  const server = await createServer({
    root: resolve(import.meta.dirname, "../.."),
    configFile: false,
    logLevel: "error",
    // Nothing may reload the page while it measures.
    server: { port: 0, host: "127.0.0.1", hmr: false, watch: null, headers: ISOLATED },
    optimizeDeps: { noDiscovery: true, include: ["opus-decoder"] },
  });
  await server.listen();
  const browser = await chromium.launch({ executablePath: findChromium(), args: FLAGS });
  try {
    const page = await browser.newPage();
    await page.exposeFunction("measuredProcess", () => busiestPage(browser));
    await page.goto(`${server.resolvedUrls!.local[0]}dev/bench/page/index.html`);
    return await page.evaluate(async (path) => (await import(path)).default(), `/dev/bench/page/${module}.ts`);
  } finally {
    await browser.close();
    await server.close();
  }
}

/** The page that measures: the browser keeps an idle one in reserve. */
async function busiestPage(browser: Browser): Promise<ProcessUsage> {
  const session = await browser.newBrowserCDPSession();
  const { processInfo } = await session.send("SystemInfo.getProcessInfo");
  await session.detach();
  const [busiest] = processInfo.filter(({ type }) => type === "renderer").sort((a, b) => b.cpuTime - a.cpuTime);
  const kilobytes = Number(execFileSync("ps", ["-o", "rss=", "-p", `${busiest!.id}`], { encoding: "utf8" }));
  return { cpuMs: busiest!.cpuTime * 1000, megabytes: kilobytes / 1024 };
}
