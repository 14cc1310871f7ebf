import { BrowserWindow, type BrowserWindowConstructorOptions } from "electron";
import { builtPath } from "../instance/paths";
import { type PageKind, registerPage } from "../ipc/pages";
import { watchWindow } from "./watchWindow";

/** Opens a window for one of the pages that have a bridge. The page itself can reach nothing but that. */
export function createPageWindow(
  page: PageKind,
  name: string,
  options: Omit<BrowserWindowConstructorOptions, "webPreferences">,
): BrowserWindow {
  const window = new BrowserWindow({
    ...options,
    webPreferences: {
      preload: builtPath("bridge", `${page}.cjs`),
      sandbox: true,
      contextIsolation: true,
      nodeIntegration: false,
      // A meeting goes on while its window is hidden.
      backgroundThrottling: false,
    },
  });
  registerPage(window.webContents, page);
  watchWindow(window, name);
  return window;
}
