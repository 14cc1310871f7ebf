import { release } from "node:os";

/** The system's version as its user knows it. */
export const osVersion = (): string => process.getSystemVersion?.() ?? release();

const SYSTEMS: Partial<Record<NodeJS.Platform, string>> = { darwin: "macOS", win32: "Windows" };

/** "macos", "windows" or "linux", which stands for every other system. */
export const companionOs = (): string => SYSTEMS[process.platform]?.toLowerCase() ?? "linux";

/** What an error can depend on. Nothing of it names the computer. */
export const systemContexts = () => ({
  os: { name: SYSTEMS[process.platform] ?? process.platform, version: osVersion() },
  device: { arch: process.arch },
  runtime: { name: "Electron", version: process.versions.electron },
});

export const companionUserAgent = (version: string): string =>
  `Orvel-Diduv-Companion/${version} (${SYSTEMS[process.platform] ?? process.platform}; Electron/${process.versions.electron ?? "unknown"})`;
