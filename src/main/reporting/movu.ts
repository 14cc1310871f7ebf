import { app } from "electron";
import { ENVIRONMENTS, type Environment, getEnvironmentConfig, normalizeEnvironment } from "../../common/environments";
import { asRecord } from "../../common/json";
import { getSessionId, log } from "../logging/log";
import { isTelemetryOptedOut } from "../prefs/telemetry";
import { appState } from "../state/appState";
import {
  buildDiduvClientEvent,
  type ConferenceAmbientContext,
  conferencesAmbient,
  type DiduvClientEvent,
} from "./clientEvent";
import { type DiduvEventSpec, diduvEvents, eventVersion } from "./diduvEvents";
import type { Send } from "./errorClient";
import { getInstallId } from "./installId";
import { companionOs, companionUserAgent, osVersion } from "./system";

const MOVU_TIMEOUT_MS = 500;
const MAX_SEND_FAILURES_LOGGED = 3;

interface ClientEventDeps {
  send: Send;
  isSignedIn(): boolean;
}

/** Without them nothing is sent: the application has not started yet. */
let deps: ClientEventDeps | undefined;
let telemetrySuppressed = false;
/** Since the last event that arrived. */
let sendFailuresLogged = 0;

export function initClientEvents(hooks: ClientEventDeps): void {
  deps = hooks;
}

/** Marks a run that plays a recorded meeting. */
export function setTelemetrySuppressed(suppressed: boolean): void {
  telemetrySuppressed = suppressed;
}

const OVERRIDES = {
  SENTRY_DSN: "COMPANION_SENTRY_DSN",
  STATSIG_SDK_KEY: "COMPANION_STATSIG_SDK_KEY",
  STATSIG_API: "COMPANION_STATSIG_API",
  MOVU_ENDPOINT: "COMPANION_MOVU_ENDPOINT",
} as const;

/** Sends this run's reports elsewhere, as its environment variables say. */
export function applyTelemetryEnvOverrides(environment: string, env: NodeJS.ProcessEnv = process.env): void {
  const config = ENVIRONMENTS[normalizeEnvironment(environment)];
  for (const [setting, variable] of Object.entries(OVERRIDES)) {
    const value = env[variable];
    if (value) config[setting as keyof typeof OVERRIDES] = value;
  }
}

/** Sends one event, if the user agreed. Nobody waits for it, and a lost one is lost. */
export function trackDiduvEvent(
  environment: Environment,
  spec: DiduvEventSpec,
  ambient: ConferenceAmbientContext,
): void {
  if (!deps || telemetrySuppressed || isTelemetryOptedOut()) return;
  const endpoint = getEnvironmentConfig(environment).MOVU_ENDPOINT;
  if (!endpoint) return;
  if (eventVersion(spec.eventName) === undefined) {
    log.warn("movu", "event not in the installed registry, dropping", { event: spec.eventName });
    return;
  }
  const appVersion = app.getVersion();
  const event = buildDiduvClientEvent(spec, ambient, {
    anonymousId: getInstallId(),
    sessionId: getSessionId(),
    locale: app.getLocale(),
    userAgent: companionUserAgent(appVersion),
    appVersion,
    os: companionOs(),
    osVersion: osVersion(),
    userLoggedIn: deps.isSignedIn(),
    occurredAt: new Date(),
  });
  void postClientEvent(endpoint, event, deps.send);
}

/** The same for what happens now, in the meeting as it stands. */
export function trackNow(spec: DiduvEventSpec): void {
  trackDiduvEvent(appState().currentEnvironment, spec, conferencesAmbient());
}

/** Never fails. */
export async function postClientEvent(endpoint: string, event: DiduvClientEvent, send: Send): Promise<void> {
  try {
    const response = await send(endpoint, {
      method: "POST",
      headers: { "Content-Type": "application/json" },
      credentials: "omit",
      keepalive: true,
      body: JSON.stringify(event),
      signal: AbortSignal.timeout(MOVU_TIMEOUT_MS),
    });
    const { code, invalidMessageDetails } = asRecord(await response.json().catch(() => null)) ?? {};
    if (response.ok && code === "RESPONSE_CODE_OK") {
      sendFailuresLogged = 0;
      return;
    }
    const details = invalidMessageDetails;
    warnOfFailure("unexpected response", { event: event.event_name, status: response.status, code, details });
  } catch (err) {
    warnOfFailure("send failed", { err, event: event.event_name });
  }
}

function warnOfFailure(message: string, fields: Record<string, unknown>): void {
  if (sendFailuresLogged >= MAX_SEND_FAILURES_LOGGED) return;
  sendFailuresLogged++;
  log.warn("movu", message, fields);
}

type Milestone = "connectionEstablished" | "audioPipelineReady" | "firstMessageArrived";

let meetingOpenedAt: number | undefined;
/** Each is told once in a meeting, also when the telling was not allowed. */
const milestonesSent = new Set<Milestone>();

export function beginMilestones(): void {
  milestonesSent.clear();
  meetingOpenedAt = Date.now();
}

export function trackDiduvMilestone(milestone: Milestone): void {
  if (milestonesSent.has(milestone)) return;
  milestonesSent.add(milestone);
  const duration = meetingOpenedAt === undefined ? undefined : Date.now() - meetingOpenedAt;
  trackNow(milestone === "firstMessageArrived" ? diduvEvents.firstMessageArrived() : diduvEvents[milestone](duration));
}
