import { vi } from "vitest";

/** Waits for something that takes milliseconds on an idle machine, and seconds on one that runs every test at once. */
export const until = <T>(check: () => T | Promise<T>) => vi.waitUntil(check, { interval: 10, timeout: 20_000 });

/** The same for expectations: waits until none fails. */
export const eventually = <T>(check: () => T | Promise<T>) => vi.waitFor(check, { timeout: 20_000 });
