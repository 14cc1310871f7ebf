/** The Fourier transform of complex numbers, in place and unscaled, for one power of two. */
export class Fourier {
  /** Pairs of places whose values change seats before the first pass. */
  readonly #swaps: Uint16Array;
  readonly #passes: Pass[] = [];
  /** An odd power of two needs one step of two values before the steps of four. */
  readonly #startsWithPairs: boolean;

  constructor(private readonly size: number) {
    const bits = Math.log2(size);
    this.#swaps = mirroredPlaces(bits);
    this.#startsWithPairs = bits % 2 === 1;
    for (let quarter = this.#startsWithPairs ? 2 : 1; quarter < size; quarter *= 4)
      this.#passes.push({ quarter, turns: turnsOf(quarter) });
  }

  transform(re: Float64Array, im: Float64Array): void {
    const swaps = this.#swaps;
    for (let i = 0; i < swaps.length; i += 2) {
      swap(re, swaps[i]!, swaps[i + 1]!);
      swap(im, swaps[i]!, swaps[i + 1]!);
    }
    if (this.#startsWithPairs) {
      joinPairs(re);
      joinPairs(im);
    }
    for (let i = 0; i < this.#passes.length; i++) joinFours(re, im, this.size, this.#passes[i]!);
  }
}

/** Joins the transforms of four neighbouring stretches into one. */
interface Pass {
  /** The length of each stretch. */
  quarter: number;
  /** For each place in a stretch how far the second, third and fourth value turn: three times cosine and sine. */
  turns: Float64Array;
}

function turnsOf(quarter: number): Float64Array {
  const turns = new Float64Array(6 * quarter);
  for (let k = 0; k < quarter; k++) {
    for (const [i, times] of [2, 1, 3].entries()) {
      const angle = (-2 * Math.PI * k * times) / (4 * quarter);
      turns[6 * k + 2 * i] = Math.cos(angle);
      turns[6 * k + 2 * i + 1] = Math.sin(angle);
    }
  }
  return turns;
}

/** Places whose number reads as the other's from right to left, in binary digits. */
function mirroredPlaces(bits: number): Uint16Array {
  const pairs: number[] = [];
  for (let i = 0; i < 2 ** bits; i++) {
    let mirrored = 0;
    for (let bit = 0; bit < bits; bit++) if (i & (1 << bit)) mirrored |= 1 << (bits - 1 - bit);
    if (mirrored > i) pairs.push(i, mirrored);
  }
  return Uint16Array.from(pairs);
}

function swap(values: Float64Array, i: number, j: number): void {
  const value = values[i]!;
  values[i] = values[j]!;
  values[j] = value;
}

function joinPairs(values: Float64Array): void {
  for (let i = 0; i < values.length; i += 2) {
    const a = values[i]!;
    const b = values[i + 1]!;
    values[i] = a + b;
    values[i + 1] = a - b;
  }
}

function joinFours(re: Float64Array, im: Float64Array, size: number, { quarter, turns }: Pass): void {
  for (let start = 0; start < size; start += 4 * quarter) {
    for (let k = 0; k < quarter; k++) {
      const a = start + k;
      const b = a + quarter;
      const c = b + quarter;
      const d = c + quarter;
      const t = 6 * k;
      const bRe = re[b]! * turns[t]! - im[b]! * turns[t + 1]!;
      const bIm = re[b]! * turns[t + 1]! + im[b]! * turns[t]!;
      const cRe = re[c]! * turns[t + 2]! - im[c]! * turns[t + 3]!;
      const cIm = re[c]! * turns[t + 3]! + im[c]! * turns[t + 2]!;
      const dRe = re[d]! * turns[t + 4]! - im[d]! * turns[t + 5]!;
      const dIm = re[d]! * turns[t + 5]! + im[d]! * turns[t + 4]!;
      const sumRe = re[a]! + bRe;
      const sumIm = im[a]! + bIm;
      const differenceRe = re[a]! - bRe;
      const differenceIm = im[a]! - bIm;
      re[a] = sumRe + cRe + dRe;
      im[a] = sumIm + cIm + dIm;
      re[b] = differenceRe + cIm - dIm;
      im[b] = differenceIm - cRe + dRe;
      re[c] = sumRe - cRe - dRe;
      im[c] = sumIm - cIm - dIm;
      re[d] = differenceRe - cIm + dIm;
      im[d] = differenceIm + cRe - dRe;
    }
  }
}
