import type { ErrorRecord, LogFields } from "../../common/logging";
import { onIpc } from "../ipc";
import { isLogLevel } from "../logging/entry";
import { writeEntry } from "../logging/log";

/** Lets the pages write to the same log. */
export function registerLoggingIpc(): void {
  onIpc("log:entry", (_sender, ...entry) => recordRendererEntry(...entry));
}

function recordRendererEntry(level: unknown, source: unknown, msg: unknown, extra: unknown, err: unknown): void {
  if (!isLogLevel(level) || typeof source !== "string" || typeof msg !== "string") return;
  writeEntry({ level, source, msg, extra: fields(extra), err: errorRecord(err) });
}

function fields(value: unknown): LogFields | undefined {
  return typeof value === "object" && value !== null ? (value as LogFields) : undefined;
}

function errorRecord(value: unknown): ErrorRecord | undefined {
  const { name, message, stack } = fields(value) ?? {};
  if (typeof name !== "string" || typeof message !== "string") return undefined;
  return { name, message, stack: typeof stack === "string" ? stack : undefined };
}
