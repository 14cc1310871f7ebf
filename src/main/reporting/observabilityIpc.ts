import { asRecord } from "../../common/json";
import { handleIpc, onIpc } from "../ipc";
import { recordRuntimeHealth } from "../logging/heartbeat";
import { isTelemetryOptedOut } from "../prefs/telemetry";
import { diduvEvents, toDiduvEventSpec } from "./diduvEvents";
import { getInstallId } from "./installId";
import { trackNow } from "./movu";
import { capturePageReport } from "./sentry";

/** What the pages report on themselves, and whether they may. `isSuppressed` says that a recorded meeting is played. */
export function registerObservabilityIpc(isSuppressed: () => boolean): void {
  handleIpc("observability:get-install-id", getInstallId);
  handleIpc("observability:get-telemetry-opt-out", () => isSuppressed() || isTelemetryOptedOut());
  onIpc("observability:audio-latency", (_sender, sample) => {
    if (asRecord(sample) && !isSuppressed()) trackNow(diduvEvents.audioPlaybackLatency(sample));
  });
  onIpc("observability:runtime-health", (_sender, sample) => recordRuntimeHealth(sample));
  onIpc("observability:product-event", (_sender, event) => {
    const spec = asRecord(event) && toDiduvEventSpec(event);
    if (spec) trackNow(spec);
  });
  onIpc("observability:error-report", (_sender, event) => capturePageReport(event));
}
