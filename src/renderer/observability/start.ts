import { startDetectors, stopDetectors } from "./detectors";
import { initSentryRenderer } from "./pageReports";

let isStarted = false;

/** Begins before the user's choice is known: only the client of the error service waits for it. */
export function startDiduvObservability(): void {
  if (isStarted) return;
  isStarted = true;
  void initSentryRenderer();
  startDetectors();
}

export function stopDiduvObservability(): void {
  isStarted = false;
  stopDetectors();
}
