import type { DesktopApi } from "../common/bridges";

declare global {
  interface Window {
    desktopAPI?: DesktopApi;
  }
}

/** The main window's road to the main process; absent in the floating pages and in tests that give none. */
export function desktop(): DesktopApi | undefined {
  return typeof window === "undefined" ? undefined : window.desktopAPI;
}
