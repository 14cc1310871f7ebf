/** The Fourier transform of complex numbers, in place and unscaled. */
export class Fourier {
  /** Pairs of places whose values change seats before the first stage. */
  readonly #swaps: Uint16Array;
  /** One stage's factors after the other's. */
  readonly #cos: Float64Array;
  readonly #sin: Float64Array;

  /** The size is a power of two. */
  constructor(private readonly size: number) {
    const bits = Math.log2(size);
    const swaps: number[] = [];
    for (let i = 0; i < size; i++) {
      let mirrored = 0;
      for (let bit = 0; bit < bits; bit++) if (i & (1 << bit)) mirrored |= 1 << (bits - 1 - bit);
      if (mirrored > i) swaps.push(i, mirrored);
    }
    this.#swaps = Uint16Array.from(swaps);
    this.#cos = new Float64Array(size);
    this.#sin = new Float64Array(size);
    for (let half = 1; half < size; half *= 2) {
      for (let k = 0; k < half; k++) {
        this.#cos[half + k] = Math.cos((Math.PI * k) / half);
        this.#sin[half + k] = -Math.sin((Math.PI * k) / half);
      }
    }
  }

  transform(re: Float64Array, im: Float64Array): void {
    const swaps = this.#swaps;
    for (let i = 0; i < swaps.length; i += 2) {
      swap(re, swaps[i]!, swaps[i + 1]!);
      swap(im, swaps[i]!, swaps[i + 1]!);
    }
    for (let half = 1; half < this.size; half *= 2) this.#stage(re, im, half);
  }

  #stage(re: Float64Array, im: Float64Array, half: number): void {
    const cos = this.#cos;
    const sin = this.#sin;
    for (let start = 0; start < this.size; start += 2 * half) {
      for (let k = 0; k < half; k++) {
        const a = start + k;
        const b = a + half;
        const c = cos[half + k]!;
        const s = sin[half + k]!;
        const turnedRe = re[b]! * c - im[b]! * s;
        const turnedIm = re[b]! * s + im[b]! * c;
        re[b] = re[a]! - turnedRe;
        im[b] = im[a]! - turnedIm;
        re[a] = re[a]! + turnedRe;
        im[a] = im[a]! + turnedIm;
      }
    }
  }
}

function swap(values: Float64Array, i: number, j: number): void {
  const value = values[i]!;
  values[i] = values[j]!;
  values[j] = value;
}
