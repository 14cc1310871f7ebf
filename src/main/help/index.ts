import { shell } from "electron";
import { serviceSettings } from "../../common/serviceSettings";
import { handleIpc, onIpc } from "../ipc";
import { getCurrentLogFile, getLogsDir, log } from "../logging/log";
import { openExternal } from "../windows/openExternal";
import { showAcknowledgements } from "./acknowledgements";
import { applyCopyDebugInfo } from "./debugInfo";

/** The system answers with what went wrong, or with an empty text. */
async function openWithSystem(path: string, failure: string): Promise<void> {
  const reason = await shell.openPath(path);
  if (reason) log.error("Help", failure, { err: new Error(reason), path });
}

export function applyOpenLogFile(): void {
  const file = getCurrentLogFile();
  if (file) void openWithSystem(file, "could not open the log file");
  else log.warn("Help", "open log file requested but no log file is open yet");
}

export function applyShowLogsFolder(): void {
  const [file, folder] = [getCurrentLogFile(), getLogsDir()];
  if (file) shell.showItemInFolder(file);
  else if (folder) void openWithSystem(folder, "could not open the logs folder");
  else log.warn("Help", "show logs folder requested but the logs dir is unresolved");
}

export function applyOpenPrivacyPolicy(): void {
  openExternal(serviceSettings.privacyPolicy).catch((err) =>
    log.warn("Help", "could not open the privacy policy", { err }),
  );
}

export function registerHelpIpc({ onShowOnboarding }: { onShowOnboarding(): void }): void {
  handleIpc("help:copy-debug-info", applyCopyDebugInfo);
  onIpc("help:open-log-file", applyOpenLogFile);
  onIpc("window:open-log-file", applyOpenLogFile);
  onIpc("help:show-logs-folder", applyShowLogsFolder);
  onIpc("help:show-onboarding", onShowOnboarding);
  onIpc("help:open-acknowledgements", showAcknowledgements);
}
