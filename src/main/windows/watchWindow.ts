import type { BrowserWindow } from "electron";
import { log } from "../logging/log";

const ABORTED = -3;

/** Logs pages that fail to load and windows that stop responding. */
export function watchWindow(window: BrowserWindow, name: string): void {
  window.webContents.on("did-fail-load", (_event, errorCode, errorDescription, url, isMainFrame) => {
    // A load gives way to the next one.
    if (!isMainFrame || errorCode === ABORTED) return;
    log.error("Windows", "window failed to load", { window: name, errorCode, errorDescription, url });
  });
  window.on("unresponsive", () => log.warn("Windows", "window unresponsive", { window: name }));
}
