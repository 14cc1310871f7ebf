import { type PointerEvent, useRef, useState } from "react";
import { usePress } from "../page/usePress";

const SWIPE_DISMISS_PX = 80;

/** How far the pill has been pushed aside, and null while nobody holds it. Pushed far enough, it is gone. */
export function useSwipe(onSwipedAway: () => void) {
  const startX = useRef(0);
  const [offset, setOffset] = useState<number | null>(null);
  const distance = (event: PointerEvent) => event.clientX - startX.current;

  const { handlers } = usePress({
    start(event) {
      startX.current = event.clientX;
      setOffset(0);
    },
    move: (event) => setOffset(distance(event)),
    end(event) {
      setOffset(null);
      if (Math.abs(distance(event)) >= SWIPE_DISMISS_PX) onSwipedAway();
    },
  });
  return { offset, handlers };
}
