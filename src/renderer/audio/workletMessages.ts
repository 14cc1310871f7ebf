/** What the page and the playback processor on the audio thread say to each other. Times are wall-clock milliseconds. */

export const PROCESSOR_NAME = "feedable-pcm";

/** What has to be queued before a voice starts, so that uneven arrival of its chunks doesn't tear it. */
export const PREBUFFER_FRAMES = 4800;

/** How a voice works off its backlog: from 1 at `startMs` up to `maxSpeed` at `fullMs`. */
export interface CatchupConfig {
  startMs: number;
  fullMs: number;
  maxSpeed: number;
}

export interface PlaybackProcessorOptions {
  /** What the queue holds at most; 0 means no cap. */
  maxFrames: number;
  /** Null plays the queue as it is and ignores plans. */
  catchup: CatchupConfig | null;
}

export interface WorkletPushMessage {
  type: "push";
  /** Mono samples at the context's rate. Their buffer is given away. */
  data: Float32Array<ArrayBuffer>;
}

/** Follows the samples of the chunk that it describes. */
export interface PlaybackPlanMessage {
  type: "plan";
  /** Where the chunk ends on the backend's timeline. */
  endMs?: number;
  /** The chunk goes on without a break from the one before. */
  continuation?: boolean;
  maxSpeed: number;
  /** How much faster than spoken the backend made it. */
  tempoFactor?: number;
  frames?: number;
  /** When the chunk came from the backend. */
  atMs?: number;
}

/** Ends the processor. The engine goes on calling one whose node is only disconnected. */
export interface WorkletCloseMessage {
  type: "close";
}

export type PageMessage = WorkletPushMessage | PlaybackPlanMessage | WorkletCloseMessage;

/** Queued audio that one plan covers; `pending` is the newest, which none covers yet. */
export interface PlanSegment {
  frames: number;
  tempo: number | null;
  pending: boolean;
}

/** Sent once per second of rendered audio. */
export interface WorkletStatsMessage {
  type: "stats";
  atMs: number;
  queueFrames: number;
  speed: number;
  /** How much later than planned the queued audio will end; null until a plan says when that is. */
  lateMs: number | null;
  maxSpeed: number;
  /** These three count from the processor's start. */
  underruns: number;
  gaps: number;
  droppedFrames: number;
  lastDropAtMs: number | null;
  lastGapAtMs: number | null;
  segments: PlanSegment[];
}
