import { randomUUID } from "node:crypto";
import { closeSync, mkdirSync, openSync, renameSync, rmSync, statSync, writeFileSync } from "node:fs";
import { join, resolve } from "node:path";
import { asRecord } from "../../common/json";
import type { VcaReplayFrame } from "../../common/meeting";
import { isReplayTime, keepReplayable } from "../../common/replay";

interface Recording {
  id: string;
  fileDescriptor: number;
  partialPath: string;
  finalPath: string;
  /** Whether the backend accepted the connection; without that there was no meeting to keep. */
  connected: boolean;
  wroteEvent: boolean;
  lastTime: number;
  failed: boolean;
}

/** Makes the folder for recordings and answers its absolute path. */
export function prepareRecordingDirectory(path: string): string {
  const directory = resolve(path);
  if (statSync(directory, { throwIfNoEntry: false })?.isDirectory() === false)
    throw new Error(`VCA recording path is not a directory: ${path}`);
  mkdirSync(directory, { recursive: true });
  return directory;
}

/** Writes the messages of one connection at a time into a file that can be replayed. */
export class VcaRecordingWriter {
  private active: Recording | null = null;

  constructor(private readonly directory: string) {}

  /** Begins a recording; one that was never stopped is thrown away. */
  start(id: string): void {
    this.discardActive();
    const stem = `${new Date().toISOString().replace(/[.:]/g, "-")}-${randomUUID()}`;
    const finalPath = join(this.directory, `${stem}.json`);
    const partialPath = `${finalPath}.partial`;
    const fileDescriptor = openSync(partialPath, "wx", 0o600);
    const flags = { connected: false, wroteEvent: false, failed: false };
    const recording = { id, fileDescriptor, partialPath, finalPath, lastTime: 0, ...flags };
    try {
      writeFileSync(fileDescriptor, "[\n");
    } catch (err) {
      discard(recording);
      throw err;
    }
    this.active = recording;
  }

  markConnected(id: string): void {
    const recording = this.find(id);
    if (recording) recording.connected = true;
  }

  recordFrame(id: string, frame: VcaReplayFrame): void {
    const recording = this.find(id);
    const { timefromStart: time, message } = asRecord(frame) ?? {};
    const replayable = keepReplayable(asRecord(message) ?? {});
    if (!recording || !replayable || !isReplayTime(time)) return;
    // A replay refuses a file whose times go down.
    const timefromStart = Math.max(recording.lastTime, time);
    const element = JSON.stringify({ timefromStart, message: replayable });
    const text = recording.wroteEvent ? `,\n${element}` : element;
    recording.failed = !succeeds(() => writeFileSync(recording.fileDescriptor, text));
    recording.wroteEvent = true;
    recording.lastTime = timefromStart;
  }

  /** Ends a recording. It is kept when its connection succeeded and every write did. */
  stop(id: string): void {
    const recording = this.active;
    if (recording?.id !== id) return;
    this.active = null;
    const { fileDescriptor, partialPath, finalPath, connected, failed } = recording;
    const complete = connected && !failed && succeeds(() => writeFileSync(fileDescriptor, "\n]\n"));
    const closed = succeeds(() => closeSync(fileDescriptor));
    if (!complete || !closed || !succeeds(() => renameSync(partialPath, finalPath)))
      rmSync(partialPath, { force: true });
  }

  stopAll(): void {
    if (this.active) this.stop(this.active.id);
  }

  private find(id: string): Recording | null {
    return this.active?.id === id && !this.active.failed ? this.active : null;
  }

  private discardActive(): void {
    if (this.active) discard(this.active);
    this.active = null;
  }
}

function discard({ fileDescriptor, partialPath }: Recording): void {
  succeeds(() => closeSync(fileDescriptor));
  rmSync(partialPath, { force: true });
}

/** Whether a file operation worked. A recording that a full disk cut short is thrown away, not reported. */
function succeeds(operation: () => void): boolean {
  try {
    operation();
    return true;
  } catch {
    return false;
  }
}
