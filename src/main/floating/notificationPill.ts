import { screen } from "electron";
import type { NotificationPillState } from "../../common/ipcContract";
import type { Rect } from "../../common/settings";
import { getInstanceIdentity } from "../instance/instanceIdentity";
import { onIpc, sendTo } from "../ipc";
import { log } from "../logging/log";
import { createFloatingWindow, WindowSlot } from "./floatingWindow";

/*
 * The banner that offers to translate a meeting which was found on this computer. What an answer means is the business
 * of whoever shows it.
 */

const PILL_WIDTH = 344;
const PILL_HEIGHT = 64;
/** Room around the pill for its shadow, and for the button that sits on its corner. */
const GUTTER = 16;
/** Below the top of the work area. */
const PILL_INSET = 16;
const WINDOW_WIDTH = PILL_WIDTH + 2 * GUTTER;
const WINDOW_HEIGHT = PILL_HEIGHT + 2 * GUTTER;
const WINDOW_NAME = "notificationPill";

const pill = new WindowSlot();
/** Sent to a page that starts. */
let lastState: NotificationPillState | null = null;
/** The page reports late that it has drawn a prompt, perhaps one that was withdrawn by then. */
let isWanted = false;
let onCloseCallback: (() => void) | undefined;

/** Called when the window closes and takes an unanswered prompt with it. */
export function setNotificationPillCloseHandler(callback: () => void): void {
  onCloseCallback = callback;
}

/** Shows a prompt in place of the one before, as soon as the page has drawn it. */
export function showNotificationPill(prompt: NotificationPillState): void {
  const { identity, color } = getInstanceIdentity();
  const state = identity ? { ...prompt, instanceLabel: identity, instanceColor: color } : prompt;
  lastState = state;
  isWanted = true;
  const previous = pill.window;
  const reused = previous !== null && process.platform === "darwin";
  if (previous && !reused) log.info("Pill", "discarding previous window", { window: WINDOW_NAME });
  log.info("Pill", "show", { kind: prompt.kind, reused });
  if (reused) {
    // The primary display may be another one by now.
    previous.setBounds(topCenterBounds());
    sendTo(previous.webContents, "pill:state", state);
    return;
  }
  openWindow();
  previous?.destroy();
}

function openWindow(): void {
  const window = createFloatingWindow("notificationPill", WINDOW_NAME, topCenterBounds(), {
    hasShadow: true,
    roundedCorners: true,
    movable: false,
    // A click must not bring this application in front of the meeting's.
    focusable: false,
  });
  window.setIgnoreMouseEvents(true);
  pill.hold(window, () => {
    lastState = null;
    isWanted = false;
    onCloseCallback?.();
  });
}

export function topCenterBounds(): Rect {
  const { workArea } = screen.getPrimaryDisplay();
  return {
    x: workArea.x + Math.round((workArea.width - WINDOW_WIDTH) / 2),
    y: workArea.y + PILL_INSET,
    width: WINDOW_WIDTH,
    height: WINDOW_HEIGHT,
  };
}

export function hideNotificationPill(): void {
  isWanted = false;
  const { window } = pill;
  if (!window?.isVisible()) return;
  log.info("Pill", "hide", { window: WINDOW_NAME });
  window.setIgnoreMouseEvents(true);
  window.hide();
}

export function closeNotificationPill(): void {
  isWanted = false;
  pill.close();
}

export function registerPillIpc(): void {
  onIpc("pill:ready", ({ page }) => {
    if (lastState && page === pill.window?.webContents) sendTo(page, "pill:state", lastState);
  });
  onIpc("pill:content-rendered", ({ page }) => {
    const { window } = pill;
    if (!isWanted || page !== window?.webContents) return;
    if (!window.isVisible()) window.showInactive();
    window.setIgnoreMouseEvents(false);
    log.info("Pill", "visible and clickable", { window: WINDOW_NAME });
  });
}
