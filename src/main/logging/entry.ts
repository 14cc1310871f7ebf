import {
  asArgs,
  type ErrorRecord,
  type LogArgs,
  type LogFields,
  type LogLevel,
  serializeError,
} from "../../common/logging";

export interface LogEntry {
  level: LogLevel;
  source: string;
  msg: string;
  extra?: LogFields;
  err?: ErrorRecord | null;
}

export const LEVEL_ORDER: Record<LogLevel, number> = { debug: 0, info: 1, warn: 2, error: 3 };

export function isLogLevel(value: unknown): value is LogLevel {
  return typeof value === "string" && Object.hasOwn(LEVEL_ORDER, value);
}

export function entry(level: LogLevel, source: string, msg: string, args?: LogArgs): LogEntry {
  const { extra, err } = asArgs(args);
  return { level, source, msg, extra, err: serializeError(err) };
}
