import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { MainLog } from "../../src/main/logging/mainLog";
import type { Figure } from "./figure";

const LINES = 100_000;

/** How fast the log takes lines, until the last one is in the file. */
export default async function measure(): Promise<Figure[]> {
  const dir = mkdtempSync(join(tmpdir(), "diduv-bench-"));
  const mainLog = new MainLog();
  mainLog.start({ dir, threshold: "info", echo: false, header: "=== bench ===" });
  const began = performance.now();
  for (let line = 0; line < LINES; line++) {
    mainLog.log.info("Session", "subtitle stream created", { streamId: line, language: "de", token: "abcdefghij" });
    // Lets the file keep up, as it does between the application's own lines.
    if (line % 100 === 0) await new Promise(setImmediate);
  }
  mainLog.end();
  const seconds = (performance.now() - began) / 1000;
  rmSync(dir, { recursive: true });
  return [{ name: "log lines", value: LINES / seconds, unit: "/s" }];
}
