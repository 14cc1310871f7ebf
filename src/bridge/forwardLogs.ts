import { ipcRenderer } from "electron";
import type { Reports } from "../common/ipcContract";
import { consoleText, type LogLevel, serializeError } from "../common/logging";

/** What the lines of each kind are called in the log. */
export interface ForwardSources {
  console: string;
  error: string;
  rejection: string;
}

const LEVELS = { log: "info", info: "info", warn: "warn", error: "error", debug: "debug" } as const satisfies Record<
  string,
  LogLevel
>;

function send(...entry: Parameters<Reports["log:entry"]>): void {
  ipcRenderer.send("log:entry", ...entry);
}

/** Sends this script's console output, and what the window's scripts fail to catch, to the main process's log. */
export function forwardLogs(sources: ForwardSources): void {
  for (const [method, level] of Object.entries(LEVELS) as [keyof typeof LEVELS, LogLevel][]) {
    // biome-ignore lint/suspicious/noConsole: the console itself is what is forwarded
    const print = console[method];
    console[method] = (...args: unknown[]) => {
      send(level, sources.console, consoleText(args), null, null);
      print(...args);
    };
  }
  window.addEventListener("error", ({ message, filename, lineno, colno, error }) => {
    const record = error instanceof Error ? serializeError(error) : null;
    send("error", sources.error, message || "Uncaught error", { filename, lineno, colno }, record);
  });
  window.addEventListener("unhandledrejection", ({ reason }) => {
    const isError = reason instanceof Error;
    const message = isError ? reason.message : String(reason);
    send("error", sources.rejection, message, null, isError ? serializeError(reason) : null);
  });
}
