import { spawn } from "node:child_process";
import { mkdirSync, readlinkSync } from "node:fs";
import { type AddressInfo, createServer } from "node:net";
import { join } from "node:path";
import { setTimeout as sleep } from "node:timers/promises";
import type { Rectangle } from "electron";
import type { Protocol } from "../../node_modules/playwright-core/types/protocol";
import { Chromium, type DevToolsSession, findChromium } from "./chromium";
import { commandLine } from "./commandLine";
import { headless } from "./options";
import { PAGE_HOSTS } from "./protocol";
import { isRunning } from "./running";

/** A page of the application, as the browser knows it. */
export interface BrowserPage {
  /** Names the page in the address it is opened with, which is how it is recognised. */
  token: string;
  attach(session: DevToolsSession, targetId: string): void;
  /** Its window may be gone before the browser has opened the page. */
  isDestroyed(): boolean;
  lost(): void;
  setTitle(title: string): void;
  order(run: (session: DevToolsSession) => void): void;
}

/** Decides on a window that a page wants to open: the page that takes it, or nothing. */
export type Opener = (openerId: string) => BrowserPage | null | "browser";

/** Takes an address that belongs to the application, and answers whether it does. */
export type LinkFollower = (address: string) => boolean;

const SWITCHES = [
  "remote-debugging-pipe",
  "no-startup-window",
  "no-first-run",
  "no-default-browser-check",
  "disable-background-networking",
  "disable-component-update",
  "disable-extensions",
  "disable-sync",
];

/** Chromium's sandbox refuses to start for root; the second switch silences the warning about that. */
const FOR_ROOT = process.getuid?.() === 0 ? ["--no-sandbox", "--test-type"] : [];

/** Only addresses with content are good enough for a window without tabs and address field. */
export const BLANK = headless ? "about:blank" : "data:text/html,";

let chromium: Chromium;
let profile: string;
const awaited = new Map<string, BrowserPage>();
const open = new Map<string, BrowserPage>();
/** The browser may tell of a page that is closing. */
function findOpen(targetId: string): BrowserPage | undefined {
  const page = open.get(targetId);
  return page?.isDestroyed() ? undefined : page;
}

/** Starts Chromium for the application's pages, which are served on `port`. */
export async function startBrowser(
  userData: string,
  port: number,
  opener: Opener,
  followLink: LinkFollower,
): Promise<Chromium> {
  profile = join(userData, "Chromium");
  mkdirSync(profile, { recursive: true });
  await previousBrowserEnded();
  const rules = [`MAP ${PAGE_HOSTS}:80 127.0.0.1:${port}`, commandLine.getSwitchValue("host-resolver-rules")];
  // Tests bring their own tools; a developer's browser needs to be let in, and only from this very port.
  const inspectorPort = process.send ? 0 : await freePort();
  const switches = new Map([
    ["remote-debugging-port", String(inspectorPort)],
    ["remote-allow-origins", `http://127.0.0.1:${inspectorPort}`],
    ...commandLine.list(),
    ["host-resolver-rules", rules.filter(Boolean).join(",")],
    ["user-data-dir", profile],
    ["password-store", "basic"],
  ]);
  for (const name of SWITCHES) switches.set(name, "");
  if (headless) switches.set("headless", "");
  const all = [...switches].map(([name, value]) => (value ? `--${name}=${value}` : `--${name}`));
  chromium = new Chromium([...all, ...FOR_ROOT]);

  const { browser } = chromium;
  browser.on("Target.attachedToTarget", ({ sessionId, targetInfo }) => {
    const session = chromium.session(sessionId);
    const page = awaited.get(targetInfo.url) ?? (targetInfo.openerId ? opener(targetInfo.openerId) : "browser");
    awaited.delete(targetInfo.url);
    if (page === "browser") {
      // Left open, the page would ask for a program that opens the link.
      session.on("Page.frameRequestedNavigation", ({ url }) => followLink(url) && closePage(targetInfo.targetId));
      session.send("Page.enable");
      session.send("Runtime.runIfWaitingForDebugger");
    } else if (page && !page.isDestroyed()) {
      open.set(targetInfo.targetId, page);
      page.attach(session, targetInfo.targetId);
    } else {
      // Its opener waits until the new page runs; a page that may ask for nothing does no harm until it is closed.
      session.send("Fetch.enable");
      session.send("Runtime.runIfWaitingForDebugger");
      closePage(targetInfo.targetId);
    }
  });
  browser.on("Target.targetInfoChanged", ({ targetInfo: { targetId, title, url } }) => {
    // A page without a title is shown under its address.
    if (!url.endsWith(title)) findOpen(targetId)?.setTitle(title);
  });
  browser.on("Target.targetDestroyed", ({ targetId }) => {
    findOpen(targetId)?.lost();
    open.delete(targetId);
  });
  browser.send("Target.setDiscoverTargets", { discover: true, filter: [{ type: "page" }] });
  await browser.send("Target.setAutoAttach", {
    autoAttach: true,
    waitForDebuggerOnStart: true,
    flatten: true,
    filter: [{ type: "page" }],
  });
  return chromium;
}

