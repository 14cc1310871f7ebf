/*
 * Renders the drag handle and works out from which edge the width is measured. A press starts the
 * drag, and new widths go out through `onWidthChange`; the caller has to pass them back as
 * `width`, since none is kept here.
 */
import { Direction } from "radix-ui";
import type { MouseEvent } from "react";
import { cn } from "../classNames";
import { type Anchor, type ResizingOptions, useResizing } from "./resizing";

export interface SidePanelResizerProps extends Omit<ResizingOptions, "minWidth" | "maxWidth" | "anchor"> {
  minWidth?: number;
  maxWidth?: number;
  /** The edge of the container at which the panel sits. */
  anchor?: Anchor;
}

/** The handle on the panel's edge that changes its width. */
export function Resizer({ minWidth = 250, maxWidth = 450, anchor = "right", ...options }: SidePanelResizerProps) {
  const isRtl = Direction.useDirection() === "rtl";
  // Right to left swaps the sides: a panel anchored "right" is measured from the left edge, so a
  // pointer at 260 px means a width of 260.
  const mirrored = anchor === "right" ? "left" : "right";
  const { isResizing, start } = useResizing({ ...options, minWidth, maxWidth, anchor: isRtl ? mirrored : anchor });

  const handlePress = (event: MouseEvent) => {
    if (isResizing) return;
    // Keeps the press from starting a text selection while the pointer is dragged.
    event.preventDefault();
    start();
  };
  return (
    <div
      className={cn(
        "SidePanelResizer",
        isResizing && "is-resizing",
        isRtl && "is-rtl",
        anchor === "left" && "is-anchor-left",
      )}
      data-testid="side-panel-resize-handle"
      role="slider"
      tabIndex={0}
      aria-label="Resize panel"
      aria-orientation="vertical"
      aria-valuenow={options.width}
      aria-valuemin={minWidth}
      aria-valuemax={maxWidth}
      onMouseDown={handlePress}
    />
  );
}
