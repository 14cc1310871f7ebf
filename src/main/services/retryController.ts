/*
 * Keeps a generation number, a count of used delays and one timer in a closure. Callers take a
 * number from beginAttempt, which makes earlier numbers stale, and pass it back to the other
 * methods.
 */
import { log } from "../logging/log";

/** Repeats a fetch after growing delays, and tells a superseded attempt that it no longer counts. */
export function createRetryController(source: string, delays: readonly number[]) {
  let generation = 0;
  let retryAttempt = 0;
  let retryTimer: NodeJS.Timeout | undefined;

  const cancelRetry = () => clearTimeout(retryTimer);
  const isCurrent = (attempt: number) => attempt === generation;

  return {
    beginAttempt(): number {
      cancelRetry();
      return ++generation;
    },
    isCurrent,
    resetBudget(): void {
      retryAttempt = 0;
    },
    retryIfCurrent(attempt: number, retry: () => void): void {
      if (!isCurrent(attempt)) return;
      const delayMs = delays[retryAttempt];
      // With delays [2000, 10000], the third failure finds no entry and stops, until resetBudget
      // starts the count again.
      if (delayMs === undefined) {
        log.warn(source, "giving up until the next refresh", { attempts: retryAttempt });
        return;
      }
      retryAttempt++;
      log.info(source, "retrying", { attempt: retryAttempt, delayMs });
      retryTimer = setTimeout(() => {
        if (isCurrent(attempt)) retry();
      }, delayMs);
    },
    cancelRetry,
  };
}