function freePort(): Promise<number> {
  const server = createServer();
  return new Promise((resolve) =>
    server.listen(0, "127.0.0.1", () => {
      const { port } = server.address() as AddressInfo;
      server.close(() => resolve(port));
    }),
  );
}

/** An instance that was just killed leaves its browser a moment to end; the profile is taken until then. */
async function previousBrowserEnded(): Promise<void> {
  for (let tries = 0; tries < 250; tries++) {
    try {
      const pid = Number(readlinkSync(join(profile, "SingletonLock")).split("-").at(-1));
      if (!isRunning(pid)) return;
    } catch {
      return;
    }
    await sleep(20);
  }
}

export function openPage(page: BrowserPage, { x, y, width, height }: Rectangle): void {
  const url = `${BLANK}#${page.token}`;
  awaited.set(url, page);
  if (headless) {
    chromium.browser.send("Target.createTarget", { url, newWindow: true, left: x, top: y, width, height });
    orderWindow(page, { width, height });
  } else {
    openBareWindow(url);
    orderWindow(page, { left: x, top: y, width, height });
  }
}

/** A window without tabs and address field. Only the command line opens one; it hands over to the running browser. */
export function openBareWindow(url: string): void {
  spawn(findChromium(), [`--user-data-dir=${profile}`, `--app=${url}`, ...FOR_ROOT], { stdio: "ignore" });
}

/** Moves, sizes, minimises or brings back the window of a page. */
export function orderWindow(page: BrowserPage, bounds: Protocol.Browser.Bounds): void {
  page.order(async (session) => {
    const { width, height } = bounds;
    if (headless) {
      if (!width || !height) return;
      // Headless windows keep room for a tab strip; the application's own windows have none.
      session.send("Emulation.setDeviceMetricsOverride", { width, height, deviceScaleFactor: 0, mobile: false });
      return;
    }
    const { windowId } = await session.send("Browser.getWindowForTarget");
    session.send("Browser.setWindowBounds", { windowId, bounds });
  });
}

/** Headless windows don't cover each other. */
export function bringToFront(page: BrowserPage): void {
  if (!headless) page.order((session) => session.send("Page.bringToFront"));
}

export function grantPermissions(origin: string, permissions: Protocol.Browser.PermissionType[]): void {
  chromium.browser.send("Browser.grantPermissions", { origin, permissions });
}

export function closePage(targetId: string): void {
  open.delete(targetId);
  chromium.browser.send("Target.closeTarget", { targetId });
}

export async function listPages() {
  const { targetInfos } = await chromium.browser.send("Target.getTargets", { filter: [{ type: "page" }] });
  const { host } = new URL(await chromium.address);
  return targetInfos.map(({ targetId, title, url }) => ({
    targetId,
    title,
    address: url,
    inspector: inspector(host, targetId),
  }));
}

const inspector = (host: string, targetId: string) =>
  `http://${host}/devtools/inspector.html?ws=${host}/devtools/page/${targetId}`;

export async function openInspector(targetId: string): Promise<void> {
  if (!headless) openBareWindow(inspector(new URL(await chromium.address).host, targetId));
}

/** Opens an address as the user's own browser would: an ordinary page, with no bridge to the application. */
export async function openInBrowser(url: string): Promise<void> {
  // A tab beside one of the application's pages would cover that page, which then hardly draws.
  await chromium.browser.send("Target.createTarget", { url, newWindow: headless });
}
