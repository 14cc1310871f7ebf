/*
 * Watches one element with a ResizeObserver and passes its size on, either to the returned values
 * or to the caller's callback. The element arrives through a state setter that serves as the ref,
 * so attaching, swapping or removing it reruns the effect that starts and stops the observer.
 */
import { useEffect, useRef, useState } from "react";

export interface ElementSize {
  width: number;
  height: number;
  x: number;
  y: number;
}

interface Options {
  box?: ResizeObserverBoxOptions;
  /** Told each new size in place of the returned values. */
  onResize?: (size: ElementSize) => void;
}

const sizeLists = {
  "content-box": "contentBoxSize",
  "border-box": "borderBoxSize",
  "device-pixel-content-box": "devicePixelContentBoxSize",
} as const;

/** The size of the element that `refCallback` is attached to; unset until it has been measured. */
export function useResizeObserver({ box = "content-box", onResize }: Options = {}) {
  const [element, refCallback] = useState<Element | null>(null);
  const [size, setSize] = useState<Partial<ElementSize>>({});
  const lastSize = useRef<{ width?: number; height?: number }>({});
  // Renewed after each render, so a caller may pass a new function every time without the observer
  // being rebuilt.
  const latestOnResize = useRef(onResize);
  useEffect(() => {
    latestOnResize.current = onResize;
  });

  useEffect(() => {
    if (!element || typeof ResizeObserver === "undefined") return;
    const observer = new ResizeObserver(([entry]) => {
      const list = entry?.[sizeLists[box]]?.[0];
      if (!list) return;
      const { inlineSize: width, blockSize: height } = list;
      // The position is read only when the size has changed: a mere move leaves `x` and `y` as
      // they were.
      if (width === lastSize.current.width && height === lastSize.current.height) return;
      lastSize.current = { width, height };
      const { x, y } = element.getBoundingClientRect();
      const report = latestOnResize.current ?? setSize;
      report({ width, height, x, y });
    });
    observer.observe(element, { box });
    return () => observer.disconnect();
  }, [element, box]);

  return { refCallback, ...size };
}
