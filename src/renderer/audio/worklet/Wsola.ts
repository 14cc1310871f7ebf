import { type FindBestPlace, WaveformSearch } from "./WaveformSearch";

const LEAST_CAPACITY = 4096;

/** The lengths that the stretcher works with at a sample rate, in samples. */
export function stretcherSizes(sampleRate: number) {
  const rate = sampleRate > 0 ? sampleRate : 48000;
  const longest = Math.max(256, Math.round(0.024 * rate));
  const window = longest + (longest % 2);
  return { window, hop: window / 2, radius: Math.max(1, Math.round(0.005 * rate)) };
}

/** The search for a stretcher of that rate. It remembers nothing between calls, so all voices can share one. */
export function createSearch(sampleRate: number): FindBestPlace {
  const { hop, radius } = stretcherSizes(sampleRate);
  return new WaveformSearch(hop, 2 * radius + 1).find;
}

/**
 * Changes the speed of speech and keeps its pitch: cuts it into overlapping frames, lays them out at a fixed spacing, and
 * takes each from where the sound continues the frame before it best.
 */
export class Wsola {
  readonly #window: number;
  readonly #hop: number;
  readonly #radius: number;
  /** Rises and falls so that two overlapping frames add up to the level they came with. */
  readonly #fade: Float32Array;

  /** Given with each hop it would be a new number object in each. */
  speed = 1;

  #input = new Float32Array(0);
  #inputLength = 0;
  /** Where the next frame is due in the input. */
  #position = 0;
  #primed = false;
  /** What would follow the last frame at normal speed. */
  readonly #reference: Float32Array;
  readonly #overlap: Float32Array;

  #output = new Float32Array(LEAST_CAPACITY);
  #outputStart = 0;
  #outputLength = 0;

  constructor(
    sampleRate = 48000,
    private readonly findBestPlace: FindBestPlace = createSearch(sampleRate),
  ) {
    const { window, hop, radius } = stretcherSizes(sampleRate);
    this.#window = window;
    this.#hop = hop;
    this.#radius = radius;
    this.#fade = Float32Array.from({ length: window }, (_, i) => 0.5 - 0.5 * Math.cos((2 * Math.PI * i) / window));
    this.#reference = new Float32Array(hop);
    this.#overlap = new Float32Array(window);
  }

  /** Output samples of one hop. */
  get hopLength(): number {
    return this.#hop;
  }

  /** Takes in the first `length` samples. */
  feed(samples: Float32Array, length = samples.length): void {
    const needed = this.#inputLength + length;
    if (needed > this.#input.length) {
      const grown = new Float32Array(Math.max(needed, 2 * this.#input.length, LEAST_CAPACITY));
      grown.set(this.#input.subarray(0, this.#inputLength));
      this.#input = grown;
    }
    copy(samples, 0, this.#input, this.#inputLength, length);
    this.#inputLength = needed;
  }

  outAvailable(): number {
    return this.#outputLength;
  }

  inputBuffered(): number {
    return Math.max(0, this.#inputLength - Math.floor(this.#position));
  }

  canHop(): boolean {
    const due = Math.round(this.#position);
    if (!this.#primed) return due + this.#window <= this.#inputLength;
    return due >= this.#radius && due + this.#radius + this.#window <= this.#inputLength;
  }

  /** Makes one more piece of output, unless there is too little input. */
  hop(): boolean {
    if (!this.canHop()) return false;
    const frame = this.#nextFrame();
    const overlap = this.#overlap;
    for (let i = 0; i < this.#window; i++) overlap[i]! += this.#input[frame + i]! * this.#fade[i]!;
    this.#pushOut(overlap, this.#hop);
    overlap.copyWithin(0, this.#hop);
    overlap.fill(0, this.#hop);
    copy(this.#input, frame + this.#hop, this.#reference, 0, this.#hop);
    this.#primed = true;
    this.#position += this.#hop * (this.speed > 0 ? this.speed : 1);
    this.#forgetPlayedInput();
    return true;
  }

  /** Moves up to `length` finished samples into the front of the target and answers how many there were. */
  read(target: Float32Array, length = target.length): number {
    const count = Math.min(length, this.#outputLength);
    copy(this.#output, this.#outputStart, target, 0, count);
    this.#outputLength -= count;
    this.#outputStart = this.#outputLength === 0 ? 0 : this.#outputStart + count;
    return count;
  }

  #nextFrame(): number {
    const due = Math.round(this.#position);
    if (!this.#primed) return due;
    const first = due - this.#radius;
    return first + this.findBestPlace(this.#input, first, this.#reference);
  }

  #pushOut(samples: Float32Array, length: number): void {
    if (this.#outputStart + this.#outputLength + length > this.#output.length) {
      const needed = this.#outputLength + length;
      const target = needed > this.#output.length ? new Float32Array(2 * needed) : this.#output;
      copy(this.#output, this.#outputStart, target, 0, this.#outputLength);
      this.#output = target;
      this.#outputStart = 0;
    }
    copy(samples, 0, this.#output, this.#outputStart + this.#outputLength, length);
    this.#outputLength += length;
  }

  #forgetPlayedInput(): void {
    const played = Math.min(Math.floor(this.#position) - this.#radius, this.#inputLength);
    if (played <= 0) return;
    this.#input.copyWithin(0, played, this.#inputLength);
    this.#inputLength -= played;
    this.#position -= played;
  }
}

/** Copies front to back, without the views that `set` would need: they would be garbage in every block. */
function copy(from: Float32Array, start: number, to: Float32Array, at: number, length: number): void {
  for (let i = 0; i < length; i++) to[at + i] = from[start + i]!;
}
