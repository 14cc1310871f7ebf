import { randomUUID } from "node:crypto";
import { readFileSync } from "node:fs";
import type { DevToolsSession } from "./chromium";
import type { PageMessage } from "./ipcMain";
import { bridgeWorld, linkWorlds, pageWorld } from "./pageSide";
import { pageServer } from "./protocol";

const WORLD = "bridge";

/** The way between a page's bridge script, which runs in a world of its own, and the main process. */
export class Bridge {
  #session: DevToolsSession | undefined;
  #contextId: number | undefined;

  /** The token names the page in its synchronous requests. */
  constructor(
    private readonly script: string,
    private readonly token: string,
    private readonly hear: (message: PageMessage) => void,
  ) {}

  install(session: DevToolsSession, frameId: string): void {
    this.#session = session;
    session.on("Runtime.executionContextCreated", ({ context }) => {
      if (context.name === WORLD && context.auxData?.frameId === frameId) this.#contextId = context.id;
    });
    session.on("Runtime.executionContextDestroyed", ({ executionContextId }) => {
      if (executionContextId === this.#contextId) this.#contextId = undefined;
    });
    session.on("Runtime.executionContextsCleared", () => {
      this.#contextId = undefined;
    });
    session.on("Runtime.bindingCalled", ({ name, payload }) => {
      if (name === "shellSend") this.hear(JSON.parse(payload));
    });

    const [toPage, toBridge] = [randomUUID(), randomUUID()];
    const args = [process.platform, pageServer, this.token].map((text) => JSON.stringify(text)).join();
    const inPages = (body: string) => `if (window === top && location.protocol === "http:") {${body}\n}`;
    session.send("Runtime.addBinding", { name: "shellSend", executionContextName: WORLD });
    session.send("Page.addScriptToEvaluateOnNewDocument", {
      source: inPages(`(${pageWorld})((${linkWorlds})("${toPage}", "${toBridge}"))`),
    });
    session.send("Page.addScriptToEvaluateOnNewDocument", {
      worldName: WORLD,
      source: inPages(`
        const { process, require } = (${bridgeWorld})((${linkWorlds})("${toBridge}", "${toPage}"), ${args});
        const module = { exports: {} };
        ((require, module, exports, process, global) => {${readFileSync(this.script, "utf8")}
        })(require, module, module.exports, process, globalThis);`),
    });
  }

  /** What a page without a running bridge script is told is lost, as in Electron. */
  tell(message: unknown): void {
    if (this.#contextId === undefined) return;
    const expression = `shellReceive(${JSON.stringify(message)})`;
    this.#session?.send("Runtime.evaluate", { contextId: this.#contextId, expression, silent: true });
  }
}
