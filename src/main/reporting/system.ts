import { release } from "node:os";

/** The system's version as its user knows it. */
export const osVersion = (): string => process.getSystemVersion?.() ?? release();

const SYSTEMS: Partial<Record<NodeJS.Platform, string>> = { darwin: "macOS", win32: "Windows" };

/** "macos", "windows" or "linux", which stands for every other system. */
export const companionOs = (): string => SYSTEMS[process.platform]?.toLowerCase() ?? "linux";

export const companionUserAgent = (version: string): string =>
  `Orvel-Diduv-Companion/${version} (${SYSTEMS[process.platform] ?? process.platform}; Electron/${process.versions.electron ?? "unknown"})`;
