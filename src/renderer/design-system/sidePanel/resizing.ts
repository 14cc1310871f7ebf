import { useEffect, useRef, useState } from "react";

export const SNAP_TOLERANCE = 15;

export type Anchor = "right" | "left";

interface WidthRule {
  minWidth: number;
  maxWidth: number;
  defaultWidth?: number;
  anchor: Anchor;
}

/** The panel's width for a pointer at `x` from the left edge of a container. Limits come before the snapping. */
export function widthAt(
  x: number,
  containerWidth: number,
  { minWidth, maxWidth, defaultWidth, anchor }: WidthRule,
): number {
  const width = anchor === "right" ? containerWidth - x : x;
  if (width > maxWidth) return maxWidth;
  if (width < minWidth) return minWidth;
  if (defaultWidth !== undefined && Math.abs(width - defaultWidth) <= SNAP_TOLERANCE) return defaultWidth;
  return width;
}

export interface ResizingOptions extends WidthRule {
  container?: HTMLElement | null;
  width: number;
  onWidthChange: (width: number) => void;
  onResizeFinished?: (startWidth: number, endWidth: number) => void;
}

/** Follows the pointer from a press on the handle until the button is released, wherever that happens. */
export function useResizing(options: ResizingOptions) {
  const [startWidth, setStartWidth] = useState<number>();
  const latest = useRef(options);
  useEffect(() => {
    latest.current = options;
  });

  const { container } = options;
  useEffect(() => {
    if (startWidth === undefined || !container) return;
    const pointerStyle = container.style.cursor;
    container.style.cursor = "col-resize";

    const finish = () => {
      setStartWidth(undefined);
      stop();
      latest.current.onResizeFinished?.(startWidth, latest.current.width);
    };
    const follow = (event: MouseEvent) => {
      // The release happened where the page could not see it.
      if (event.buttons === 0) return finish();
      const x = event.clientX - container.getBoundingClientRect().left;
      latest.current.onWidthChange(widthAt(x, container.clientWidth, latest.current));
    };
    const stop = () => {
      container.removeEventListener("mousemove", follow);
      window.removeEventListener("mouseup", finish);
      container.style.cursor = pointerStyle;
    };
    container.addEventListener("mousemove", follow);
    window.addEventListener("mouseup", finish);
    return stop;
  }, [startWidth, container]);

  const start = () => setStartWidth((running) => running ?? options.width);
  return { isResizing: startWidth !== undefined, start };
}
