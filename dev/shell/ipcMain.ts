import { EventEmitter } from "node:events";
import type { WebContents } from "./webContents";

/** What a bridge script sends. Each argument stands in a list of its own, empty for `undefined`, which JSON lacks. */
export interface PageMessage {
  kind: "send" | "invoke" | "sync";
  id?: number;
  channel: string;
  args: [unknown?][];
  /** Where the pointer is in the page, when it has moved since the last message. */
  pointer?: { x: number; y: number };
}

type Handler = (event: unknown, ...args: unknown[]) => unknown;

class IpcMain extends EventEmitter {
  readonly #handlers = new Map<string, Handler>();

  handle(channel: string, handler: Handler): void {
    if (this.#handlers.has(channel)) {
      throw new Error(`Attempted to register a second handler for '${channel}'`);
    }
    this.#handlers.set(channel, handler);
  }

  handleOnce(channel: string, handler: Handler): void {
    this.handle(channel, (event, ...args) => {
      this.removeHandler(channel);
      return handler(event, ...args);
    });
  }

  removeHandler(channel: string): void {
    this.#handlers.delete(channel);
  }

  async answer(channel: string, event: unknown, args: unknown[]): Promise<unknown> {
    const handler = this.#handlers.get(channel);
    if (!handler) throw new Error(`No handler registered for '${channel}'`);
    return handler(event, ...args);
  }
}

export const ipcMain = new IpcMain().setMaxListeners(0);

/**
 * Hands a page's message to its listeners. A question is answered into the page, a synchronous one by the result, which
 * the page waits for until a listener sets it.
 */
export function receive(sender: WebContents, { kind, id, channel, args: packed }: PageMessage): unknown {
  const args = packed.map(([value]) => value);
  const event = {
    type: "frame",
    sender,
    senderFrame: sender.mainFrame,
    processId: 1,
    frameId: 1,
    reply: (to: string, ...values: unknown[]) => sender.send(to, ...values),
  };
  if (kind === "sync") {
    return new Promise((resolve) => {
      Object.defineProperty(event, "returnValue", { set: resolve });
      if (!ipcMain.emit(channel, event, ...args)) resolve(undefined);
    });
  }
  if (kind === "send") return ipcMain.emit(channel, event, ...args);
  ipcMain.answer(channel, event, args).then(
    (value) => sender.isDestroyed() || sender.answer({ id, value }),
    (error) => {
      // Electron prints these too; the page sees the message only.
      console.error(`Error occurred in handler for '${channel}':`, error);
      if (!sender.isDestroyed()) sender.answer({ id, error: `Error invoking remote method '${channel}': ${error}` });
    },
  );
}
