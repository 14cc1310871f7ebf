import type { DesktopApi } from "../../common/bridges";
import { isAllowedField, isDeniedField, isPseudonymizedField } from "../../common/fieldPolicy";
import type { LogFields } from "../../common/logging";
import { log } from "./log";

type Bridge = Pick<DesktopApi, "getTelemetryOptOut" | "reportError">;
type Bridges = { [name in "desktopAPI" | "transcriptAPI" | "notificationPillAPI"]?: Bridge };

/** What is worth a report although nothing was thrown. Whoever can't join has an error; the others can try again. */
const EVENT_LEVEL = {
  "v2e.ws_unstable": "warning",
  "v2e.join_failed": "error",
  "v2e.bot_join_failed": "error",
  "v2e.glossary_fetch_failed": "warning",
  "v2e.profile_resolution_failed": "warning",
  "v2e.style_profile_list_fetch_failed": "warning",
  "v2e.style_profile_switch_failed": "warning",
} as const;

export type V2eEvent = keyof typeof EVENT_LEVEL;
export type BreadcrumbCategory = "diduv.session" | "diduv.vca-ws" | "diduv.subscribe";

/** Loaded only for users who agreed, so that nobody else waits for it. */
let client: typeof import("./errorClient") | null = null;
let starting: Promise<void> | null = null;
let enabled = true;

export const isObservabilityEnabled = (): boolean => enabled;

export function setBreadcrumbsEnabled(next: boolean): void {
  // What happened before a consent is nobody's business after it.
  if (next && !enabled) client?.getCurrentScope().clearBreadcrumbs();
  enabled = next;
}

/** The bridge of whichever page this is. The playback pill has none that reports. */
function findBridge(): Bridge | undefined {
  const { desktopAPI, transcriptAPI, notificationPillAPI } = window as Bridges;
  return desktopAPI ?? transcriptAPI ?? notificationPillAPI;
}

/** Starts this page's own error reports, if the user agreed. Two starts that wait for the answer are one. */
export function initSentryRenderer(): Promise<void> {
  starting ??= start()
    .catch((err) => log.warn("Sentry", "renderer init failed, window not reporting", { err }))
    .finally(() => {
      starting = null;
    });
  return starting;
}

async function start(): Promise<void> {
  if (client) return;
  const bridge = findBridge();
  if (!bridge) {
    log.warn("Sentry", "init skipped, no bridge exposes telemetry consent");
    return;
  }
  if (await bridge.getTelemetryOptOut()) return;
  const loaded = await import("./errorClient");
  loaded.startErrorClient(bridge.reportError);
  client = loaded;
}

/** Observing must never disturb what is observed. */
function quietly(run: (client: typeof import("./errorClient")) => void): void {
  try {
    if (client) run(client);
  } catch {
    // Nobody is left to tell.
  }
}

/** Adds a step to those that the next report tells. */
export function breadcrumb(
  category: BreadcrumbCategory,
  message: string,
  data?: LogFields,
  level: "info" | "warning" = "info",
): void {
  if (!enabled) return;
  quietly(({ getCurrentScope }) =>
    getCurrentScope().addBreadcrumb({ category, message, level, data: allowlistFields(data) }),
  );
}

export function captureEvent(event: V2eEvent, data?: LogFields): void {
  if (!enabled) return;
  quietly(({ captureMessage }) =>
    captureMessage(event, {
      level: EVENT_LEVEL[event],
      contexts: { v2e_event: { event, ...allowlistFields(data) } },
    }),
  );
}

/** Reports what failed while drawing, with the components that were being drawn. */
export function captureCrash(error: unknown, componentStack: string): void {
  if (!enabled) return;
  quietly(({ captureException }) => captureException(error, { contexts: { react: { componentStack } } }));
}

/** A page's steps and events carry no ids, not even as pseudonyms. */
export function allowlistFields(record: LogFields | undefined): LogFields | undefined {
  if (!record) return undefined;
  const isSafe = ([name, value]: [string, unknown]) =>
    value !== undefined && !isDeniedField(name) && !isPseudonymizedField(name) && isAllowedField(name);
  return Object.fromEntries(Object.entries(record).filter(isSafe));
}
