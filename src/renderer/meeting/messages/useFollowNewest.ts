import { type RefObject, useLayoutEffect, useRef, useState } from "react";

const AT_BOTTOM_THRESHOLD_PX = 16;

/** Keeps a scrolled element at its end for as long as its reader is there. */
class Follower {
  /** Where the end was when it was last looked at. */
  #knownBottom = 0;

  constructor(
    private readonly element: Element,
    private readonly onChange: (isFollowing: boolean) => void,
  ) {}

  get #bottom(): number {
    return this.element.scrollHeight - this.element.clientHeight;
  }

  /** The content or the visible part has another size. Whoever stood at the old end follows, and whoever the end has come to. */
  resized = (): void => {
    const end = Math.min(this.#knownBottom, this.#bottom);
    this.#knownBottom = this.#bottom;
    this.#follow(end);
  };

  scrolled = (): void => this.#follow(this.#knownBottom);

  showEnd = (): void => {
    this.#knownBottom = this.#bottom;
    if (this.element.scrollTop < this.#knownBottom) this.element.scrollTop = this.#knownBottom;
    this.onChange(true);
  };

  #follow(end: number): void {
    if (this.element.scrollTop >= end - AT_BOTTOM_THRESHOLD_PX) this.showEnd();
    else this.onChange(false);
  }
}

/** Follows the end of `scroller` while `content`, inside it, grows. */
export function useFollowNewest(scroller: RefObject<HTMLElement | null>, content: RefObject<HTMLElement | null>) {
  const [isFollowing, setFollowing] = useState(true);
  const follower = useRef<Follower>(null);

  useLayoutEffect(() => {
    const current = new Follower(scroller.current!, setFollowing);
    follower.current = current;
    scroller.current!.addEventListener("scroll", current.scrolled, { passive: true });
    // Told between layout and paint, also of changes that no text causes: fonts, or the window's size.
    const sizes = new ResizeObserver(current.resized);
    sizes.observe(scroller.current!);
    sizes.observe(content.current!);
    return () => {
      scroller.current?.removeEventListener("scroll", current.scrolled);
      sizes.disconnect();
    };
  }, [scroller, content]);

  return { isFollowing, showNewest: () => follower.current?.showEnd() };
}
