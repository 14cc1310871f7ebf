import fs from "node:fs";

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

  /** Writes what still waits at once, for the moments when the process may end right after. */
  drainSync(): void {
    const lines = this.#waiting.splice(0).join("");
    if (lines) fs.appendFileSync(this.fd, lines);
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
