import type { ErrorRecord, LogFields } from "../../common/logging";
import type { LogEntry } from "./entry";
import { redact } from "./redact";

export interface LineStamp {
  now: Date;
  /** The run's id. */
  sid: string;
  /** The meeting's id, while there is one. */
  mid?: string;
}

/** One line of the log file without its line feed, and the error's lines below it. */
export function formatLine({ level, source, msg, extra, err }: LogEntry, { now, sid, mid }: LineStamp): string {
  const parts = [now.toISOString(), level.toUpperCase().padEnd(5), source.padEnd(16)];
  const text = `${msg}${formatExtra(extra)} sid=${sid}${mid ? ` mid=${mid}` : ""}`;
  return redact([...parts, text].join(" | ") + formatError(err));
}

export function formatExtra(extra: LogFields | undefined): string {
  const pairs = Object.entries(extra ?? {})
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}=${formatValue(value)}`);
  return pairs.length > 0 ? `  ${pairs.join(" ")}` : "";
}

function formatValue(value: unknown): string {
  if (typeof value === "string") return value.includes(" ") ? JSON.stringify(value) : value;
  if (typeof value === "number" || typeof value === "boolean") return String(value);
  try {
    return JSON.stringify(value) ?? "[unserializable]";
  } catch {
    return "[unserializable]";
  }
}

function formatError(err: ErrorRecord | null | undefined): string {
  if (!err) return "";
  const lines = err.stack ? err.stack.split("\n") : [`${err.name}: ${err.message}`];
  return lines.map((line) => `\n    ${line}`).join("");
}
