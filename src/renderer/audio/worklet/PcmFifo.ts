const EMPTY = new Float32Array(0);

/** Queued samples, kept in the chunks they came in. */
export class PcmFifo {
  length = 0;
  droppedFrames = 0;
  readonly #chunks: Float32Array[] = [];
  /** Where the oldest sample is: a chunk, and the place in it. */
  #head = 0;
  #offset = 0;

  /** `max` is what the queue holds at most; 0 means no cap. */
  constructor(private readonly max: number) {}

  /** Makes room by dropping the oldest samples. */
  push(chunk: Float32Array | undefined): void {
    if (!chunk?.length) return;
    this.#chunks.push(chunk);
    this.length += chunk.length;
    const excess = this.length - this.max;
    if (this.max === 0 || excess <= 0) return;
    this.drop(excess);
    this.droppedFrames += excess;
  }

  drop(frames: number): void {
    this.#take(frames, null);
  }

  /** Fills the front of the target with the oldest samples, and what they don't fill of `frames` with silence. */
  pull(target: Float32Array, frames: number): void {
    target.fill(0, this.#take(frames, target), frames);
  }

  #take(frames: number, target: Float32Array | null): number {
    const wanted = Math.min(frames, this.length);
    let taken = 0;
    while (taken < wanted) {
      const chunk = this.#chunks[this.#head]!;
      const count = Math.min(wanted - taken, chunk.length - this.#offset);
      // A view of the chunk would be garbage in every block.
      if (target) for (let i = 0; i < count; i++) target[taken + i] = chunk[this.#offset + i]!;
      taken += count;
      this.#offset += count;
      if (this.#offset === chunk.length) this.#nextChunk();
    }
    this.length -= wanted;
    return wanted;
  }

  #nextChunk(): void {
    this.#chunks[this.#head++] = EMPTY;
    this.#offset = 0;
    // Moving the list for every chunk would cost more with every queued second.
    if (this.#head < 64 && this.#head < this.#chunks.length) return;
    this.#chunks.copyWithin(0, this.#head);
    this.#chunks.length -= this.#head;
    this.#head = 0;
  }
}
