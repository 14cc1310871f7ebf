import { type FindBestPlace, sumOfProducts } from "../worklet/WaveformSearch";
import { stretcherSizes } from "../worklet/Wsola";

/** The search as it is meant, place by place: slow, and what the real one has to agree with. */
export function plainSearch(sampleRate: number): FindBestPlace {
  const { hop, radius } = stretcherSizes(sampleRate);
  return (signal, start, reference) => {
    let best = 0;
    let bestSum = Number.NEGATIVE_INFINITY;
    for (let place = 0; place <= 2 * radius; place++) {
      const sum = sumOfProducts(signal, start + place, reference, hop);
      if (sum <= bestSum) continue;
      best = place;
      bestSum = sum;
    }
    return best;
  };
}

/** The i-th sample of something that hums, hisses and pauses like a voice. */
export function speechLike(i: number, sampleRate: number): number {
  const pitch = 110 + 40 * Math.sin(i / sampleRate);
  const hum = [1, 2, 3, 5].reduce((sum, n) => sum + Math.sin((2 * Math.PI * pitch * n * i) / sampleRate) / n, 0);
  const hiss = ((i * 16807) % 2147483647) / 2147483647 - 0.5;
  return Math.max(0, Math.sin((5 * i) / sampleRate)) * (0.2 * hum + 0.1 * hiss);
}
