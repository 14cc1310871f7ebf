import { type CSSProperties, type PointerEvent, useRef } from "react";
import type { ResizeEdge } from "../../common/ipcContract";
import { usePress } from "./usePress";

/*
 * The floating windows have no frame to take them by. Their pages tell the main process when the user pulls, and that
 * finds out where to.
 */

interface Pull {
  start: () => void;
  move: () => void;
  end: () => void;
}

/** Tells of moves at most once for each picture of the display. */
function usePull({ start, move, end }: Pull) {
  const frame = useRef(0);
  return usePress({
    start: () => start(),
    move() {
      frame.current ||= requestAnimationFrame(() => {
        frame.current = 0;
        move();
      });
    },
    end() {
      cancelAnimationFrame(frame.current);
      frame.current = 0;
      end();
    },
  });
}

interface DragApi {
  dragStart(): void;
  dragMove(): void;
  dragEnd(): void;
}

/** Moves the window by the element that gets the answered handlers. */
export function useDraggableWindow({ dragStart, dragMove, dragEnd }: DragApi) {
  const { handlers, isPressed } = usePull({ start: dragStart, move: dragMove, end: dragEnd });
  return { ...handlers, getIsDragging: isPressed };
}

const CURSORS: Record<ResizeEdge, CSSProperties["cursor"]> = {
  n: "ns-resize",
  s: "ns-resize",
  e: "ew-resize",
  w: "ew-resize",
  ne: "nesw-resize",
  sw: "nesw-resize",
  nw: "nwse-resize",
  se: "nwse-resize",
};

interface ResizeApi {
  resizeStart(edge: ResizeEdge): void;
  resizeMove(): void;
  resizeEnd(): void;
}

/** Sizes the window by the handles that get the answered props. */
export function useResizableWindow({ resizeStart, resizeMove, resizeEnd }: ResizeApi) {
  const edge = useRef<ResizeEdge>("se");
  const { handlers, isPressed } = usePull({
    start: () => resizeStart(edge.current),
    move: resizeMove,
    end: resizeEnd,
  });
  const getResizeProps = (pulled: ResizeEdge) => ({
    ...handlers,
    onPointerDown(event: PointerEvent) {
      // What the handle lies on would move the window.
      event.stopPropagation();
      edge.current = pulled;
      handlers.onPointerDown(event);
    },
    style: { cursor: CURSORS[pulled] },
  });
  return { getResizeProps, getIsResizing: isPressed };
}
