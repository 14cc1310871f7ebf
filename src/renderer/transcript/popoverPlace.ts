const POPOVER_W = 220;
/** With the longest texts; the popover is placed before it is drawn. */
const POPOVER_H_ESTIMATE = 145;
const GAP = 6;
const MARGIN = 8;

/** Above the button where there is room, else below it, and always inside the page. */
export function placePopover(button: DOMRect, page: { width: number; height: number }): { left: number; top: number } {
  const above = button.top - POPOVER_H_ESTIMATE - GAP;
  const top = above >= MARGIN ? above : button.bottom + GAP;
  return {
    left: Math.max(MARGIN, Math.min(button.right - POPOVER_W, page.width - POPOVER_W - MARGIN)),
    top: Math.max(MARGIN, Math.min(top, page.height - POPOVER_H_ESTIMATE - MARGIN)),
  };
}
