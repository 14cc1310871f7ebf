import { EventEmitter } from "node:events";
import { mkdirSync, readFileSync } from "node:fs";
import { homedir, tmpdir } from "node:os";
import { join } from "node:path";
import type { Rectangle } from "electron";
import { Chromium } from "./chromium";
import { PAGE_HOSTS, servePages } from "./protocol";
import { pageOfToken, type WebContents } from "./webContents";

type Prevented = { preventDefault(): void };

class Application extends EventEmitter {
  name = "Electron";
  readonly isPackaged = false;
  readonly commandLine = new CommandLine();
  #root = "";
  #version = "";
  #ready = false;
  #quitting = false;
  readonly #folders = new Map<string, string>();
  #chromium: Chromium | undefined;
  readonly #targets = new Map<WebContents, string>();

  /** Reads what Electron's program reads before it runs an application. */
  prepare(root: string): void {
    const manifest = JSON.parse(readFileSync(join(root, "package.json"), "utf8"));
    this.#root = root;
    this.name = manifest.productName ?? manifest.name;
    this.#version = manifest.version;
    const appData = process.env.XDG_CONFIG_HOME ?? join(homedir(), ".config");
    this.#folders.set("home", homedir()).set("appData", appData).set("temp", tmpdir());
    this.#folders.set("userData", join(appData, this.name));
  }

  async start(): Promise<void> {
    const port = await servePages((request, response) => {
      const [path, token] = request.url!.split("?");
      if (path !== "/.shell/sync") return false;
      const page = pageOfToken(token ?? "");
      let text = "";
      request.setEncoding("utf8").on("data", (chunk) => {
        text += chunk;
      });
      request.on("end", () => {
        if (!page) return response.writeHead(403).end();
        response.end(JSON.stringify({ value: page.hear(JSON.parse(text)) }));
      });
      return true;
    });
    const profile = join(this.getPath("userData"), "Chromium");
    mkdirSync(profile, { recursive: true });
    const rules = [`MAP ${PAGE_HOSTS}:80 127.0.0.1:${port}`, this.commandLine.getSwitchValue("host-resolver-rules")];
    this.#chromium = new Chromium([
      "--headless",
      "--no-sandbox",
      "--remote-debugging-pipe",
      "--remote-debugging-port=0",
      "--no-startup-window",
      "--no-first-run",
      "--disable-background-networking",
      "--disable-component-update",
      "--disable-extensions",
      "--disable-sync",
      `--user-data-dir=${profile}`,
      ...this.commandLine.toList("host-resolver-rules"),
      `--host-resolver-rules=${rules.filter(Boolean).join(", ")}`,
    ]);
    const { browser } = this.#chromium;
    const opened = browser.send("Target.setAutoAttach", {
      autoAttach: true,
      waitForDebuggerOnStart: true,
      flatten: true,
      filter: [{ type: "page" }],
    });
    browser.on("Target.attachedToTarget", ({ sessionId, targetInfo }) => {
      const session = this.#chromium!.session(sessionId);
      const page = pageOfToken(targetInfo.url.split("#")[1] ?? "");
      if (!page) return void session.send("Runtime.runIfWaitingForDebugger");
      this.#targets.set(page, targetInfo.targetId);
      page.attach(session, targetInfo.targetId);
    });
    await opened;
    this.#ready = true;
    this.emit("ready", {});
  }

  openPage(page: WebContents, { x, y, width, height }: Rectangle): void {
    void this.#chromium!.browser.send("Target.createTarget", {
      url: `about:blank#${page.token}`,
      newWindow: true,
      left: x,
      top: y,
      width,
      height,
    });
  }

  closePage(page: WebContents): void {
    void page.order(() => this.#chromium!.browser.send("Target.closeTarget", { targetId: this.#targets.get(page)! }));
  }

  isReady = (): boolean => this.#ready;
  whenReady = (): Promise<void> =>
    this.#ready ? Promise.resolve() : new Promise((resolve) => this.once("ready", () => resolve()));
  getName = (): string => this.name;
  setName(name: string): void {
    this.name = name;
  }
  getVersion = (): string => this.#version;
  getAppPath = (): string => this.#root;
  getLocale = (): string => "en-US";
  getSystemLocale = (): string => Intl.DateTimeFormat().resolvedOptions().locale;
  getPreferredSystemLanguages = (): string[] => [this.getSystemLocale()];

  getPath(name: string): string {
    const found = this.#folders.get(name) ?? (name === "logs" ? join(this.getPath("userData"), "logs") : undefined);
    if (!found) throw new Error(`Failed to get '${name}' path`);
    return found;
  }

  setPath(name: string, path: string): void {
    this.#folders.set(name, path);
  }

  setAppLogsPath(path = join(this.getPath("userData"), "logs")): void {
    mkdirSync(path, { recursive: true });
    this.setPath("logs", path);
  }

  /** The browser's sandbox is a matter of how Chromium was installed. */
  enableSandbox(): void {}
  requestSingleInstanceLock = (): boolean => true;

  quit(): void {
    if (this.#quitting) return;
    if (!this.#asks("before-quit")) return;
    this.#quitting = true;
    this.closeWindows();
    // A window that refused to close has called the quit off.
    this.#quitting = false;
  }

  /** Set by the windows' module, which needs this one. */
  closeWindows: () => void = () => {};

  /** Called when the last window has gone, and by a quit that finds none. */
  windowsAllClosed(): void {
    if (!this.#quitting) {
      if (this.listenerCount("window-all-closed") > 0) this.emit("window-all-closed");
      else this.quit();
      return;
    }
    if (this.#asks("will-quit")) this.exit(0);
  }

  exit(code = 0): void {
    this.emit("quit", {}, code);
    process.exit(code);
  }

  #asks(event: string): boolean {
    let prevented = false;
    this.emit(event, { preventDefault: () => (prevented = true) } satisfies Prevented);
    return !prevented;
  }
}

class CommandLine {
  readonly #switches = new Map<string, string>();
  appendSwitch(name: string, value = ""): void {
    this.#switches.set(name.toLowerCase(), value);
  }
  hasSwitch = (name: string): boolean => this.#switches.has(name);
  getSwitchValue = (name: string): string => this.#switches.get(name) ?? "";
  toList = (...except: string[]): string[] =>
    [...this.#switches]
      .filter(([name]) => !except.includes(name))
      .map(([name, value]) => (value ? `--${name}=${value}` : `--${name}`));
}

export const app = new Application().setMaxListeners(0);
