import { expect, test } from "vitest";
import { listSteps, shownStep } from "./steps";

const MAC = { beganSignedOut: false, isMac: true, hasDiduvStyle: true };

test.each([
  [{ ...MAC, isMac: false, hasDiduvStyle: false }, ["meeting-app", "etiquette", "diagnostics"]],
  [MAC, ["meeting-app", "permissions", "diduv-style", "etiquette", "diagnostics"]],
  [
    { ...MAC, beganSignedOut: true, isMac: false },
    ["sign-in", "meeting-app", "diduv-style", "etiquette", "diagnostics"],
  ],
])("with %j the steps are %j", (circumstances, steps) => {
  expect(listSteps(circumstances)).toEqual(steps);
});

test("a step that is over, or has left the list, gives way to the next one", () => {
  const steps = listSteps({ ...MAC, beganSignedOut: true, hasDiduvStyle: false });
  expect(shownStep("sign-in", steps, false)).toBe("sign-in");
  expect(shownStep("sign-in", steps, true)).toBe("meeting-app");
  expect(shownStep("diduv-style", steps, true)).toBe("etiquette");
});
