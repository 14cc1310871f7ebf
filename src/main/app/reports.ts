import { getOrvelAuthState } from "../accounts/account";
import { setLogSink } from "../logging/log";
import { proxyFetch } from "../net/proxyAuth";
import { isTelemetryOptedOut, loadTelemetryPreference } from "../prefs/telemetry";
import { reportLogEntry } from "../reporting/logReports";
import { applyTelemetryEnvOverrides, initClientEvents, setTelemetrySuppressed } from "../reporting/movu";
import { initSentryMain, setSentryRuntimeSuppressed } from "../reporting/sentry";
import { appState } from "../state/appState";

/** A run that plays a recorded meeting reports nothing, also when the recording can't be loaded. */
export function suppressReports(): void {
  setTelemetrySuppressed(true);
  setSentryRuntimeSuppressed(true);
}

/** From here on errors and events leave this computer, as far as the user agrees. */
export function startReports(): void {
  const environment = appState().currentEnvironment;
  applyTelemetryEnvOverrides(environment);
  loadTelemetryPreference();
  initClientEvents({ send: proxyFetch, isSignedIn: () => getOrvelAuthState().signedIn });
  initSentryMain({ environment, optOut: isTelemetryOptedOut(), send: proxyFetch });
  setLogSink(reportLogEntry);
}
