import { app, clipboard, dialog } from "electron";
import { handleIpc, handleSyncIpc, onIpc } from "../ipc";
import { setCurrentMid } from "../logging/log";
import { registerLoggingIpc } from "../logging/loggingIpc";
import { registerWindowControlsTheme } from "../windows/mainWindow";

/** Registers whatever the pages may ask or report. Each capability brings its own handlers; those without one follow. */
export function registerIpcHandlers(): void {
  registerWindowControlsTheme();
  registerLoggingIpc();
  onIpc("log:set-mid", (_sender, mid) => setCurrentMid(typeof mid === "string" && mid ? mid : undefined));
  onIpc("show-notification", (_sender, title, body) => {
    if (typeof title !== "string" || typeof body !== "string") return;
    void dialog.showMessageBox({ type: "warning", title, message: title, detail: body, buttons: ["OK"] });
  });
  handleIpc("get-app-version", () => app.getVersion());
  handleSyncIpc("clipboard:read-text", () => clipboard.readText());
  handleSyncIpc("clipboard:clear", () => clipboard.clear());
}
