import { getActiveMicBundleIds } from "../../src/main/detection/micMonitor";
import type { Computer } from "../desktop/computer";
import { until } from "./until";

/** Holds the microphone on a Mac, but no meeting. */
export const DICTATION = "com.example.dictation";

/** A Mac's log tells of changes only, and what changes while it starts is lost: this waits until it tells of them. */
export async function hearsChanges(computer: Computer): Promise<void> {
  let isHeld = false;
  let changes = 0;
  // The first one may come from the past hour's log.
  await until(() => {
    computer.run(DICTATION, DICTATION in computer.state.applications ? null : { microphone: true });
    if (getActiveMicBundleIds().has(DICTATION) !== isHeld) changes++;
    isHeld = getActiveMicBundleIds().has(DICTATION);
    return changes === 2;
  });
}
