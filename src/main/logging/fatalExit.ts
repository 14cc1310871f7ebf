import { setTimeout as wait } from "node:timers/promises";

const PRE_FATAL_HOOK_TIMEOUT_MS = 2000;

type Hook = () => Promise<unknown> | unknown;

const hooks: Hook[] = [];

/** Adds what has to happen before an uncaught exception ends the process. */
export function registerPreFatalExitHook(hook: Hook): void {
  hooks.push(hook);
}

/** Runs all hooks at once and waits for them, but never longer than two seconds. */
export async function runPreFatalExitHooks(): Promise<void> {
  if (hooks.length === 0) return;
  const settled = Promise.allSettled(hooks.map(async (hook) => hook()));
  await Promise.race([settled, wait(PRE_FATAL_HOOK_TIMEOUT_MS, undefined, { ref: false })]);
}
