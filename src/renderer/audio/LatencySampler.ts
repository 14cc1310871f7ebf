import type { AudioLatencySample } from "../../common/observability";
import type { VcaAudioFrame } from "../protocol/streams";

const LATENCY_SAMPLE_THROTTLE_MS = 5000;

/** Reports now and then how long a chunk took to reach its player. */
export class LatencySampler {
  readonly #last = new Map<AudioLatencySample["kind"], { atMs: number; hadCapture: boolean }>();

  constructor(private readonly onSample: ((sample: AudioLatencySample) => void) | undefined) {}

  /** The frame has just been posted to its player. */
  emitLatencySampleIfDue(
    kind: AudioLatencySample["kind"],
    { captureTimestampMs, wsReceiveTimeMs }: Pick<VcaAudioFrame, "captureTimestampMs" | "wsReceiveTimeMs">,
  ): void {
    if (!this.onSample) return;
    const now = Date.now();
    const hasCapture = captureTimestampMs !== undefined;
    const last = this.#last.get(kind);
    // A sample that knows more is never held back by one that knew less.
    const isDue = !last || now - last.atMs >= LATENCY_SAMPLE_THROTTLE_MS || (hasCapture && !last.hadCapture);
    if (!isDue) return;
    this.#last.set(kind, { atMs: now, hadCapture: hasCapture });
    this.onSample({
      kind,
      ...(hasCapture && { captureToPlayMs: Math.round(now - captureTimestampMs) }),
      receiveToPlayMs: Math.round(now - wsReceiveTimeMs),
    });
  }
}
