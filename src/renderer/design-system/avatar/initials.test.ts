import { expect, test } from "vitest";
import { initialsOf } from "./Avatar";

test.each([
  ["ada lovelace", "AL"],
  ["Ada", "AD"],
  ["Ada Byron Lovelace", "AL"],
  ["Ada ", "A"],
  [" Ada", "A"],
  ["", ""],
  ["𠮷田 太郎", "𠮷太"],
  ["🦊 Fox", "🦊F"],
])("the initials of %j are %j", (name, initials) => {
  expect(initialsOf(name)).toBe(initials);
});
