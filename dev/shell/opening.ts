import { existsSync } from "node:fs";
import { dirname } from "node:path";
import { pathToFileURL } from "node:url";
import { openInBrowser } from "./browser";
import { machine } from "./options";

/** Every address, file and folder that the application has opened, in order. */
export const opened: string[] = [];

/** Electron's `shell`. Everything opens in the Chromium that shows the application, so that signing in works there. */
export const shell = {
  async openExternal(address: string): Promise<void> {
    if (machine.openingFails) throw new Error(machine.openingFails);
    opened.push(address);
    // Other schemes belong to other programs, such as the system's settings.
    if (/^https?:/.test(address)) await openInBrowser(address);
  },

  /** Answers the failure's text, or an empty one. */
  async openPath(path: string): Promise<string> {
    if (machine.openingFails) return machine.openingFails;
    if (!existsSync(path)) return "Failed to open path";
    opened.push(path);
    await openInBrowser(pathToFileURL(path).href);
    return "";
  },

  showItemInFolder(path: string): void {
    opened.push(path);
    void openInBrowser(pathToFileURL(dirname(path)).href);
  },

  beep(): void {},
};
