import { pathToFileURL } from "node:url";
import { app } from "./app";
import { autoUpdater } from "./autoUpdater";
import { startBrowser } from "./browser";
import { adoptWindow, BrowserWindow } from "./browserWindow";
import { commandLine } from "./commandLine";
import { startComputer } from "./computer";
import { control, serveControl } from "./control";
import { deskRoutes, showDesk } from "./desk";
import { dialog } from "./dialog";
import { ipcMain } from "./ipcMain";
import { Menu, MenuItem, setDefaultMenu } from "./menu";
import { nativeImage } from "./nativeImage";
import { net } from "./net";
import { followLink, shell } from "./opening";
import { options } from "./options";
import { protocol, servePages } from "./protocol";
import { safeStorage } from "./safeStorage";
import { session } from "./session";
import { clipboard, nativeTheme, powerMonitor, screen, systemPreferences } from "./system";
import { Tray } from "./tray";
import { WebContents } from "./webContents";

const webContents = {
  getAllWebContents: (): WebContents[] => [...WebContents.all],
  fromId: (id: number): WebContents | undefined => [...WebContents.all].find((page) => page.id === id),
};

export {
  app,
  autoUpdater,
  BrowserWindow,
  clipboard,
  dialog,
  ipcMain,
  Menu,
  MenuItem,
  nativeImage,
  nativeTheme,
  net,
  powerMonitor,
  protocol,
  safeStorage,
  screen,
  session,
  shell,
  systemPreferences,
  Tray,
  webContents,
};

/** For the program beside this file; no application imports it. */
export const developmentShell = {
  async launch(root: string, main: string, switches: string[]): Promise<void> {
    app.prepare(root);
    commandLine.take(switches);
    setDefaultMenu();
    startComputer();
    await import(pathToFileURL(main).href);
    if (options.openedWith) control.openAddress(options.openedWith);

    const port = await servePages({ ...deskRoutes, sync: answerSync });
    const chromium = await startBrowser(app.getPath("userData"), port, adoptWindow, followLink);
    chromium.process.on("exit", (code) => {
      console.error(`shell: the browser has ended (${code})`);
      app.exit(1);
    });
    for (const signal of ["SIGINT", "SIGTERM", "SIGHUP"]) process.on(signal, () => app.quit());
    if (process.send) serveControl(chromium);
    else showDesk(port);
    app.becomeReady();
  },
};

/** Only a request can make a page wait for the main process. */
async function answerSync(token: string, message: string): Promise<Response> {
  const page = [...WebContents.all].find((page) => page.token === token);
  if (!page) return new Response(null, { status: 403 });
  const headers = { "access-control-allow-origin": "*" };
  return Response.json({ value: await page.hear(JSON.parse(message)) }, { headers });
}
