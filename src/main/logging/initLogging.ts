import { mkdirSync } from "node:fs";
import { release } from "node:os";
import { app } from "electron";
import type { LogLevel } from "../../common/logging";
import { attachGlobalWebContentsCapture, installCrashHooks, patchConsole } from "./capture";
import { isLogLevel } from "./entry";
import { heartbeat } from "./heartbeat";
import { log, mainLog } from "./log";
import { originalConsole } from "./originalConsole";

let initialized = false;

/** Opens the log file and begins to capture consoles and crashes. */
export function initLogging(): void {
  if (initialized) return;
  initialized = true;
  outliveReaders();
  const threshold = resolveThreshold(process.env.COMPANION_LOG_LEVEL, app.isPackaged);
  const dir = resolveLogsDir();
  mainLog.start({ dir, threshold, echo: !app.isPackaged, header: header() });
  patchConsole();
  installCrashHooks();
  attachGlobalWebContentsCapture();
  heartbeat.start();
  log.info("Logging", "initialized", { dir: dir ?? "-", level: threshold, sid: mainLog.sid });
}

/** Whoever read the output may have gone: `npm start | head`. Without a listener that would end the application. */
function outliveReaders(): void {
  for (const stream of [process.stdout, process.stderr]) stream.on("error", () => {});
}

/** Ends the heartbeat and closes the file after its last lines. */
export function shutdownLogging(): void {
  heartbeat.stop();
  mainLog.end();
}

export function resolveThreshold(wanted: string | undefined, packaged: boolean): LogLevel {
  const level = wanted?.toLowerCase();
  if (isLogLevel(level)) return level;
  return packaged ? "info" : "debug";
}

function resolveLogsDir(): string | undefined {
  try {
    const dir = app.getPath("logs");
    mkdirSync(dir, { recursive: true });
    return dir;
  } catch (error) {
    originalConsole.error("[logging] Failed to resolve logs directory:", error);
    return undefined;
  }
}

function header(): string {
  const pairs = {
    product: "Orvel Diduv",
    version: orUnknown(() => app.getVersion()),
    platform: `${process.platform}-${process.arch}`,
    osRelease: orUnknown(release),
    shell: process.versions.electron ?? "unknown",
    runtime: process.versions.node,
    packaged: app.isPackaged,
    sid: mainLog.sid,
    pid: process.pid,
  };
  const text = Object.entries(pairs).map(([name, value]) => `${name}=${value}`);
  return `=== ${text.join(" ")} ===`;
}

function orUnknown(read: () => string): string {
  try {
    return read() || "unknown";
  } catch {
    return "unknown";
  }
}
