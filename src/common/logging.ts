export type LogLevel = "debug" | "info" | "warn" | "error";

/** An error as plain data, so that it can cross from a page to the main process. */
export interface ErrorRecord {
  name: string;
  message: string;
  stack?: string;
}

export type LogFields = Record<string, unknown>;

/** What a log call may carry: fields (with the error that goes with them as `err`), or just the error. */
export type LogArgs = (LogFields & { err?: unknown }) | Error;

export interface Logger {
  debug(source: string, msg: string, args?: LogArgs): void;
  info(source: string, msg: string, args?: LogArgs): void;
  warn(source: string, msg: string, args?: LogArgs): void;
  error(source: string, msg: string, args?: LogArgs): void;
}

/** What went wrong in words, whatever was thrown. */
export function messageOf(error: unknown): string {
  return error instanceof Error ? error.message : String(error);
}

export function serializeError(value: unknown): ErrorRecord | null {
  if (value === null || value === undefined) return null;
  if (value instanceof Error) return { name: value.name, message: value.message, stack: value.stack };
  return { name: "NonError", message: String(value) };
}

function looksLikeError(value: object): boolean {
  return value instanceof Error || ("message" in value && "stack" in value);
}

/** Splits a call's argument into its fields and its error. */
export function asArgs(args: LogArgs | undefined): { extra: LogFields; err: unknown } {
  if (!args) return { extra: {}, err: undefined };
  if (looksLikeError(args)) return { extra: {}, err: args };
  const { err, ...extra } = args as LogFields;
  return { extra, err };
}

/** The arguments of a console call as one text. */
export function consoleText(args: readonly unknown[]): string {
  return args.map(stringifyConsoleArg).join(" ");
}

function stringifyConsoleArg(arg: unknown): string {
  if (typeof arg === "string") return arg;
  if (arg instanceof Error) return `${arg.name}: ${arg.message}`;
  try {
    return JSON.stringify(arg) ?? String(arg);
  } catch {
    return String(arg);
  }
}
