import { type RefObject, useLayoutEffect, useRef, useState } from "react";

const AT_BOTTOM_THRESHOLD_PX = 16;

/** Keeps a scrolled element at its end for as long as its reader is there. */
class Follower {
  /** Where the end was when it was last looked at. */
  #knownBottom = 0;

  constructor(
    private readonly element: HTMLElement,
    private readonly onChange: (isFollowing: boolean) => void,
  ) {}

  /** Until the answered function is called. */
  follow(content: Element): () => void {
    this.element.addEventListener("scroll", this.#check, { passive: true });
    // Told between layout and paint, also of changes that no text causes: fonts, or the window's size.
    const sizes = new ResizeObserver(this.#check);
    sizes.observe(this.element);
    sizes.observe(content);
    return () => {
      this.element.removeEventListener("scroll", this.#check);
      sizes.disconnect();
    };
  }

  showEnd(): void {
    this.element.scrollTop = this.element.scrollHeight;
    this.#knownBottom = this.element.scrollTop;
    this.#changeTo(true);
  }

  #check = (): void => {
    const bottom = this.element.scrollHeight - this.element.clientHeight;
    // Whoever stood at the old end follows to the new one, and so does whoever the end has come to.
    const end = Math.min(this.#knownBottom, bottom);
    this.#knownBottom = bottom;
    if (this.element.scrollTop >= end - AT_BOTTOM_THRESHOLD_PX) this.showEnd();
    else this.#changeTo(false);
  };

  #changeTo(isFollowing: boolean): void {
    // The browser keeps the text still for whoever reads further up, but must not hold anyone back from the end.
    this.element.style.overflowAnchor = isFollowing ? "none" : "auto";
    this.onChange(isFollowing);
  }
}

/** Follows the end of `scroller` while `content`, inside it, grows. */
export function useFollowNewest(scroller: RefObject<HTMLElement | null>, content: RefObject<HTMLElement | null>) {
  const [isFollowing, setFollowing] = useState(true);
  const follower = useRef<Follower>(null);

  useLayoutEffect(() => {
    follower.current = new Follower(scroller.current!, setFollowing);
    return follower.current.follow(content.current!);
  }, [scroller, content]);

  return { isFollowing, showNewest: () => follower.current?.showEnd() };
}
