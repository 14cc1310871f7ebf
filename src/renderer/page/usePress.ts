import { type PointerEvent, useRef } from "react";

type Listener = (event: PointerEvent) => void;

/** What happens from the press of the primary button until its release. */
interface Press {
  start: Listener;
  move: Listener;
  end: Listener;
}

/** Follows a press on an element wherever the pointer goes. Presses on buttons inside it are theirs. */
export function usePress({ start, move, end }: Press) {
  const isPressed = useRef(false);

  function release(event: PointerEvent): void {
    if (!isPressed.current) return;
    isPressed.current = false;
    end(event);
  }

  const handlers = {
    onPointerDown(event: PointerEvent): void {
      if (event.button !== 0 || (event.target as Element).closest("button")) return;
      capturePointer(event);
      isPressed.current = true;
      start(event);
    },
    onPointerMove(event: PointerEvent): void {
      if (!isPressed.current) return;
      // Another window may have got the release, and this one would follow the pointer for ever.
      if (event.buttons === 0) release(event);
      else move(event);
    },
    onPointerUp: release,
    onPointerCancel: release,
  };
  return { handlers, isPressed: () => isPressed.current };
}

/** Sends everything the pointer does to the pressed element, until the button is let go. */
export function capturePointer({ currentTarget, pointerId }: PointerEvent): void {
  try {
    currentTarget.setPointerCapture(pointerId);
  } catch {
    // The pointer is gone already; the press goes on without.
  }
}
