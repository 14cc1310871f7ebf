import { log } from "../logging/log";
import { fsImpl } from "./fsImpl";

const temporaryOf = (path: string) => `${path}.tmp`;

/**
 * Replaces a file so that its path holds either the old content or the whole new one. The owner alone may read it.
 * Raises the file system's error.
 */
export function writeFileAtomicSync(path: string, data: string | Uint8Array): void {
  const temporary = temporaryOf(path);
  removeIfPresent(temporary);
  // "wx" fails when something put a file or link there in the meantime, instead of writing through it. Without the
  // flush the new name could hold zeros after a power cut.
  fsImpl.writeFileSync(temporary, data, { flag: "wx", mode: 0o600, flush: true });
  renameWhenFree(temporary, path);
}

/**
 * Windows refuses a rename while another program, such as a virus scanner, holds one of the files. The wait is
 * synchronous: a write that came later could meet a newer one, or a deletion.
 */
function renameWhenFree(from: string, to: string): void {
  for (let wait = 20; ; wait *= 2) {
    try {
      fsImpl.renameSync(from, to);
      return;
    } catch (error) {
      const isHeld = ["EPERM", "EACCES", "EBUSY"].includes((error as NodeJS.ErrnoException).code!);
      if (!isHeld || wait > 160) throw error;
      Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, wait);
    }
  }
}

/** Removes a file, if it is there, with the copy that an interrupted write may have left beside it. */
export function removeFile(path: string): void {
  removeIfPresent(path);
  removeIfPresent(temporaryOf(path));
}

function removeIfPresent(path: string): void {
  try {
    fsImpl.unlinkSync(path);
  } catch (error) {
    if (!isMissing(error)) throw error;
  }
}

/** A file's text, or null when there is no such file. Raises the file system's other errors. */
export function readIfPresent(path: string): string | null {
  try {
    return fsImpl.readFileSync(path, "utf8");
  } catch (error) {
    if (isMissing(error)) return null;
    throw error;
  }
}

export function isMissing(error: unknown): boolean {
  return (error as NodeJS.ErrnoException).code === "ENOENT";
}

export function chmodBestEffort(path: string, mode: number, subject: string): void {
  try {
    fsImpl.chmodSync(path, mode);
  } catch (err) {
    log.warn("Persistence", `${subject} chmod failed`, { err, outcome: "chmod_failed" });
  }
}
