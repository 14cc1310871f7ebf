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

const CHANGES = 50;

/** Milliseconds of the page's main thread for each task while `run` lasts. */
async function taskTimes(browser: Browser, page: Page, run: () => Promise<void>): Promise<number[]> {
  await browser.startTracing(page, { categories: ["toplevel", "disabled-by-default-devtools.timeline"] });
  await run();
  const { traceEvents } = JSON.parse((await browser.stopTracing()).toString());
  return traceEvents;
}
