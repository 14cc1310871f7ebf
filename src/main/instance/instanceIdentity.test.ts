import { expect, test } from "vitest";
import { getInstanceColor, getInstanceIdentity } from "./instanceIdentity";

test.each([
  [{ VCA_INSTANCE_LABEL: "Mac 2" }, "Mac 2", "c2"],
  [{ VCA_INSTANCE_KEY: " qa-7 ", VCA_INSTANCE_LABEL: "Lab" }, "qa-7", "ab"],
  [{ VCA_INSTANCE_LABEL: "!?" }, "!?", "??"],
])("%j names an instance %s with the badge %s", (env, identity, badgeText) => {
  expect(getInstanceIdentity(env, false)).toMatchObject({ identity, badgeText });
});

test("users' builds and unnamed instances carry no marker", () => {
  expect(getInstanceIdentity({ VCA_INSTANCE_KEY: "qa" }, true)).toEqual({});
  expect(getInstanceIdentity({ VCA_INSTANCE_KEY: "  " }, false)).toEqual({});
});

test.each([
  ["dev", "#86a8e8"],
  // Its hash lies above 2^31.
  ["test-2", "#e589b4"],
])("the instance %s is marked %s", (key, color) => {
  expect(getInstanceColor(key)).toBe(color);
});
