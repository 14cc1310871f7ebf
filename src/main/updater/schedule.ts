import { net } from "electron";

const CHECK_INTERVAL_MS = 6 * 60 * 60 * 1000;
const RETRY_MS = 5 * 60 * 1000;

let checkTimer: NodeJS.Timeout | undefined;
/** Lasts until the next regular look, so that each is repeated once. */
let retryTimer: NodeJS.Timeout | undefined;

export function startCheckInterval(look: () => void): void {
  checkTimer = setInterval(() => {
    clearInterval(retryTimer);
    retryTimer = undefined;
    look();
  }, CHECK_INTERVAL_MS);
}

/** A computer that wakes up looks before its network is back, and would offer no update for hours. */
export function lookAgainSoon(look: () => void): void {
  retryTimer ??= setInterval(() => {
    if (!net.isOnline()) return;
    clearInterval(retryTimer);
    look();
  }, RETRY_MS);
}

export function stopCheckInterval(): void {
  clearInterval(checkTimer);
  clearInterval(retryTimer);
}
