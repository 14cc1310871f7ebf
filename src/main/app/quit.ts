import { setTimeout as wait } from "node:timers/promises";
import { app } from "electron";
import { markQuitting } from "../instance/lifecycle";
import { shutdownLogging } from "../logging/initLogging";
import { log } from "../logging/log";
import { stopReplayAndRecording } from "../replay";
import { trayIcon } from "../tray/trayIcon";
import { sendToRenderer } from "../windows/mainWindow";
import { runAllSteps, runStepsNow, type Step } from "./steps";

type QuitReason = "user quit" | "system quit";

let quitReason: QuitReason | undefined;

/** Ends a running meeting in good order. May take a few seconds. Every step runs, whatever becomes of the others. */
const teardownSteps: Step[] = [
  { name: "tell the main window", run: () => sendToRenderer("exit-requested") },
  { name: "let the page end its meeting", run: () => wait(300) },
  { name: "replay and recordings", run: stopReplayAndRecording },
];

/** The very last steps. The process may end right after them, so none may leave work for later. */
const finalSteps: Step[] = [
  { name: "let windows close", run: markQuitting },
  { name: "log the reason", run: () => log.info("Lifecycle", "app quitting", { reason: quitReason ?? "external" }) },
  { name: "replay and recordings", run: stopReplayAndRecording },
  { name: "tray animation", run: () => trayIcon.stop() },
  { name: "log", run: shutdownLogging },
];

const warn = (err: unknown, step: string) => log.warn("Exit", "cleanup warning", { err, step });

let teardown: Promise<void> | undefined;

function gracefulTeardown(): Promise<void> {
  teardown ??= runAllSteps(teardownSteps, warn);
  return teardown;
}

async function quit(reason: QuitReason): Promise<void> {
  quitReason = reason;
  await gracefulTeardown();
  app.quit();
}

/** The user chose to quit. */
export const handleExit = () => quit("user quit");

/** Quits that come from elsewhere, such as the system's menu, wait for the teardown as well. */
export function installQuitListener(): void {
  app.on("before-quit", (event) => {
    if (teardown) {
      runStepsNow(finalSteps, warn);
      return;
    }
    event.preventDefault();
    void quit("system quit");
  });
}
