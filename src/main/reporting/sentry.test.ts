import fs from "node:fs";
import { join } from "node:path";
import { app } from "electron";
import { beforeEach, expect, test, vi } from "vitest";
import { type ErrorReport, titleOf } from "../../../dev/services/reports/errors";
import { runPreFatalExitHooks } from "../logging/fatalExit";
import type { LogEntry } from "../logging/log";
import { reportLogEntry } from "./logReports";
import { pseudonymize } from "./redactText";
import {
  captureError,
  capturePageReport,
  flushSentry,
  initSentryMain,
  setPseudonymizedMeetingId,
  setSentryIdentity,
  setSentryOptOut,
} from "./sentry";

/** What has reached the network. */
let sent: ErrorReport[] = [];
let send = async (body: string): Promise<void> => void sent.push(JSON.parse(body.split("\n")[2]!));

process.env.COMPANION_SENTRY_DSN = "set";
initSentryMain({
  environment: "dev",
  optOut: true,
  send: async (_address, { body, signal }) => {
    const aborted = new Promise((_, reject) => signal!.addEventListener("abort", reject));
    await Promise.race([send(body as string), aborted]);
    return new Response("{}");
  },
});

const logged = (entry: Partial<LogEntry>) =>
  reportLogEntry({ level: "error", source: "Settings", msg: "failed", ...entry });

/** The reports that a piece of the run has led to. */
async function reportsOf(run: () => void): Promise<ErrorReport[]> {
  sent = [];
  run();
  await flushSentry(1000);
  return sent;
}

const waiting = () => {
  const folder = join(app.getPath("userData"), "error-reports");
  return fs.existsSync(folder) ? fs.readdirSync(folder) : [];
};

beforeEach(() => {
  setSentryOptOut(true);
  setSentryOptOut(false);
});

test("without consent nothing leaves, also not later what happened meanwhile", async () => {
  logged({ level: "info", msg: "before" });
  setSentryOptOut(true);
  const withoutConsent = await reportsOf(() => {
    logged({ level: "info", msg: "meanwhile" });
    logged({});
    captureError(new Error("no"));
    capturePageReport({ message: "page" });
  });
  expect(withoutConsent).toEqual([]);
  const [report, ...others] = await reportsOf(() => {
    setSentryOptOut(false);
    logged({});
  });
  expect(others).toEqual([]);
  expect(report!.breadcrumbs ?? []).toEqual([]);
});

test("an entry without an error is a message, grouped by where and what, with the steps that led there", async () => {
  setSentryIdentity("account", null);
  setPseudonymizedMeetingId(pseudonymize("meeting"));
  const [report] = await reportsOf(() => {
    const err = { name: "E".repeat(70), message: "at 10.0.0.1" };
    logged({ level: "warn", source: "VCA", msg: "for ada@orvel.example", extra: { code: 1006, title: "x" }, err });
    logged({ extra: { exitCode: 3, name: "Ada" } });
  });
  expect(report).toMatchObject({
    message: "Settings: failed",
    level: "error",
    environment: "local",
    platform: "node",
    contexts: { os: { version: expect.any(String) }, device: { arch: process.arch }, runtime: { name: "Electron" } },
    fingerprint: ["Settings", "failed"],
    extra: { exitCode: 3 },
    tags: { accountId: pseudonymize("account"), mid: pseudonymize("meeting"), backend_env: "dev" },
    breadcrumbs: [
      {
        category: "VCA",
        message: "for [redacted]",
        level: "warning",
        data: { code: 1006, errKind: "E".repeat(64), errMessage: "at [redacted]" },
      },
    ],
  });
  expect(report!.extra).not.toHaveProperty("name");
});

test.each<[Partial<LogEntry>, string, string[]]>([
  [{ source: "Chromium", msg: "to a@b.example" }, "Chromium: to [redacted]", ["Chromium"]],
  [
    { source: "window.onerror", msg: "to a@b.example" },
    "window.onerror: to [redacted]",
    ["window.onerror", "to [redacted]"],
  ],
  [{ err: { name: "E", message: "why" } }, "Settings: failed: why", ["Settings", "failed"]],
  [
    {
      err: { name: "TypeError", message: "why", stack: `TypeError: why\n    at f (${app.getAppPath()}/out/a.js:1:2)` },
    },
    "TypeError: why",
    ["Settings", "failed", "{{ default }}"],
  ],
])("%j is reported as %s", async (entry, title, fingerprint) => {
  const [report] = await reportsOf(() => logged(entry));
  expect([titleOf(report!), report!.fingerprint]).toEqual([title, fingerprint]);
  const frames = report!.exception?.values[0]?.stacktrace?.frames.map(({ filename }) => filename);
  if (entry.err?.stack) expect(frames).toEqual(["app:///out/a.js"]);
});

