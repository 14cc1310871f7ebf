import { shell } from "electron";

/**
 * Opens an address in the system's browser. Only web pages: the system would start programs for other schemes. The
 * parser's own writing of the address goes out, so that nothing in it can mean something else to the system.
 */
export async function openExternal(address: string): Promise<void> {
  const url = new URL(address);
  if (url.protocol !== "https:") throw new Error(`Not a web page: ${url.protocol}`);
  await shell.openExternal(url.href);
}

const PRIVACY_PANES = {
  accessibility: "Privacy_Accessibility",
  screenRecording: "Privacy_ScreenCapture",
  fullDiskAccess: "Privacy_AllFiles",
};

/** Opens the page of macOS's settings on which the user allows the application something. */
export const openPrivacySettings = (pane: keyof typeof PRIVACY_PANES): Promise<void> =>
  shell.openExternal(`x-apple.systempreferences:com.apple.preference.security?${PRIVACY_PANES[pane]}`);
