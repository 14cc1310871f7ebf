import { app } from "electron";
import { findDeeplinkInArgv } from "../deeplink/links";
import { deeplinks } from "../deeplink/queue";
import { focusMainWindow } from "../windows/mainWindow";
import { startAgainFor } from "./quit";

/** Ends this process when the application already runs; that instance is handed this one's command line. */
export function claimInstance(): void {
  if (app.requestSingleInstanceLock()) return;
  app.quit();
  app.exit(0);
}

/** Takes what the system and later launches hand over. */
export function listenForLinks(): void {
  app.on("open-url", (event, address) => {
    event.preventDefault();
    if (!startAgainFor(address)) deeplinks.receive(address);
  });
}

export function listenForLaunches(): void {
  // Without a listener the application would end with its last window instead of living on in the tray.
  app.on("window-all-closed", () => {});
  app.on("activate", () => comeForward(null));
  app.on("second-instance", (_event, args) => comeForward(findDeeplinkInArgv(args)));
}

function comeForward(link: string | null): void {
  if (startAgainFor(link)) return;
  focusMainWindow();
  if (link) deeplinks.receive(link);
}
