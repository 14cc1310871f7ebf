import { LIMIT_S } from "./figures";
import { HISTORY_MS } from "./history";

/** The chart in its own units: one is a pixel, but for its width, which follows the window. */
export const HEIGHT = 96;
export const LEFT = 30;
export const TOP = 14;
export const BASELINE = 66;
export const EVENTS_Y = BASELINE + 8;
const RIGHT_MARGIN = 6;
const FALLBACK_WIDTH = 300;
const BARS = HISTORY_MS / 1000;

export interface Plot {
  width: number;
  right: number;
  barWidth: number;
  /** Where a moment stands that lies so far back. */
  x(ageMs: number): number;
  ageAt(x: number): number;
}

export function plotOf(measured: number | undefined): Plot {
  const width = Math.round(measured ?? 0) || FALLBACK_WIDTH;
  const right = width - RIGHT_MARGIN;
  const span = right - LEFT;
  return {
    width,
    right,
    barWidth: Math.max(1, span / BARS - 2),
    x: (ageMs) => right - (ageMs / HISTORY_MS) * span,
    ageAt: (x) => ((right - x) / span) * HISTORY_MS,
  };
}

export const queueY = (queueMs: number) => BASELINE - (Math.min(queueMs / 1000, LIMIT_S) / LIMIT_S) * (BASELINE - TOP);
