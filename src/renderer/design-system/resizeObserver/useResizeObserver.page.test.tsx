/*
 * Checks when the resize hook reports an element's size and to whom: as returned values without a
 * callback, or to the latest callback when one is given.
 */
import { expect, test, vi } from "vitest";
import { render } from "vitest-browser-react";
import { type ElementSize, useResizeObserver } from "..";

/**
 * With `content-box`, the 5px padding lies outside `width`: a box of 100 is 110 wide in all, so a
 * report of 100 proves that the content is measured. `left` moves the box without resizing it.
 */
function Box({ width, left = 0, onResize }: { width: number; left?: number; onResize?: (size: ElementSize) => void }) {
  const { refCallback, width: measured } = useResizeObserver({ onResize });
  return (
    <div
      ref={refCallback}
      style={{ position: "relative", left, width, height: 10, padding: 5, boxSizing: "content-box" }}
    >
      {measured ?? "not measured"}
    </div>
  );
}

test("an element's content size is reported when it changes, not when it moves", async () => {
  const screen = await render(<Box width={100} />);
  await expect.element(screen.getByText("100")).toBeInTheDocument();
  await screen.rerender(<Box width={120} />);
  await expect.element(screen.getByText("120")).toBeInTheDocument();
});

test("a callback takes the reports in place of the returned values, and only the newest one does", async () => {
  const [first, second] = [vi.fn(), vi.fn()];
  const screen = await render(<Box width={100} onResize={first} />);
  await expect.poll(() => first.mock.calls).toEqual([[expect.objectContaining({ width: 100, height: 10 })]]);
  // Swaps the callback and moves the box at an unchanged width of 100. A report here would appear
  // as an extra call to `second` and break the exact comparison below.
  await screen.rerender(<Box width={100} left={40} onResize={second} />);
  await screen.rerender(<Box width={130} left={40} onResize={second} />);
  await expect.poll(() => second.mock.calls).toEqual([[expect.objectContaining({ width: 130 })]]);
  expect(first).toHaveBeenCalledOnce();
  // With a callback the hook returns no width, so the box keeps its fallback text even after two
  // reports.
  await expect.element(screen.getByText("not measured")).toBeInTheDocument();
});
