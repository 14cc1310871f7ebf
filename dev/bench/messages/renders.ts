/** As much of React's own records as tells which components were drawn. */
interface Fiber {
  flags: number;
  child: Fiber | null;
  sibling: Fiber | null;
  /** The record of the drawing before. */
  alternate: Fiber | null;
  /** The page's element, for a record that stands for one. */
  stateNode: unknown;
}

/** Set where a component's function ran. */
const PERFORMED_WORK = 1;

let drawn = new Set<Element>();

/** The turns whose components React has run since the last call, whether or not anything came of it. */
export function takeDrawnTurns(): number {
  const { size } = drawn;
  drawn = new Set();
  return size;
}

/** The turn that a component stands for or belongs to; none for a list of them. */
function turnOf(fiber: Fiber | null): Element | null {
  for (let at = fiber; at; at = at.child) {
    if (at.stateNode instanceof Element) return at.stateNode.closest("article.message");
    if (at.child?.sibling) return null;
  }
  return null;
}

/** What a drawing has left alone still hangs on the same record as before. */
function visit(fiber: Fiber): void {
  if (fiber.flags & PERFORMED_WORK) {
    const turn = turnOf(fiber);
    if (turn) drawn.add(turn);
  }
  if (fiber.child === fiber.alternate?.child) return;
  for (let child = fiber.child; child; child = child.sibling) visit(child);
}

// React reports to its developer tools in builds for users, too, if they are there before it loads.
Object.assign(window, {
  __REACT_DEVTOOLS_GLOBAL_HOOK__: {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_renderer: number, root: { current: Fiber }) => visit(root.current),
    onCommitFiberUnmount: () => {},
    onPostCommitFiberRoot: () => {},
  },
});
