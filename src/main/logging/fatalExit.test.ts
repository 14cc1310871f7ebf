import { expect, test, vi } from "vitest";
import { registerPreFatalExitHook, runPreFatalExitHooks } from "./fatalExit";

test("hooks that fail or hang keep neither the others nor the end of the process", async () => {
  const lastWords = vi.fn();
  registerPreFatalExitHook(() => {
    throw new Error("out of order");
  });
  registerPreFatalExitHook(() => new Promise(() => {}));
  registerPreFatalExitHook(lastWords);
  await runPreFatalExitHooks();
  expect(lastWords).toHaveBeenCalledOnce();
});
