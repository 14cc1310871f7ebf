import { useEffect, useState } from "react";
import { cn } from "../classNames";

const BAR_COUNT = 7;
const TICK_MS = 180;
const IDLE_HEIGHT = 0.28;
const MIN_HEIGHT = 0.3;
const MAX_HEIGHT = 0.8;
/** Stands still where the user wants less motion. */
const STILL_HEIGHT = (MIN_HEIGHT + MAX_HEIGHT) / 2;

export interface WaveformProps {
  /** Whether speech is playing. */
  active: boolean;
  bars?: number;
  className?: string;
}

/**
 * Bars that move while speech is playing. Decoration, no level meter. Each page styles it with `waveform.css`; it needs
 * nothing else of the design system.
 */
export function Waveform({ active, bars = BAR_COUNT, className }: WaveformProps) {
  const heights = useHeights(active, bars);
  return (
    <span className={cn("cav", className)} data-active={active} aria-hidden>
      {heights.map((height, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a bar keeps its place while heights travel through it.
        <span key={i} className="cav-bar" style={{ transform: `scaleY(${height})` }} />
      ))}
    </span>
  );
}

function useHeights(active: boolean, bars: number): number[] {
  const [heights, setHeights] = useState(() => idle(bars));
  useEffect(() => {
    if (!active) {
      setHeights(idle(bars));
      return;
    }
    if (matchMedia("(prefers-reduced-motion: reduce)").matches) {
      setHeights(Array<number>(bars).fill(STILL_HEIGHT));
      return;
    }
    setHeights((current) => resized(current, bars));
    const timer = setInterval(() => setHeights(([, ...rest]) => [...rest, randomHeight()]), TICK_MS);
    return () => clearInterval(timer);
  }, [active, bars]);
  return heights;
}

const idle = (bars: number) => Array<number>(bars).fill(IDLE_HEIGHT);

const randomHeight = () => MIN_HEIGHT + Math.random() * (MAX_HEIGHT - MIN_HEIGHT);

/** Keeps the newest heights, which stand at the end. */
function resized(heights: number[], bars: number): number[] {
  return heights.length === bars ? heights : [...idle(bars), ...heights].slice(-bars);
}
