import { asArgs, type LogArgs, type Logger, type LogLevel, serializeError } from "../../common/logging";
import { desktop } from "../desktop";

function emit(level: LogLevel, source: string, msg: string, args?: LogArgs): void {
  const { extra, err } = asArgs(args);
  const fields = Object.keys(extra).length > 0 ? extra : null;
  const bridge = desktop();
  if (bridge?.logEntry) {
    bridge.logEntry(level, source, msg, fields, serializeError(err));
    return;
  }
  // The main process captures each page's console, so these lines reach the log file too.
  // biome-ignore lint/suspicious/noConsole: pages without the main window's bridge have no other road to the log
  console[level](`[${source}] ${msg}`, fields ?? "", err ?? "");
}

export const log: Logger = {
  debug: (source, msg, args) => emit("debug", source, msg, args),
  info: (source, msg, args) => emit("info", source, msg, args),
  warn: (source, msg, args) => emit("warn", source, msg, args),
  error: (source, msg, args) => emit("error", source, msg, args),
};

/** Stamps the log's lines with the meeting they belong to, until it is called with null. */
export function setSessionMid(mid: string | null): void {
  desktop()?.setSessionMid(mid);
}
