import { EventEmitter } from "node:events";
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

/**
 * What tests that run in plain Node get for `import … from "electron"`: enough for modules to load and to keep their
 * files in a temporary folder. Whole roads through the application run in the development shell instead.
 */
const folder = mkdtempSync(join(tmpdir(), "diduv-test-"));
process.on("exit", () => rmSync(folder, { recursive: true, force: true }));

const paths: Record<string, string> = {};

export const app = Object.assign(new EventEmitter(), {
  isPackaged: false,
  getPath: (name: string) => paths[name] ?? join(folder, name === "userData" ? "" : name),
  setPath: (name: string, path: string) => {
    paths[name] = path;
  },
  getVersion: () => "1.0.0",
  getName: () => "Orvel Diduv",
  getSystemLocale: () => "en-US",
  getPreferredSystemLanguages: () => ["en-US"],
  getAppPath: () => join(import.meta.dirname, "../.."),
});

type Handler = (event: object, ...args: unknown[]) => unknown;
const handlers = new Map<string, Handler>();

/** `ask` plays a page: it sends a request as Electron would deliver it. */
export const ipcMain = Object.assign(new EventEmitter(), {
  handle: (channel: string, handler: Handler) => {
    if (handlers.has(channel)) throw new Error(`Attempted to register a second handler for '${channel}'`);
    handlers.set(channel, handler);
  },
  ask: async (event: object, channel: string, ...args: unknown[]) => {
    const handler = handlers.get(channel);
    if (!handler) throw new Error(`No handler registered for '${channel}'`);
    return handler(event, ...args);
  },
});
