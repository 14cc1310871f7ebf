import type { BrowserWindow } from "electron";
import { log } from "../logging/log";
import { createFloatingWindow } from "./floatingWindow";
import { overlay, setOverlayIntent, WINDOW_NAME } from "./overlay";
import { forgetStreams, sendFirstValues } from "./overlayFeed";
import { rememberPlace, resolveBoundsForShow } from "./overlayPlace";

/** A page that has loaded still needs a moment before it listens. */
const FIRST_PUSH_MS = 50;

/** Shows the subtitles without taking the focus from the meeting. `onLost` is called when their page has crashed. */
export function showTranscriptOverlay(onLost: () => void): void {
  const { window } = overlay;
  if (window) log.info("Windows", "overlay shown", { window: WINDOW_NAME, reused: true });
  (window ?? openWindow(onLost)).showInactive();
}

function openWindow(onLost: () => void): BrowserWindow {
  const bounds = resolveBoundsForShow();
  const window = createFloatingWindow("transcript", WINDOW_NAME, bounds, { onLost });
  overlay.hold(window);
  log.info("Windows", "overlay created", { window: WINDOW_NAME, width: bounds.width, height: bounds.height });
  passClicks(window, true);
  rememberPlace(window);
  window.webContents.once("did-finish-load", () => setTimeout(sendFirstValues, FIRST_PUSH_MS));
  window.once("closed", () => log.info("Windows", "overlay destroyed", { window: WINDOW_NAME }));
  return window;
}

/** Lets clicks through to the window below, or takes them. The page hears of the mouse's moves either way. */
export function passClicks(window: BrowserWindow, pass: boolean): void {
  if (pass) window.setIgnoreMouseEvents(true, { forward: true });
  else window.setIgnoreMouseEvents(false);
}

export function hideTranscriptOverlay(): void {
  const { window } = overlay;
  if (!window?.isVisible()) return;
  log.info("Windows", "overlay hidden", { window: WINDOW_NAME });
  window.hide();
}

/** The meeting is over: the next one begins with the subtitles showing, and with streams of its own. */
export function closeTranscriptOverlay(): void {
  overlay.close();
  forgetStreams();
  setOverlayIntent("auto");
}

export function openTranscriptDevTools(): void {
  overlay.window?.webContents.openDevTools({ mode: "detach" });
}
