/**
 * What runs inside each page. The functions here are sent to the browser as text: each stands alone and gets what it
 * needs as arguments.
 *
 * A bridge script has a world of its own in the page: the document is shared, objects are not. Calls cross between the
 * two worlds as events of the document, which deliver at once and copy plain data; functions and promises travel as
 * numbers.
 */
import type { PageMessage } from "./ipcMain";

type Callable = (...args: unknown[]) => unknown;
type Packed = unknown;

export interface WorldLink {
  pack(value: unknown): Packed;
  unpack(value: Packed): unknown;
  tell(message: unknown): void;
  /** Takes what the other world tells and the link does not know itself. */
  hear(listener: (message: unknown) => void): void;
}

export function linkWorlds(here: string, there: string): WorldLink {
  const functions: Callable[] = [];
  const numbers = new WeakMap<Callable, number>();
  const promises = new Map<number, { resolve(value: unknown): void; reject(error: unknown): void }>();
  let lastPromise = 0;
  let answer: { value?: Packed; error?: Packed } | undefined;
  let other: (message: unknown) => void = () => {};

  const tell = (detail: unknown) => void document.dispatchEvent(new CustomEvent(there, { detail }));

  const pack = (value: unknown): Packed => {
    if (typeof value === "function") {
      const known = numbers.get(value as Callable) ?? functions.push(value as Callable) - 1;
      numbers.set(value as Callable, known);
      return { call: known };
    }
    if (value instanceof Promise) {
      const settle = ++lastPromise;
      value.then(
        (result) => tell({ settle, value: pack(result) }),
        (error) => tell({ settle, error: pack(error) }),
      );
      return { settle };
    }
    if (value instanceof Error) return { name: value.name, message: value.message };
    if (Array.isArray(value)) return { list: value.map(pack) };
    if (value && Object.getPrototypeOf(value)?.constructor?.name === "Object") {
      return { members: Object.entries(value).map(([name, member]) => [name, pack(member)]) };
    }
    return { plain: value };
  };

  const unpack = (packed: Packed): unknown => {
    const value = packed as Record<string, unknown>;
    if ("call" in value) {
      return (...args: unknown[]) => {
        tell({ call: value.call, args: args.map(pack) });
        const { value: result, error } = answer ?? {};
        answer = undefined;
        if (error) throw unpack(error);
        return result && unpack(result);
      };
    }
    if ("settle" in value) {
      return new Promise((resolve, reject) => promises.set(value.settle as number, { resolve, reject }));
    }
    if ("message" in value) return Object.assign(new Error(value.message as string), { name: value.name });
    if ("list" in value) return Object.freeze((value.list as Packed[]).map(unpack));
    if ("members" in value) {
      const members = (value.members as [string, Packed][]).map(([name, member]) => [name, unpack(member)]);
      return Object.freeze(Object.fromEntries(members));
    }
    return value.plain;
  };

  document.addEventListener(here, (event) => {
    const message = (event as CustomEvent).detail;
    if ("call" in message) {
      try {
        tell({ answer: { value: pack(functions[message.call]!(...message.args.map(unpack))) } });
      } catch (error) {
        tell({ answer: { error: pack(error) } });
      }
    } else if ("answer" in message) answer = message.answer;
    else if ("settle" in message) {
      const promise = promises.get(message.settle);
      promises.delete(message.settle);
      if (message.error) promise?.reject(unpack(message.error));
      else promise?.resolve(unpack(message.value));
    } else other(message);
  });

  return {
    pack,
    unpack,
    tell,
    hear: (listener) => {
      other = listener;
    },
  };
}

/** The page's own world: gives it what the bridge script publishes. */
export function pageWorld(link: WorldLink): void {
  link.hear((message) => {
    const { publish, value } = message as { publish: string; value: Packed };
    Object.defineProperty(window, publish, { value: link.unpack(value), enumerable: true });
  });
}

