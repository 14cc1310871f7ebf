import { BrowserWindow } from "electron";
import { resolveUiLocalePreference } from "../../common/i18n/locales";
import { changeMainLanguage } from "../i18n/mainText";
import { systemLocale } from "../i18n/systemLocale";
import { getUiLocalePreference } from "../i18n/uiLocalePref";
import { sendTo } from "../ipc";
import { echoSetting } from "../settings/registry";
import { appState, patchAppState } from "../state/appState";
import { onAppStateChanged } from "../state/hub";
import { refreshTrayTooltip } from "../tray/tray";
import { getMainWindow } from "../windows/mainWindow";
import { getWindowTitle } from "../windows/titles";

export function resolveCurrentUiLocale(): void {
  patchAppState({ uiLocale: resolveUiLocalePreference(getUiLocalePreference(), systemLocale()) });
}

/** Brings everything the application shows into the language that the user's preference means now. */
export async function refreshUiLocale(): Promise<void> {
  const preference = getUiLocalePreference();
  resolveCurrentUiLocale();
  const { uiLocale } = appState();
  await changeMainLanguage(uiLocale);
  refreshTrayTooltip();
  getMainWindow()?.setTitle(getWindowTitle());
  onAppStateChanged();
  for (const window of BrowserWindow.getAllWindows()) {
    if (!window.isDestroyed()) sendTo(window.webContents, "i18n:locale-changed", uiLocale);
  }
  echoSetting("uiLocalePreference", preference);
}
