import { vi } from "vitest";

/** Waits for something that takes milliseconds on an idle machine, and seconds on one that runs every test at once. */
export const until = <T>(check: () => T | Promise<T>) => vi.waitUntil(check, { interval: 10, timeout: 20_000 });
