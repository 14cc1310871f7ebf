import fs from "node:fs";

/** A disk that hangs must not keep a process from ending. */
const MAX_WAIT_MS = 250;

/** Appends lines to one open file in their order, without making the caller wait for the disk. */
export class LineQueue {
  #waiting: string[] = [];
  #writing = false;
  #ended = false;
  #idle: (() => void)[] = [];

  constructor(
    private readonly fd: number,
    private readonly onError: (error: Error) => void,
  ) {}

  write(line: string): void {
    this.#waiting.push(line);
    if (!this.#writing) this.#writeNext();
  }

  /** Completes when every line queued so far was handed to the file system. */
  flushed(): Promise<void> {
    return this.#writing ? new Promise((resolve) => this.#idle.push(resolve)) : Promise.resolve();
  }

  /**
   * Writes what still waits at once, for the moments when the process may end right after. `size` is the file's size
   * with all its lines.
   */
  drainSync(size: number): void {
    const lines = Buffer.from(this.#waiting.splice(0).join(""));
    // The lines on their way come first. Another thread writes them, also while this one stands here.
    const patience = performance.now() + MAX_WAIT_MS;
    while (this.#writing && fs.fstatSync(this.fd).size < size - lines.length && performance.now() < patience);
    if (lines.length > 0) fs.appendFileSync(this.fd, lines);
  }

  /** Closes the file once its queued lines are written. */
  end(): void {
    this.#ended = true;
    if (!this.#writing) this.#close();
  }

  #writeNext(): void {
    this.#writing = true;
    fs.appendFile(this.fd, this.#waiting.splice(0).join(""), (error) => {
      if (error) this.onError(error);
      if (this.#waiting.length > 0) return this.#writeNext();
      this.#writing = false;
      for (const done of this.#idle.splice(0)) done();
      if (this.#ended) this.#close();
    });
  }

  #close(): void {
    fs.close(this.fd, () => {});
  }
}
