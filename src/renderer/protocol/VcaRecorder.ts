import { asRecord, type JsonRecord } from "../../common/json";
import type { VcaReplayFrame } from "../../common/meeting";
import { keepReplayable } from "../../common/replay";

/** Where recorded messages go. */
export interface RecordingBridge {
  start(recordingId: string): void;
  recordFrame(recordingId: string, frame: VcaReplayFrame): void;
  markConnected(recordingId: string): void;
  stop(recordingId: string): void;
}

/** Passes the subtitles of one connection on, so that a developer can replay the meeting. */
export class VcaRecorder {
  private started = false;
  private startedAt = 0;

  constructor(
    private readonly recordingId: string,
    private readonly bridge: RecordingBridge,
    private readonly now: () => number = () => performance.now(),
  ) {}

  start(): void {
    if (this.started) return;
    this.started = true;
    this.startedAt = this.now();
    this.bridge.start(this.recordingId);
  }

  record(direction: "send" | "recv", text: string): void {
    if (!this.started || direction !== "recv") return;
    const frame = parseRecord(text);
    if (!frame) return;
    if (asRecord(frame.connectResponse)?.success) this.bridge.markConnected(this.recordingId);
    const message = keepReplayable(frame);
    if (!message) return;
    const timefromStart = Math.max(0, this.now() - this.startedAt);
    this.bridge.recordFrame(this.recordingId, { timefromStart, message });
  }

  stop(): void {
    if (!this.started) return;
    this.started = false;
    this.bridge.stop(this.recordingId);
  }
}

function parseRecord(text: string): JsonRecord | undefined {
  try {
    return asRecord(JSON.parse(text));
  } catch {
    return undefined;
  }
}
