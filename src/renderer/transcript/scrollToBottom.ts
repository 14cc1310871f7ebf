const MS_PER_PX = 0.5;
const MIN_MS = 300;
const MAX_MS = 1000;

/**
 * Glides to the end as it is now. More text may have come by the time it gets there: `onArrival` catches up with it, and
 * is all there is for a user who wants less motion.
 */
export function scrollToBottom(element: HTMLElement, onArrival: () => void): void {
  const start = element.scrollTop;
  const distance = element.scrollHeight - element.clientHeight - start;
  if (distance <= 0) return;
  if (matchMedia("(prefers-reduced-motion: reduce)").matches) {
    onArrival();
    return;
  }
  const duration = Math.min(MAX_MS, Math.max(MIN_MS, MS_PER_PX * distance));
  const began = performance.now();

  function glide(now: number): void {
    const progress = Math.min((now - began) / duration, 1);
    element.scrollTop = start + distance * (1 - (1 - progress) ** 3);
    if (progress < 1) requestAnimationFrame(glide);
    else onArrival();
  }
  requestAnimationFrame(glide);
}
