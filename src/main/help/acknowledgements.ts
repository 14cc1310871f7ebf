import { BrowserWindow } from "electron";
import { t } from "../i18n/mainText";
import { ACKNOWLEDGEMENTS, ENGINE_LICENCES, ownFileAddress } from "../ipc/ownPages";
import { log } from "../logging/log";
import { loadAppIcon } from "../windows/appIcon";
import { openExternal } from "../windows/openExternal";
import { watchWindow } from "../windows/watchWindow";

let ackWindow: BrowserWindow | null = null;

/** Shows what the application is made of. The page needs nothing from the main process, and gets nothing. */
export function showAcknowledgements(): void {
  if (ackWindow) {
    ackWindow.show();
    ackWindow.focus();
    return;
  }
  const window = openPage(ACKNOWLEDGEMENTS);
  ackWindow = window;
  window.on("closed", () => {
    ackWindow = null;
  });
  window.webContents.setWindowOpenHandler(({ url }) => {
    if (url === ownFileAddress(ENGINE_LICENCES)) openPage(ENGINE_LICENCES);
    else if (url.startsWith("https://"))
      openExternal(url).catch((err) => log.warn("Help", "could not open the browser", { err }));
    return { action: "deny" };
  });
}

function openPage(file: string): BrowserWindow {
  const window = new BrowserWindow({
    width: 700,
    height: 800,
    minWidth: 400,
    minHeight: 200,
    icon: loadAppIcon(),
    title: t("window.acknowledgements.title"),
    webPreferences: { sandbox: true, contextIsolation: true, nodeIntegration: false },
  });
  watchWindow(window, "acknowledgements");
  // The page's own title is always English.
  window.on("page-title-updated", (event) => event.preventDefault());
  // `watchWindow` logs a failed load.
  window.loadURL(ownFileAddress(file)).catch(() => {});
  return window;
}
