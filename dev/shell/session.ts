import type { Protocol } from "../../node_modules/playwright-core/types/protocol";
import { commandLine } from "./commandLine";

type CheckHandler = (page: unknown, permission: string, origin: string, details: object) => boolean;

/** Electron's names of the permissions that a page can be granted here. */
const permissions: Record<string, Protocol.Browser.PermissionType[]> = {
  "clipboard-read": ["clipboardReadWrite"],
  "clipboard-sanitized-write": ["clipboardSanitizedWrite"],
  geolocation: ["geolocation"],
  media: ["audioCapture", "videoCapture"],
  notifications: ["notifications"],
  "speaker-selection": ["speakerSelection"],
};

class Session {
  #check: CheckHandler | null = null;

  setPermissionCheckHandler(handler: CheckHandler | null): void {
    this.#check = handler;
  }
  /** Chromium is told beforehand what a page may do, so no request ever comes up. */
  setPermissionRequestHandler(): void {}

  /** What the application would answer a page of this origin. */
  permissionsOf(page: unknown, origin: string): Protocol.Browser.PermissionType[] {
    const mayUse = (permission: string) => this.#check?.(page, permission, origin, { isMainFrame: true }) ?? true;
    return Object.keys(permissions)
      .filter(mayUse)
      .flatMap((permission) => permissions[permission]!);
  }

  async resolveProxy(): Promise<string> {
    const proxy = commandLine.getSwitchValue("proxy-server");
    return proxy ? `PROXY ${proxy}` : "DIRECT";
  }
}

const defaultSession = new Session();
export const session = { defaultSession, fromPartition: (): Session => defaultSession };
