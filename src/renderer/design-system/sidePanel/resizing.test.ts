/*
 * Checks the two pure width rules with tables, without rendering anything.
 */
import { expect, test } from "vitest";
import { panelSize } from "./context";
import { widthAt } from "./resizing";

// The container is 1000 px wide. From the right edge 605 gives 395, just 15 from the default of
// 380, and snaps; 604 gives 396 and stays.
test.each([
  ["follows the pointer", 700, {}, 300],
  ["keeps fractions", 699.5, {}, 300.5],
  ["snaps to the default within 15 px", 605, {}, 380],
  ["but no further", 604, {}, 396],
  ["stops at the maximum", 400, {}, 450],
  ["stops at the minimum", 800, {}, 250],
  ["limits before it snaps", 800, { defaultWidth: 240 }, 250],
  ["measures from the left for a panel there", 300, { anchor: "left" } as const, 300],
])("the panel's width %s", (_, x, rule, width) => {
  expect(widthAt(x, 1000, { minWidth: 250, maxWidth: 450, defaultWidth: 380, anchor: "right", ...rule })).toBe(width);
});

// In the last row 300 is both limits at once, and the minimum is asked first.
test.each([
  [200, 200, 450, "min"],
  [250, 200, 450, "tiny"],
  [251, 200, 450, "custom"],
  [450, 200, 450, "max"],
  [300, 300, 300, "min"],
])("a panel %i px wide between %i and %i px is of the size %s", (width, minWidth, maxWidth, size) => {
  expect(panelSize({ width, minWidth, maxWidth, reducedContentThreshold: 250 })).toBe(size);
});
