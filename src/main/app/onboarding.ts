import { ensureWindow, focusMainWindow, sendToRenderer } from "../windows/mainWindow";

export function openOnboarding(): void {
  ensureWindow();
  focusMainWindow();
  sendToRenderer("show-onboarding");
}
