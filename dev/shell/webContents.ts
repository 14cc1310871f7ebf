import { randomUUID } from "node:crypto";
import { EventEmitter } from "node:events";
import { readFileSync } from "node:fs";
import type { Protocol } from "../../node_modules/playwright-core/types/protocol";
import type { DevToolsSession } from "./chromium";
import { type PageMessage, receive } from "./ipcMain";
import { bridgeWorld, linkWorlds, pageWorld } from "./pageSide";
import { fromBrowserAddress, toBrowserAddress } from "./protocol";

const BRIDGE = "bridge";
const LEVELS: Record<string, string> = { warning: "warning", error: "error", assert: "error", debug: "debug" };
const NET_ERRORS: Record<string, number> = {
  "net::ERR_FAILED": -2,
  "net::ERR_ABORTED": -3,
  "net::ERR_CONNECTION_RESET": -101,
  "net::ERR_CONNECTION_REFUSED": -102,
  "net::ERR_NAME_NOT_RESOLVED": -105,
  "net::ERR_INTERNET_DISCONNECTED": -106,
};

const all = new Map<string, WebContents>();

/** The page that a synchronous request came from, by the secret name it was given. */
export const pageOfToken = (token: string): WebContents | undefined => all.get(token);

let lastId = 0;

/** One page of the application: a mirror that answers at once, and the orders to the real page in their sequence. */
export class WebContents extends EventEmitter {
  readonly id = ++lastId;
  readonly token = randomUUID();
  readonly mainFrame = new MainFrame(this);
  #session: DevToolsSession | undefined;
  #attached: (session: DevToolsSession) => void = () => {};
  readonly #ready = new Promise<DevToolsSession>((resolve) => {
    this.#attached = resolve;
  });
  #frameId = "";
  #bridgeContext: number | undefined;
  #address = "";
  #loading = false;
  #destroyed = false;

  constructor(private readonly bridgeScript?: string) {
    super();
    this.setMaxListeners(0);
    all.set(this.token, this);
  }

  /** Takes over the browser's page while it still waits to start. */
  attach(session: DevToolsSession, frameId: string): void {
    this.#session = session;
    this.#frameId = frameId;
    session
      .on("Runtime.executionContextCreated", ({ context }) => {
        if (context.name === BRIDGE && context.auxData?.frameId === frameId) this.#bridgeContext = context.id;
      })
      .on("Runtime.executionContextDestroyed", ({ executionContextId }) => {
        if (executionContextId === this.#bridgeContext) this.#bridgeContext = undefined;
      })
      .on("Runtime.executionContextsCleared", () => {
        this.#bridgeContext = undefined;
      })
      .on("Runtime.bindingCalled", ({ payload }) => this.hear(JSON.parse(payload)))
      .on("Runtime.consoleAPICalled", (call) => this.#console(call))
      .on("Runtime.exceptionThrown", ({ exceptionDetails: { exception, text, url = "", lineNumber } }) =>
        this.#report("error", `${text} ${exception?.description ?? ""}`.trim(), url, lineNumber + 1),
      )
      .on("Log.entryAdded", ({ entry }) =>
        this.#report(LEVELS[entry.level] ?? "info", entry.text, entry.url ?? "", entry.lineNumber ?? 0),
      )
      .on("Page.frameStartedLoading", (frame) => frame.frameId === frameId && this.#setLoading(true))
      .on("Page.frameStoppedLoading", (frame) => frame.frameId === frameId && this.#setLoading(false))
      .on("Page.frameNavigated", ({ frame }) => {
        if (frame.id !== frameId) return;
        this.#address = fromBrowserAddress(frame.url + (frame.urlFragment ?? ""));
        if (!frame.unreachableUrl) this.emit("did-navigate", {}, this.#address, 200, "OK");
      })
      .on("Page.domContentEventFired", () => this.emit("dom-ready", {}))
      .on("Page.loadEventFired", () => this.emit("did-finish-load", {}));
    void session.send("Page.enable");
    void session.send("Runtime.enable");
    void session.send("Log.enable");
    if (this.bridgeScript) this.#installBridge(session, this.bridgeScript);
    void session.send("Runtime.runIfWaitingForDebugger");
    this.#attached(session);
  }

  #installBridge(session: DevToolsSession, file: string): void {
    const [toPage, toBridge] = [randomUUID(), randomUUID()];
    const args = [process.platform, `/.shell/sync?${this.token}`].map((text) => JSON.stringify(text)).join();
    const inPages = (body: string) => `if (window === top && location.href !== "about:blank") {${body}\n}`;
    void session.send("Runtime.addBinding", { name: "shellSend", executionContextName: BRIDGE });
    void session.send("Page.addScriptToEvaluateOnNewDocument", {
      source: inPages(`(${pageWorld})((${linkWorlds})("${toPage}", "${toBridge}"))`),
    });
    void session.send("Page.addScriptToEvaluateOnNewDocument", {
      worldName: BRIDGE,
      source: inPages(`
        const { process, require } = (${bridgeWorld})((${linkWorlds})("${toBridge}", "${toPage}"), ${args});
        const module = { exports: {} };
        ((require, module, exports, process, global) => {${readFileSync(file, "utf8")}
        })(require, module, module.exports, process, globalThis);`),
    });
  }

  hear(message: PageMessage): unknown {
    return receive(this, message);
  }

  #console({ type, args, stackTrace }: Protocol.Runtime.consoleAPICalledPayload): void {
    const text = args.map(({ value, description }) => (value === undefined ? (description ?? "") : String(value)));
    const { url = "", lineNumber = -1 } = stackTrace?.callFrames[0] ?? {};
    this.#report(LEVELS[type] ?? "info", text.join(" "), url, lineNumber + 1);
  }

  #report(level: string, message: string, address: string, lineNumber: number): void {
    const sourceId = fromBrowserAddress(address);
    this.emit("console-message", { level, message, lineNumber, sourceId, frame: this.mainFrame });
  }

  #setLoading(loading: boolean): void {
    if (loading === this.#loading) return;
    this.#loading = loading;
    this.emit(loading ? "did-start-loading" : "did-stop-loading", {});
  }

  async loadURL(address: string): Promise<void> {
    this.#address = address;
    this.#loading = true;
    const session = await this.#ready;
    const loaded = new Promise<void>((resolve) => this.once("did-finish-load", () => resolve()));
    const { errorText } = await session.send("Page.navigate", { url: toBrowserAddress(address) });
    if (!errorText) return loaded;
    const code = NET_ERRORS[errorText] ?? -2;
    const description = errorText.replace("net::", "");
    this.emit("did-fail-load", {}, code, description, address, true, 1, 1);
    throw Object.assign(new Error(`${description} (${code}) loading '${address}'`), { errno: code, code: description });
  }

  send(channel: string, ...args: unknown[]): void {
    if (this.#destroyed) throw new TypeError("Object has been destroyed");
    this.#tell({ channel, args: args.map((value) => (value === undefined ? [] : [value])) });
  }

  answer(answer: { id?: number; value?: unknown; error?: string }): void {
    if (!this.#destroyed) this.#tell(answer);
  }

  /** A message to a page that has no bridge yet is lost, as in Electron. */
  #tell(message: unknown): void {
    if (this.#bridgeContext === undefined) return;
    void this.#session?.send("Runtime.evaluate", {
      contextId: this.#bridgeContext,
      expression: `shellReceive(${JSON.stringify(message)})`,
      silent: true,
    });
  }

  getURL = (): string => this.#address;
  isLoading = (): boolean => this.#loading;
  isDestroyed = (): boolean => this.#destroyed;

  /** Runs an order on the real page, once there is one. */
  async order<T>(run: (session: DevToolsSession) => Promise<T>): Promise<T> {
    return run(await this.#ready);
  }

  markDestroyed(): void {
    if (this.#destroyed) return;
    this.#destroyed = true;
    all.delete(this.token);
    this.emit("destroyed");
  }
}

class MainFrame {
  readonly parent = null;
  readonly top = this;
  constructor(private readonly page: WebContents) {}

  get url(): string {
    return this.page.getURL();
  }

  get origin(): string {
    return this.url.match(/^[^:]+:\/\/[^/?#]*/)?.[0] ?? "null";
  }
}
