import {
  appendFileSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from "node:fs";
import { join } from "node:path";
import { isRunning } from "../shell/running";
import { type ComputerState, QUIET, type Run, type RunningApplication } from "./state";

/**
 * The pretend computer around the application: a folder that the shell, the pretend programs and the tests share. It
 * outlives them all, as what an application has muted does on Windows.
 */
export class Computer {
  readonly folder: string;
  readonly #state: string;
  readonly #journal: string;
  readonly #muted: string;

  constructor(folder: string) {
    this.folder = folder;
    this.#state = join(folder, "state.json");
    this.#journal = join(folder, "journal");
    this.#muted = join(folder, "muted");
    mkdirSync(this.#muted, { recursive: true });
    if (!existsSync(this.#state)) this.change({});
  }

  get state(): ComputerState {
    return JSON.parse(contentOf(this.#state) ?? JSON.stringify(QUIET));
  }

  /** Renamed into place: the programs read it at any time. */
  change(change: Partial<ComputerState>): void {
    const part = `${this.#state}.${process.pid}`;
    writeFileSync(part, JSON.stringify({ ...this.state, ...change }));
    renameSync(part, this.#state);
  }

  /** Starts an application or changes what it does; with null it ends. */
  run(name: string, application: RunningApplication | null): void {
    const { [name]: _, ...others } = this.state.applications;
    this.change({ applications: application ? { ...others, [name]: application } : others });
  }

  note(run: Run): void {
    appendFileSync(this.#journal, `${JSON.stringify(run)}\n`);
  }

  /** Every start of a program so far. */
  runs(): Run[] {
    return linesOf(this.#journal).map((line) => JSON.parse(line));
  }

  /** What is muted now: names of applications, or "--system" for everything but ours. */
  muted(): string[] {
    return readdirSync(this.#muted).flatMap((pid) => linesOf(join(this.#muted, pid)));
  }

  mute(pid: number, targets: string[]): void {
    writeFileSync(join(this.#muted, String(pid)), targets.join("\n"));
  }

  /** What has ended since it was muted stays so, until a helper finds it again. */
  unmute(pid: number): void {
    const record = join(this.#muted, String(pid));
    const { applications } = this.state;
    const gone = linesOf(record).filter((name) => name !== "--system" && !(name in applications));
    if (gone.length > 0) this.mute(pid, gone);
    else rmSync(record, { force: true });
  }

  /** Brings back what earlier helpers have left muted. */
  restoreAbandoned(): void {
    for (const pid of readdirSync(this.#muted).map(Number)) if (!isRunning(pid)) this.unmute(pid);
  }
}

/** Null when the file is gone: other processes write and remove them at any time. */
function contentOf(file: string): string | null {
  try {
    return readFileSync(file, "utf8");
  } catch {
    return null;
  }
}

const linesOf = (file: string): string[] => (contentOf(file) ?? "").split("\n").filter(Boolean);
