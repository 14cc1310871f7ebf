import { renderTray } from "../tray/tray";

/** Run after every change that the tray shows. Everything that depends on the application's state follows here, at once. */
export function onAppStateChanged(): void {
  renderTray();
}
