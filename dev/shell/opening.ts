import { existsSync } from "node:fs";
import { dirname } from "node:path";
import { pathToFileURL } from "node:url";
import { DEEPLINK_SCHEME } from "../../src/main/deeplink/links";
import { app } from "./app";
import { openInBrowser } from "./browser";
import { BrowserWindow } from "./browserWindow";
import { headless, machine } from "./options";

/** Every address, file and folder that the application has opened, in order. */
export const opened: string[] = [];

/** With a display the browser's window takes the focus by itself. */
async function browse(address: string): Promise<void> {
  if (headless) BrowserWindow.getFocusedWindow()?.blur();
  await openInBrowser(address);
}

/** A page in the browser follows a link. The application's own reach it as the system hands them over. */
export function followLink(address: string): boolean {
  if (!address.startsWith(`${DEEPLINK_SCHEME}:`)) return false;
  if (process.platform === "darwin") app.emit("open-url", { preventDefault() {} }, address);
  else app.emit("second-instance", {}, [process.execPath, app.getAppPath(), "--", address], process.cwd(), null);
  return true;
}

/** Electron's `shell`. Everything opens in the Chromium that shows the application, so that signing in works there. */
export const shell = {
  async openExternal(address: string): Promise<void> {
    if (machine.openingFails) throw new Error(machine.openingFails);
    opened.push(address);
    // Other schemes belong to other programs, such as the system's settings.
    if (/^https?:/.test(address)) await browse(address);
  },

  /** Answers the failure's text, or an empty one. */
  async openPath(path: string): Promise<string> {
    if (machine.openingFails) return machine.openingFails;
    if (!existsSync(path)) return "Failed to open path";
    opened.push(path);
    await browse(pathToFileURL(path).href);
    return "";
  },

  showItemInFolder(path: string): void {
    opened.push(path);
    void browse(pathToFileURL(dirname(path)).href);
  },

  beep(): void {},
};
