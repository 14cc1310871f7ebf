import { log } from "../logging/log";
import { resolveWindowsMicHolders } from "../nativeHelper/queries";
import type { HolderSource } from "./micMonitor";

const WINDOWS_POLL_INTERVAL_MS = 10_000;

/** On Windows the helper has to be asked who holds the microphone. */
export const pollMicHolders: HolderSource = (report) => {
  let held: ReadonlySet<string> = new Set();
  let missing: ReadonlySet<string> = new Set();
  let isAsking = false;

  async function poll(): Promise<void> {
    if (isAsking) return;
    isAsking = true;
    const answer = await resolveWindowsMicHolders();
    isAsking = false;
    if (timer === null) return;
    missing = newlyMissing(held, answer, missing);
    held = new Set([...held].filter((id) => answer.has(id) || missing.has(id)).concat(...answer));
    report(held);
  }

  log.info("MicMonitor", "started (windows poll)", { intervalS: WINDOWS_POLL_INTERVAL_MS / 1000 });
  let timer: NodeJS.Timeout | null = setInterval(poll, WINDOWS_POLL_INTERVAL_MS);
  void poll();

  return () => {
    log.info("MicMonitor", "stopping (windows poll)");
    clearInterval(timer!);
    timer = null;
  };
};

/** A holder is gone when two answers in a row lack it: a single failed query must not take a prompt away. */
function newlyMissing(held: ReadonlySet<string>, answer: ReadonlySet<string>, missing: ReadonlySet<string>) {
  return new Set([...held].filter((id) => !answer.has(id) && !missing.has(id)));
}
