import { focusMainWindow, sendToStartedRenderer } from "../windows/mainWindow";

/** Shows the introduction, also in a window that has to be opened for it first. */
export function openOnboarding(): void {
  sendToStartedRenderer("show-onboarding");
  focusMainWindow();
}
