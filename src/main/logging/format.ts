import type { ErrorRecord, LogFields } from "../../common/logging";
import type { LogEntry } from "./entry";
import { redact } from "./redact";

/** Backends, links and meeting titles can put anything into a field: one of theirs has filled seven megabytes. */
const MAX_FIELD_LENGTH = 500;
/** What would end a line, or steer the terminal that shows it. */
const CONTROL = /[\p{Cc}\u2028\u2029]/gu;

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
  const text = `${indentMore(msg)}${formatExtra(extra)} sid=${sid}${mid ? ` mid=${mid}` : ""}`;
  return redact([...parts, text].join(" | ") + formatError(err));
}

export function formatExtra(extra: LogFields | undefined): string {
  const pairs = Object.entries(extra ?? {})
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}=${formatValue(value)}`);
  return pairs.length > 0 ? `  ${pairs.join(" ")}` : "";
}

function formatValue(value: unknown): string {
  if (typeof value === "string") {
    const text = shorten(value);
    return text.search(CONTROL) >= 0 || text.includes(" ") ? quote(text) : text;
  }
  if (typeof value === "number" || typeof value === "boolean") return String(value);
  try {
    return shorten(quote(value));
  } catch {
    return "[unserializable]";
  }
}

const shorten = (text: string) => (text.length > MAX_FIELD_LENGTH ? `${text.slice(0, MAX_FIELD_LENGTH)}…` : text);

/** JSON escapes most control characters, but not all. */
function quote(value: unknown): string {
  const asEscape = (character: string) => `\\u${character.charCodeAt(0).toString(16).padStart(4, "0")}`;
  return JSON.stringify(value).replace(CONTROL, asEscape);
}

function formatError(err: ErrorRecord | null | undefined): string {
  return err ? `\n    ${indentMore(err.stack || `${err.name}: ${err.message}`)}` : "";
}

/** Only a new entry begins at the start of a line. */
const indentMore = (text: string) => text.replace(/\r\n?|\n/g, "\n    ");