const full = "ENOSPC: no space left on device, write";
test.each<[Partial<LogEntry>, number]>([
  [{ source: "Teams", msg: "token persist failed", err: { name: "Error", message: full } }, 0],
  [{ source: "Orvel", msg: "login succeeded but tokens could not be saved", extra: { reason: full } }, 0],
  [{ source: "Teams", msg: "token persist failed", err: { name: "Error", message: `${full.slice(0, 31)}s` } }, 1],
  [{ source: "Settings", msg: "token persist failed", err: { name: "Error", message: full } }, 1],
  [{ source: "Process", msg: "unhandledRejection" }, 0],
  [{ source: "Chromium", msg: "ResizeObserver loop limit exceeded" }, 0],
])("%j gives %i reports", async (entry, count) => {
  expect(await reportsOf(() => logged(entry))).toHaveLength(count);
});

test("a page's report joins this process's steps in their order", async () => {
  const now = Date.now() / 1000;
  const [report] = await reportsOf(() => {
    logged({ level: "info", msg: "second" });
    const breadcrumbs = [
      { message: "first", timestamp: now - 5 },
      { message: "third", timestamp: now + 5 },
    ];
    capturePageReport({ message: "v2e.ws_unstable", level: "warning", environment: "production", breadcrumbs });
  });
  expect([report!.environment, report!.breadcrumbs!.map(({ message }) => message).slice(-3)]).toEqual([
    "local",
    ["first", "second", "third"],
  ]);
});

test("a waiting report that a power cut has damaged holds up neither the next one nor the application", async () => {
  const deliver = send;
  send = () => Promise.reject(new Error("offline"));
  await reportsOf(() => logged({ msg: "damaged" }));
  await reportsOf(() => logged({ msg: "whole" }));
  await vi.waitUntil(() => waiting().length === 2);
  fs.truncateSync(join(app.getPath("userData"), "error-reports", waiting()[0]!));
  send = deliver;
  // The next report that arrives takes along what waits.
  await reportsOf(() => logged({ msg: "online" }));
  await vi.waitUntil(() => sent.length === 2);
  expect(sent.map(({ message }) => message)).toEqual(["Settings: online", "Settings: whole"]);
});

test("what could not be delivered waits for the network, but not for another consent", async () => {
  const deliver = send;
  send = () => Promise.reject(new Error("offline"));
  await reportsOf(() => logged({ msg: "offline" }));
  await vi.waitUntil(() => waiting().length === 1);
  setSentryOptOut(true);
  expect(waiting()).toEqual([]);
  // What is on its way at the withdrawal neither arrives nor waits.
  setSentryOptOut(false);
  let fail: (() => void) | undefined;
  send = () =>
    new Promise((_, reject) => {
      fail = () => reject(new Error("aborted"));
    });
  logged({ msg: "offline" });
  const abort = await vi.waitUntil(() => fail);
  setSentryOptOut(true);
  abort();
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(waiting()).toEqual([]);
  send = deliver;
});

test("a report that hangs in the network at a crash waits for the next start", async () => {
  const deliver = send;
  send = () => new Promise(() => {});
  captureError(new Error("crash"));
  await runPreFatalExitHooks();
  expect(waiting()).toHaveLength(1);
  send = deliver;
});

test("an error in a loop is reported five times a minute, and keeps no other one from being reported", async () => {
  const thrower = () => new Error(`at ${Math.random()}`);
  const reports = await reportsOf(() => {
    for (let i = 0; i < 50; i++) {
      captureError(thrower());
      logged({ msg: "again and again" });
    }
    captureError(new Error("another"));
  });
  const titles = reports.map((report) => titleOf(report).replace(/at 0.*/, "thrown"));
  const five = (title: string) => Array.from({ length: 5 }, () => title);
  expect(titles.sort()).toEqual(["Error: another", ...five("Error: thrown"), ...five("Settings: again and again")]);
});
