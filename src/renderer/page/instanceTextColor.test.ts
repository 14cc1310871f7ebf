import { expect, test } from "vitest";
import { getInstanceTextColor } from "./instanceTextColor";

test.each([
  ["#1d4ed8", "#ffffff"],
  ["#FDE047", "#000000"],
  // The first grey on which black is easier to read.
  ["#757575", "#ffffff"],
  ["#767676", "#000000"],
  ["#fff", "#000000"],
  ["navy", "#000000"],
  [null, "#000000"],
])("on %s the text is %s", (background, text) => {
  expect(getInstanceTextColor(background)).toBe(text);
});
