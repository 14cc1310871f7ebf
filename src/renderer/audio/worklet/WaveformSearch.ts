import { Fourier } from "./fourier";

/** How far a sum from the transform may lie from the plain one, in parts of the two signals' strength; tests see 1e-15. */
const TOLERANCE = 1e-11;

/** The first place whose samples have the greatest sum of products with the reference, counted from `start`. */
export type FindBestPlace = (signal: Float32Array, start: number, reference: Float32Array) => number;

/**
 * Summing up the products of every place would fill the audio thread with a few voices. So two transforms tell which places
 * can be meant, and plain sums decide between those: the answer is always the one that plain sums alone would give.
 */
export class WaveformSearch {
  /** May be a little less than the signal's length: see `#unwrap`. */
  readonly #size: number;
  readonly #fourier: Fourier;
  readonly #re: Float64Array;
  readonly #im: Float64Array;
  /** Places whose sums lie this close together are told apart by plain sums. */
  #margin = 0;

  /** `places` are looked at, each `length` samples long. */
  constructor(
    private readonly length: number,
    private readonly places: number,
  ) {
    this.#size = 2 ** Math.round(Math.log2(length + places - 1));
    this.#fourier = new Fourier(this.#size);
    this.#re = new Float64Array(this.#size);
    this.#im = new Float64Array(this.#size);
  }

  readonly find: FindBestPlace = (signal, start, reference) => {
    this.#load(signal, start, reference);
    if (this.#margin === 0) return 0;
    this.#fourier.transform(this.#re, this.#im);
    this.#multiply();
    this.#fourier.transform(this.#re, this.#im);
    this.#unwrap(signal, start, reference);
    return this.#decide(signal, start, reference);
  };

  /** The signal becomes the real part and the reference the imaginary one, so that one transform serves both. */
  #load(signal: Float32Array, start: number, reference: Float32Array): void {
    const end = this.length + this.places - 1;
    let signalEnergy = 0;
    let referenceEnergy = 0;
    this.#re.fill(0);
    this.#im.fill(0);
    for (let i = 0; i < end; i++) {
      const value = signal[start + i]!;
      signalEnergy += value * value;
      if (i < this.#size) this.#re[i] = value;
    }
    for (let i = 0; i < this.length; i++) {
      const value = reference[i]!;
      referenceEnergy += value * value;
      this.#im[i] = value;
    }
    this.#margin = 2 * TOLERANCE * Math.sqrt(signalEnergy * referenceEnergy);
  }

  /** Puts the spectrum of the sums in place of the two signals' own, turned so that the same transform leads back. */
  #multiply(): void {
    const re = this.#re;
    const im = this.#im;
    const scale = 1 / this.#size;
    for (let k = 0; k <= this.#size / 2; k++) {
      const mirror = (this.#size - k) % this.#size;
      const a = re[k]!;
      const b = im[k]!;
      const c = re[mirror]!;
      const d = im[mirror]!;
      re[k] = re[mirror] = ((a * d + b * c) * scale) / 2;
      im[mirror] = ((a * a + b * b - c * c - d * d) * scale) / 4;
      im[k] = -im[mirror]!;
    }
  }

  /** The last places reach beyond the transform's end, where it goes on with the signal's beginning instead. */
  #unwrap(signal: Float32Array, start: number, reference: Float32Array): void {
    const size = this.#size;
    for (let place = size - this.length + 1; place < this.places; place++) {
      let missing = 0;
      for (let i = size - place; i < this.length; i++) {
        const at = start + place + i;
        missing += (signal[at]! - signal[at - size]!) * reference[i]!;
      }
      this.#re[place]! += missing;
    }
  }

  #decide(signal: Float32Array, start: number, reference: Float32Array): number {
    const sums = this.#re;
    let greatest = Number.NEGATIVE_INFINITY;
    for (let place = 0; place < this.places; place++) if (sums[place]! > greatest) greatest = sums[place]!;
    let best = 0;
    let bestSum = Number.NEGATIVE_INFINITY;
    for (let place = 0; place < this.places; place++) {
      if (sums[place]! < greatest - this.#margin) continue;
      const sum = sumOfProducts(signal, start + place, reference, this.length);
      if (sum <= bestSum) continue;
      best = place;
      bestSum = sum;
    }
    return best;
  }
}

export function sumOfProducts(signal: Float32Array, start: number, reference: Float32Array, length: number): number {
  let sum = 0;
  for (let i = 0; i < length; i++) sum += signal[start + i]! * reference[i]!;
  return sum;
}
