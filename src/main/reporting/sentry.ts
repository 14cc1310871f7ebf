import { Scope } from "@sentry/core";
import type { ServerRuntimeClient } from "@sentry/core/server";
import { app } from "electron";
import { type Environment, getEnvironmentConfig } from "../../common/environments";
import { asRecord } from "../../common/json";
import type { LogFields } from "../../common/logging";
import { registerPreFatalExitHook } from "../logging/fatalExit";
import { getSessionId, log } from "../logging/log";
import { createErrorClient, type Send } from "./errorClient";
import { getInstallId } from "./installId";
import { dropWaitingReports } from "./reportQueue";
import { systemContexts } from "./system";

/** Shorter than a process that crashes waits: what has not left by then must still reach the disk. */
const FLUSH_LIMIT_MS = 1500;

let client: ServerRuntimeClient | null = null;
let runtimeSuppressed = false;
/** Ends with the user's consent, and every request that still runs with it. None without consent. */
let consent: AbortController | null = null;

/** What every report of this run carries: who and where, as pseudonyms, and the steps so far. */
const runScope = new Scope();

/** Marks a run that plays a recorded meeting: what goes wrong in it concerns nobody. */
export function setSentryRuntimeSuppressed(suppressed: boolean): void {
  runtimeSuppressed = suppressed;
}

/** Whether reports may leave now. */
export const reporting = (): boolean => client !== null && consent !== null;

interface SentryStart {
  environment: Environment;
  optOut: boolean;
  send: Send;
}

/** Why this run has no error reports at all. */
function whyNot(dsn: string): string | null {
  if (runtimeSuppressed) return "runtime suppressed";
  if (!app.isPackaged && !process.env.COMPANION_SENTRY_DSN) return "dev build";
  return dsn ? null : "no DSN configured";
}

export function initSentryMain({ environment, optOut, send }: SentryStart): void {
  if (client) return;
  const dsn = getEnvironmentConfig(environment).SENTRY_DSN;
  const reason = whyNot(dsn);
  if (reason) {
    log.info("Sentry", `init skipped (${reason})`);
    return;
  }
  consent = optOut ? null : new AbortController();
  if (optOut) dropWaitingReports();
  const serviceEnvironment = app.isPackaged ? "prod" : "local";
  try {
    const started = createErrorClient({ dsn, environment: serviceEnvironment, send, consent: consentSignal });
    const installId = getInstallId();
    runScope.setTags({ sid: getSessionId(), mid: "-", backend_env: environment, installId }).setUser({ id: installId });
    for (const [name, context] of Object.entries(systemContexts())) runScope.setContext(name, context);
    client = started;
    registerPreFatalExitHook(flushOrKeep);
    // Only a monitor: a listener would keep a start that failed alive, without a window.
    process.on("uncaughtExceptionMonitor", (error) => captureFatal(error));
    const state = optOut ? "initialized (opted out)" : "initialized";
    log.info("Sentry", state, { environment: serviceEnvironment, backendEnv: environment });
  } catch (err) {
    client = null;
    log.warn("Sentry", "init failed, telemetry disabled", { err });
  }
}

const consentSignal = () => consent?.signal ?? null;

/** Follows the user's choice: a withdrawal ends what is on its way, too, and a new consent begins with nothing. */
export function setSentryOptOut(optOut: boolean): void {
  if (optOut === (consent === null)) return;
  if (optOut) {
    consent?.abort();
    consent = null;
    dropWaitingReports();
  } else {
    runScope.clearBreadcrumbs();
    consent = new AbortController();
  }
  log.info("Sentry", optOut ? "reporting stopped" : "reporting started");
}

export function setSentryIdentity(accountId: string | null, organizationId: string | null): void {
  if (client) runScope.setTags({ accountId: accountId ?? undefined, organizationId: organizationId ?? undefined });
}

export function setSentryUpdateContext(context: { channel: "beta" | "latest"; managedUpdates: boolean }): void {
  if (client) runScope.setTags({ channel: context.channel, managed_updates: String(context.managedUpdates) });
}

export function setPseudonymizedMeetingId(pseudonym: string | undefined): void {
  if (client) runScope.setTag("mid", pseudonym ?? "-");
}

/** Hands the client a report with a scope of its own. A failure of the reports must not become one of the application. */
export function report(capture: (client: ServerRuntimeClient, scope: Scope) => void): void {
  if (!client || !reporting()) return;
  try {
    capture(client, runScope.clone());
  } catch {
    // Nobody is left to tell.
  }
}

export function addStep(step: Parameters<Scope["addBreadcrumb"]>[0]): void {
  runScope.addBreadcrumb(step);
}

export function captureError(error: unknown, context: LogFields = {}): void {
  report((client, scope) => client.captureException(error, {}, scope.setExtras(context)));
}

function captureFatal(error: unknown): void {
  const mechanism = { type: "uncaught", handled: false };
  report((client, scope) => client.captureException(error, { mechanism }, scope.setLevel("fatal")));
}

/** Set once the log listens as well: alone, this listener would hide a start that failed. */
export function reportUnhandledRejections(): void {
  const mechanism = { type: "unhandledRejection", handled: false };
  process.on("unhandledRejection", (reason) => {
    report((client, scope) => client.captureException(reason, { mechanism }, scope));
  });
}

/** Takes what a page's own client has caught. It leaves like this process's reports. */
export function capturePageReport(event: unknown): void {
  const record = asRecord(event);
  if (!record || record.type !== undefined) return;
  // The page's client doesn't know where it runs, and says "production".
  const { environment: _, ...known } = record;
  report((client, scope) => client.captureEvent(known, {}, scope));
}

/** For the end of the process: what the network doesn't take in time waits in the queue for the next start. */
async function flushOrKeep(): Promise<void> {
  await flushSentry(FLUSH_LIMIT_MS);
  consent?.abort();
  await flushSentry(FLUSH_LIMIT_MS);
  // The queue hears of a failure right after the client does.
  await new Promise(setImmediate);
}

export async function flushSentry(limitMs: number): Promise<void> {
  if (reporting()) await client?.flush(limitMs).then(undefined, () => {});
}
