import fs from "node:fs";
import path from "node:path";
import { LineQueue } from "./lineQueue";
import { originalConsole } from "./originalConsole";

export const MAX_FILE_BYTES = 10 * 1024 * 1024;
const MAX_AGE_MS = 14 * 24 * 3600 * 1000;
const FILE_PREFIX = "companion-";
const FILE_SUFFIX = ".log";
const MAX_MOVED_FILES = 99;
/** The log tells who met whom, and when. */
const OWNER_ONLY = 0o600;

/** A place in a log file, in bytes from its start. */
export interface LogPosition {
  file: string;
  byte: number;
}

interface LogFilesOptions {
  dir: string;
  /** The first line of every new file. */
  header: string;
  onStreamError: (error: Error) => void;
}

/** The log's files: one for each day, moved aside when it is full. */
export class LogFiles {
  /** The day's file, once one was opened. */
  currentBaseFile: string | undefined;
  #date = "";
  #currentBytes = 0;
  #queue: LineQueue | undefined;
  #mark: LogPosition | undefined;

  constructor(private readonly options: LogFilesOptions) {}

  /** Where `markPosition` was called last, unless that file was moved aside since. */
  get mark(): LogPosition | undefined {
    return this.#mark;
  }

  /** Remembers the end of the current file, so that what follows can be cut out later. */
  markPosition(now: Date): void {
    this.ensureStream(now);
    this.#mark = this.currentBaseFile ? { file: this.currentBaseFile, byte: this.#currentBytes } : undefined;
  }

  append(line: string, now: Date): void {
    this.ensureStream(now);
    if (!this.#queue) return;
    this.#queue.write(line);
    this.#currentBytes += Buffer.byteLength(line);
  }

  /** Writes at once, after every line that still waits: for a process that may end right after. */
  appendSync(line: string): void {
    if (!this.currentBaseFile) return;
    try {
      this.#queue?.drainSync(this.#currentBytes);
      fs.appendFileSync(this.currentBaseFile, line, { mode: OWNER_ONLY });
      this.#currentBytes += Buffer.byteLength(line);
    } catch {
      // The process is going down: there is nobody left to tell.
    }
  }

  async flush(): Promise<void> {
    await this.#queue?.flushed();
  }

  /** Writes what waits and closes the file. A later line opens it again. */
  end(): void {
    try {
      this.#queue?.drainSync(this.#currentBytes);
    } catch (error) {
      originalConsole.error("[logging] Stream write failed:", error);
    }
    this.#endQueue();
  }

  /** Opens the file that the next line belongs to. */
  ensureStream(now: Date): void {
    const date = localDate(now);
    if (this.#queue && this.#date === date) {
      if (this.#currentBytes < MAX_FILE_BYTES || !this.#rotateOversized()) return;
    }
    this.#endQueue();
    this.#date = date;
    this.currentBaseFile = this.#path(date);
    try {
      this.#open(this.currentBaseFile);
    } catch (error) {
      originalConsole.error("[logging] Failed to open log file:", error);
    }
  }

  /** Deletes log files that nobody wrote to for two weeks. Earlier versions left the others open to everybody. */
  retentionSweep(now: Date): void {
    for (const name of listFolder(this.options.dir)) {
      if (!name.startsWith(FILE_PREFIX) || !name.endsWith(FILE_SUFFIX)) continue;
      const file = path.join(this.options.dir, name);
      try {
        if (now.getTime() - fs.statSync(file).mtimeMs > MAX_AGE_MS) fs.unlinkSync(file);
        else fs.chmodSync(file, OWNER_ONLY);
      } catch {
        // Held by another program or already gone: the next start tries again.
      }
    }
  }

  #open(file: string): void {
    fs.mkdirSync(this.options.dir, { recursive: true });
    // Opened here and now: a file opened later would miss a rename in between and could not tell its size.
    const fd = fs.openSync(file, "a+", OWNER_ONLY);
    const queue = new LineQueue(fd, (error) => this.#failed(queue, error));
    this.#queue = queue;
    this.#currentBytes = sizeOf(fd);
    if (this.#mark?.file === file && this.#mark.byte > this.#currentBytes) this.#mark = undefined;
    const start = this.#currentBytes === 0 ? `${this.options.header}\n` : isCutOff(fd, this.#currentBytes) ? "\n" : "";
    if (!start) return;
    queue.write(start);
    this.#currentBytes += Buffer.byteLength(start);
  }

  #failed(queue: LineQueue, error: Error): void {
    originalConsole.error("[logging] Log stream error:", error);
    if (this.#queue === queue) this.#endQueue();
    this.options.onStreamError(error);
  }

  #endQueue(): void {
    this.#queue?.end();
    this.#queue = undefined;
  }

  /** Lines that still wait go with the moved file: its queue holds the open file, not its name. */
  #rotateOversized(): boolean {
    for (let number = 1; number <= MAX_MOVED_FILES; number++) {
      const target = this.#path(`${this.#date}.${number}`);
      if (fs.existsSync(target)) continue;
      try {
        fs.renameSync(this.#path(this.#date), target);
      } catch (error) {
        originalConsole.error("[logging] Rotate rename failed:", error);
        return false;
      }
      this.#mark = undefined;
      return true;
    }
    return false;
  }

  #path(stem: string): string {
    return path.join(this.options.dir, `${FILE_PREFIX}${stem}${FILE_SUFFIX}`);
  }
}

function localDate(now: Date): string {
  const two = (n: number) => String(n).padStart(2, "0");
  return `${String(now.getFullYear()).padStart(4, "0")}-${two(now.getMonth() + 1)}-${two(now.getDate())}`;
}

function listFolder(dir: string): string[] {
  try {
    return fs.readdirSync(dir);
  } catch {
    return [];
  }
}

/** Whether the last line lacks its end, as after a kill or on a full disk. */
function isCutOff(fd: number, size: number): boolean {
  const last = Buffer.alloc(1);
  return fs.readSync(fd, last, 0, 1, size - 1) === 1 && last.toString() !== "\n";
}

function sizeOf(fd: number): number {
  try {
    return fs.fstatSync(fd).size;
  } catch {
    return 0;
  }
}