/** The bridge script's world: answers `require("electron")` for a sandboxed bridge script. */
export function bridgeWorld(link: WorldLink, platform: string, server: string, token: string) {
  type Listener = (event: unknown, ...args: unknown[]) => void;
  const world = globalThis as unknown as {
    shellSend(message: string): void;
    shellReceive(message: {
      channel?: string;
      args?: [unknown?][];
      id?: number;
      value?: unknown;
      error?: string;
    }): void;
  };
  const listeners = new Map<string, Listener[]>();
  const waiting = new Map<number, { resolve(value: unknown): void; reject(error: Error): void }>();
  let lastId = 0;

  // Electron knows where the cursor is on the screen; here only the page can tell.
  let pointer: PageMessage["pointer"];
  for (const event of ["pointerdown", "pointermove", "pointerup"] as const) {
    const note = ({ clientX: x, clientY: y }: PointerEvent) => {
      pointer = { x, y };
    };
    window.addEventListener(event, note, { capture: true, passive: true });
  }

  const write = (kind: PageMessage["kind"], channel: string, args: unknown[], id?: number) => {
    // Refuses functions and the like, as Electron does; JSON would drop them silently.
    const copies = structuredClone(args);
    const message = { kind, id, channel, args: copies.map((value) => (value === undefined ? [] : [value])), pointer };
    pointer = undefined;
    return JSON.stringify(message);
  };

  const ipcRenderer = {
    send: (channel: string, ...args: unknown[]) => world.shellSend(write("send", channel, args)),
    invoke(channel: string, ...args: unknown[]) {
      const id = ++lastId;
      return new Promise((resolve, reject) => {
        waiting.set(id, { resolve, reject });
        world.shellSend(write("invoke", channel, args, id));
      });
    },
    sendSync(channel: string, ...args: unknown[]) {
      const request = new XMLHttpRequest();
      // The content policy lets the application's pages ask their own origin only, which the same server answers.
      request.open("POST", `${location.port ? server : ""}/.shell/sync?${token}`, false);
      request.send(write("sync", channel, args));
      return JSON.parse(request.responseText).value;
    },
    on(channel: string, listener: Listener) {
      listeners.set(channel, [...(listeners.get(channel) ?? []), listener]);
      return ipcRenderer;
    },
    once(channel: string, listener: Listener) {
      const once: Listener = (...args) => {
        ipcRenderer.removeListener(channel, once);
        listener(...args);
      };
      return ipcRenderer.on(channel, once);
    },
    removeListener(channel: string, listener: Listener) {
      const left = [...(listeners.get(channel) ?? [])];
      const at = left.lastIndexOf(listener);
      if (at >= 0) left.splice(at, 1);
      listeners.set(channel, left);
      return ipcRenderer;
    },
    off: (channel: string, listener: Listener) => ipcRenderer.removeListener(channel, listener),
    removeAllListeners(channel: string) {
      listeners.delete(channel);
      return ipcRenderer;
    },
  };

  world.shellReceive = ({ channel, args = [], id, value, error }) => {
    if (id !== undefined) {
      const request = waiting.get(id);
      waiting.delete(id);
      if (error === undefined) request?.resolve(value);
      else request?.reject(new Error(error));
      return;
    }
    const event = { sender: ipcRenderer };
    for (const listener of listeners.get(channel!) ?? []) listener(event, ...args.map(([argument]) => argument));
  };

  const contextBridge = {
    exposeInMainWorld(publish: string, value: unknown) {
      link.tell({ publish, value: link.pack(value) });
    },
  };

  const modules: Record<string, unknown> = { electron: { contextBridge, ipcRenderer } };
  return {
    process: { platform, type: "renderer", sandboxed: true, contextIsolated: true, env: {}, versions: {} },
    require(name: string) {
      const found = modules[name.replace(/^electron\/(renderer|common)$/, "electron")];
      if (!found) throw new Error(`module not found: ${name}`);
      return found;
    },
  };
}
