import { pathToFileURL } from "node:url";
import { app } from "./app";
import { BrowserWindow } from "./browserWindow";
import { ipcMain } from "./ipcMain";
import { protocol } from "./protocol";

export { app, BrowserWindow, ipcMain, protocol };

/** For the program beside this file; no application imports it. */
export const developmentShell = {
  async launch(root: string, main: string): Promise<void> {
    app.prepare(root);
    await import(pathToFileURL(main).href);
    await app.start();
  },
};
