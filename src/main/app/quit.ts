import { setTimeout as wait } from "node:timers/promises";
import { app, BrowserWindow, powerMonitor } from "electron";
import { stopTeamsPolling } from "../accounts/microsoft/polling";
import { audioMute } from "../audioMute";
import { deeplinks } from "../deeplink/queue";
import { stopMeetingDetection } from "../detection";
import { closeNotificationPill } from "../floating/notificationPill";
import { closeTranscriptOverlay } from "../floating/overlayWindow";
import { closePlaybackPill } from "../floating/playbackPill";
import { markQuitting, takeQuitBack } from "../instance/lifecycle";
import { shutdownLogging } from "../logging/initLogging";
import { log } from "../logging/log";
import { stopReplayAndRecording } from "../replay";
import { stopTranscriptMcp } from "../toolServer";
import { trayIcon } from "../tray/trayIcon";
import { getUpdateStatus, installUpdate, stopCheckInterval } from "../updater";
import { ensureWindow, sendToRenderer } from "../windows/mainWindow";
import { runAllSteps, runStepsNow, type Step } from "./steps";
import { ownArguments } from "./switches";

type QuitReason = "user quit" | "system quit" | "update install";

/** How long the update client may take to end the application after it has reported a failure. */
const LATE_QUIT_MS = 1000;

let quitReason: QuitReason | undefined;

/** Ends a running meeting in good order. May take a few seconds. Every step runs, whatever becomes of the others. */
const teardownSteps: Step[] = [
  { name: "tell the main window", run: () => sendToRenderer("exit-requested") },
  { name: "let the page end its meeting", run: () => wait(300) },
  { name: "meeting audio", run: () => audioMute.unmute() },
  { name: "mute helper", run: () => audioMute.cleanup() },
  { name: "replay and recordings", run: stopReplayAndRecording },
  { name: "subtitles", run: closeTranscriptOverlay },
];

/** The very last steps. The process may end right after them, so none may leave work for later. */
const finalSteps: Step[] = [
  { name: "let windows close", run: markQuitting },
  { name: "log the reason", run: () => log.info("Lifecycle", "app quitting", { reason: quitReason ?? "external" }) },
  { name: "replay and recordings", run: stopReplayAndRecording },
  { name: "Teams", run: stopTeamsPolling },
  { name: "meeting detection", run: stopMeetingDetection },
  { name: "meeting prompt", run: closeNotificationPill },
  { name: "playback pill", run: closePlaybackPill },
  { name: "subtitles", run: closeTranscriptOverlay },
  { name: "update checks", run: stopCheckInterval },
  { name: "transcript tools", run: () => stopTranscriptMcp() },
  { name: "tray animation", run: () => trayIcon.stop() },
  { name: "mute helper", run: () => audioMute.cleanup() },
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

/** What came during the teardown for an update. The installer starts the new version without it. */
let linkBeforeInstall: string | null = null;

/**
 * Takes a start or a link that comes while the application quits, and answers whether it did: another run begins for it
 * right after this one. After an update the installer starts the application.
 */
export function startAgainFor(link: string | null): boolean {
  if (!teardown) return false;
  if (quitReason === "update install") {
    linkBeforeInstall = link ?? linkBeforeInstall;
    return link !== null;
  }
  app.relaunch({ args: [...ownArguments(process.argv).slice(1), ...(link ? ["--", link] : [])] });
  return true;
}

/** The user chose to quit. */
export const handleExit = () => quit("user quit");

/** Ends everything as a quit does, and leaves the rest to the installer, which starts the new version. */
export async function handleUpdateInstall(): Promise<void> {
  // A second press would take the first one's install for a failed one, and open the window again.
  if (getUpdateStatus().kind !== "downloaded" || quitReason === "update install") return;
  quitReason = "update install";
  markQuitting();
  await gracefulTeardown();
  // Meanwhile the user may have quit, which installs it as well.
  if (quitReason !== "update install") return;
  for (const window of BrowserWindow.getAllWindows()) if (!window.isDestroyed()) window.destroy();
  // A meeting goes first. And a check during the teardown may have changed what there is to install.
  if (linkBeforeInstall || !installUpdate()) goOnAfterAll();
}

/**
 * Run when the update client reports a failure. Everything may have been torn down for the new version by then; without
 * a way back the application would run on without a window. Some failures still end it, a moment later.
 */
export function recoverFromFailedInstall(): void {
  if (quitReason !== "update install") return;
  // Not sooner: the page that is there now has ended its meeting for good.
  void teardown?.then(() => setTimeout(goOnAfterAll, LATE_QUIT_MS));
}

function goOnAfterAll(): void {
  if (quitReason !== "update install") return;
  quitReason = undefined;
  teardown = undefined;
  takeQuitBack();
  ensureWindow();
  if (linkBeforeInstall) deeplinks.receive(linkBeforeInstall);
  linkBeforeInstall = null;
}

/** Quits that come from elsewhere, such as the system's menu, wait for the teardown as well. */
export function installQuitListener(): void {
  // A Mac's log-out. It would stop if the request to quit, which follows, were cancelled for the teardown.
  powerMonitor.on("shutdown", () => {
    if (!teardown) void quit("system quit");
  });
  app.on("before-quit", (event) => {
    if (teardown) {
      runStepsNow(finalSteps, warn);
      return;
    }
    event.preventDefault();
    void quit("system quit");
  });
}
