import { randomBytes } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import type { LogArgs, Logger, LogLevel } from "../../common/logging";
import { serializeError } from "../../common/logging";
import { entry, LEVEL_ORDER, type LogEntry } from "./entry";
import { formatLine } from "./format";
import { LogFiles, type LogPosition } from "./logFiles";
import { originalConsole } from "./originalConsole";

const MAX_HELD_ENTRIES = 1000;
const FLUSH_WAIT_MS = 250;

export type LogSink = (entry: LogEntry) => void;

export interface LogStart {
  /** None when the system has no place for logs; the console and the sink still get their entries. */
  dir: string | undefined;
  threshold: LogLevel;
  /** Whether every line is printed on the console too. */
  echo: boolean;
  /** The first line of a new file. */
  header: string;
}

/** The log of the main process. Until `start` it only holds entries back. */
export class MainLog {
  readonly sid = randomBytes(3).toString("hex");
  dir: string | undefined;
  #started = false;
  #threshold: LogLevel = "info";
  #echo = false;
  #files: LogFiles | undefined;
  #preInitBuffer: LogEntry[] = [];
  #currentMid: string | undefined;
  #lastMid: string | undefined;
  #sink: LogSink | undefined;
  #inSink = false;
  #streamFailed = false;

  constructor(private readonly now: () => Date = () => new Date()) {}

  readonly log: Logger = {
    debug: (source, msg, args) => this.write(entry("debug", source, msg, args)),
    info: (source, msg, args) => this.write(entry("info", source, msg, args)),
    warn: (source, msg, args) => this.write(entry("warn", source, msg, args)),
    error: (source, msg, args) => this.write(entry("error", source, msg, args)),
  };

  get currentFile(): string | undefined {
    return this.#files?.currentBaseFile;
  }

  /** Where the last meeting's lines begin. */
  get meetingStart(): LogPosition | undefined {
    return this.#files?.mark;
  }

  get mid(): string | undefined {
    return this.#currentMid;
  }

  /** The meeting's id, or the last meeting's once it is over. */
  get lastMid(): string | undefined {
    return this.#lastMid;
  }

  start({ dir, threshold, echo, header }: LogStart): void {
    this.dir = dir;
    this.#threshold = threshold;
    this.#echo = echo;
    if (dir) {
      this.#files = new LogFiles({ dir, header, onStreamError: (error) => this.#reportFailure(error) });
      this.#files.retentionSweep(this.now());
      this.#files.ensureStream(this.now());
    }
    this.#started = true;
    for (const held of this.#preInitBuffer.splice(0)) this.write(held);
  }

  setSink(sink: LogSink | undefined): void {
    this.#sink = sink;
  }

  setMid(mid: string | undefined): void {
    this.#currentMid = mid;
    if (!mid) {
      this.log.info("Session", "Meeting correlation id cleared", { mid: "-" });
      return;
    }
    this.#lastMid = mid;
    this.#files?.markPosition(this.now());
    this.log.info("Session", "Meeting correlation id set", { mid });
  }

  write(item: LogEntry): void {
    if (LEVEL_ORDER[item.level] < LEVEL_ORDER[this.#threshold]) return;
    if (!this.#started) {
      if (this.#preInitBuffer.length < MAX_HELD_ENTRIES) this.#preInitBuffer.push(item);
      return;
    }
    const line = this.#format(item);
    this.#files?.append(`${line}\n`, this.now());
    if (this.#echo)
      (item.level === "error" || item.level === "warn" ? originalConsole.error : originalConsole.log)(line);
    this.emitToSink(item);
  }

  /** For a process that may end right after: the line is in the file when this returns. */
  writeSync(item: LogEntry): void {
    this.#files?.appendSync(`${this.#format(item)}\n`);
  }

  logSync(source: string, msg: string, args?: LogArgs): void {
    this.writeSync(entry("info", source, msg, args));
  }

  /** What the sink logs itself reaches the file only, or it would be called without end. */
  emitToSink(item: LogEntry): void {
    if (!this.#sink || this.#inSink || item.level === "debug") return;
    this.#inSink = true;
    try {
      this.#sink(item);
    } catch {
      // A failing error reporter must not stop the log.
    } finally {
      this.#inSink = false;
    }
  }

  /** Completes when all lines so far are written, or after a quarter of a second. */
  async flush(): Promise<void> {
    await Promise.race([this.#files?.flush(), wait(FLUSH_WAIT_MS, undefined, { ref: false })]);
  }

  /** Writes what waits and closes the file; a later entry opens it again. */
  end(): void {
    this.#files?.end();
  }

  #format(item: LogEntry): string {
    return formatLine(item, { now: this.now(), sid: this.sid, mid: this.#currentMid });
  }

  #reportFailure(error: Error): void {
    if (this.#streamFailed) return;
    this.#streamFailed = true;
    this.emitToSink({ level: "error", source: "Logging", msg: "log stream failed", err: serializeError(error) });
  }
}
