import { contextBridge, ipcRenderer } from "electron";
import { type DesktopApi, mainWindowMembers } from "../common/bridges";
import type { SyncRequests } from "../common/ipcEnvelope";
import { forwardLogs } from "./forwardLogs";
import { buildMembers } from "./members";

/** The page needs the clipboard at once, but a sandboxed script has none of its own: it waits for the main process. */
function ask<C extends keyof SyncRequests>(channel: C): ReturnType<SyncRequests[C]> {
  return ipcRenderer.sendSync(channel);
}

const desktopAPI: DesktopApi = {
  ...buildMembers(mainWindowMembers),
  platform: process.platform,
  readClipboardText: () => ask("clipboard:read-text") ?? "",
  clearClipboard: () => void ask("clipboard:clear"),
};

contextBridge.exposeInMainWorld("desktopAPI", desktopAPI);
forwardLogs({ console: "console", error: "window.onerror", rejection: "unhandledrejection" });
