import { expect, test } from "vitest";
import { balanceToGains } from "./mixGains";

test.each([
  [0.915, { translated: 1, originalDucked: 0.0289 }],
  [0.5, { translated: 1, originalDucked: 1 }],
  [0.25, { translated: 0.25, originalDucked: 1 }],
  [-1, { translated: 0, originalDucked: 1 }],
  [1.5, { translated: 1, originalDucked: 0 }],
])("a balance of %f mixes %o", (balance, gains) => {
  const { translated, originalDucked } = balanceToGains(balance);
  expect([translated, originalDucked]).toEqual([
    expect.closeTo(gains.translated, 10),
    expect.closeTo(gains.originalDucked, 10),
  ]);
});
