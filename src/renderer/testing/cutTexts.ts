/** Rounding, and letters that reach a little beyond their line. */
const TOLERANCE_PX = 2;

/**
 * Texts below an element that don't fit where they stand: cut off by a box, or reaching out of one that can be seen. One
 * that is shortened on purpose says all of it in its `title`.
 */
export function cutTexts(root: Element): string[] {
  const walker = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
  const cut = new Set<string>();
  while (walker.nextNode()) {
    const node = walker.currentNode as Text;
    const box = node.parentElement!;
    if (node.data.trim() && box.title !== node.data && isShown(box) && isCut(node)) cut.add(node.data);
  }
  return [...cut];
}

/** Texts for screen readers alone stand in a box of one pixel. */
const isShown = (element: Element) =>
  element.checkVisibility({ visibilityProperty: true }) && element.clientWidth !== 1 && element.tagName !== "title";

function isCut(node: Text): boolean {
  const range = document.createRange();
  range.selectNodeContents(node);
  const text = range.getBoundingClientRect();
  const page = new DOMRect(0, 0, innerWidth, innerHeight);
  let outermost = text;
  let scrolls = { x: false, y: false };
  for (let box = node.parentElement; box; box = box.parentElement) {
    const style = getComputedStyle(box);
    if (style.display === "inline" || style.display === "contents") continue;
    scrolls = { x: scrolls.x || canScroll(style.overflowX), y: scrolls.y || canScroll(style.overflowY) };
    if (isEdge(style)) {
      outermost = box.getBoundingClientRect();
      if (isOutside(text, outermost, scrolls)) return true;
    }
    // A menu that reaches out of the window has an end that nobody sees, whatever can be scrolled in it.
    if (style.position === "fixed") return isOutside(outermost, page, { x: false, y: false });
    if (style.position === "absolute") return isOutside(outermost, page, { x: false, y: true });
  }
  return isOutside(text, page, scrolls);
}

const canScroll = (overflow: string) => overflow === "auto" || overflow === "scroll";

const isEdge = ({ overflowX, overflowY, backgroundColor, borderTopWidth }: CSSStyleDeclaration) =>
  overflowX !== "visible" ||
  overflowY !== "visible" ||
  backgroundColor !== "rgba(0, 0, 0, 0)" ||
  borderTopWidth !== "0px";

const isOutside = (text: DOMRect, box: DOMRect, scrolls: { x: boolean; y: boolean }) =>
  (!scrolls.x && (text.left < box.left - TOLERANCE_PX || text.right > box.right + TOLERANCE_PX)) ||
  (!scrolls.y && (text.top < box.top - TOLERANCE_PX || text.bottom > box.bottom + TOLERANCE_PX));
