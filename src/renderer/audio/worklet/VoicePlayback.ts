import {
  type CatchupConfig,
  type PlaybackPlanMessage,
  type PlaybackProcessorOptions,
  PREBUFFER_FRAMES,
  type WorkletStatsMessage,
} from "../workletMessages";
import { PcmFifo } from "./PcmFifo";
import { PlaybackStatsRecorder } from "./PlaybackStatsRecorder";
import type { FindBestPlace } from "./WaveformSearch";
import { Wsola } from "./Wsola";

/** How much of the way to its target the speed goes in one block. */
const SPEED_SMOOTHING = 0.01;
const MAX_STEPS_PER_BLOCK = 256;
/** A lost packet comes again within 300 ms: less would tear its word apart. */
const LAST_WORDS_DELAY_S = 0.5;

export interface VoicePlaybackOptions extends PlaybackProcessorOptions {
  sampleRate: number;
  /** Called once per second of rendered audio. */
  report(stats: WorkletStatsMessage): void;
  findBestPlace?: FindBestPlace;
  now?: () => number;
}

/** The speed for a backlog of so many milliseconds. */
export function speedForDepth(
  depthMs: number,
  catchup: CatchupConfig | null,
  maxSpeed = catchup?.maxSpeed ?? 1,
): number {
  if (!catchup || maxSpeed <= 1 || catchup.fullMs <= catchup.startMs) return 1;
  const progress = (depthMs - catchup.startMs) / (catchup.fullMs - catchup.startMs);
  return 1 + Math.min(1, Math.max(0, progress)) * (maxSpeed - 1);
}

/** Plays what one voice is fed: waits for a small reserve, then plays, faster when it has fallen behind its plan. */
export class VoicePlayback {
  readonly #sampleRate: number;
  readonly #now: () => number;
  readonly #report: (stats: WorkletStatsMessage) => void;
  readonly #queue: PcmFifo;
  readonly #recorder: PlaybackStatsRecorder;
  readonly #catchup: CatchupConfig | null;
  readonly #stretcher: Wsola | null;
  readonly #feed: Float32Array;

  #started = false;
  #framesSincePush = 0;
  #speed = 1;
  /** Falls with the plans, and comes back when the voice runs dry. */
  #maxSpeed: number;
  /** When the latest planned chunk ends on the backend's timeline. */
  #planEndMs: number | null = null;
  /** From the backend's timeline to the time of hearing. */
  #baselineMs: number | null = null;
  /** Whether the voice was silent when the first chunk since the latest plan came; null until one comes. */
  #idleAtPush: boolean | null = null;
  #rebaseNext = false;
  #framesSinceReport = 0;

  constructor({ sampleRate, maxFrames, catchup, report, findBestPlace, now = Date.now }: VoicePlaybackOptions) {
    this.#sampleRate = sampleRate;
    this.#now = now;
    this.#report = report;
    this.#queue = new PcmFifo(maxFrames);
    this.#recorder = new PlaybackStatsRecorder(now);
    this.#catchup = catchup;
    this.#stretcher = catchup && new Wsola(sampleRate, findBestPlace);
    this.#feed = new Float32Array(this.#stretcher?.hopLength ?? 0);
    this.#maxSpeed = catchup?.maxSpeed ?? 1;
  }

  push(chunk: Float32Array): void {
    this.#idleAtPush ??= !this.#started && this.#queue.length === 0;
    this.#framesSincePush = 0;
    this.#queue.push(chunk);
    this.#recorder.pushed(chunk.length, this.#queue.droppedFrames);
  }

  plan(plan: PlaybackPlanMessage): void {
    if (!this.#catchup) return;
    this.#maxSpeed = Math.min(this.#maxSpeed, plan.maxSpeed);
    this.#planEndMs = plan.endMs ?? null;
    const continuation = plan.continuation === true;
    const rebased = plan.endMs !== undefined && (this.#baselineMs === null || (continuation && this.#rebaseNext));
    if (rebased) this.#baselineMs = (plan.atMs ?? this.#now()) + this.#bufferedMs() - plan.endMs!;
    this.#recorder.planned(plan, rebased, this.#lateMs(), this.#catchup.startMs);
    // Speech after a pause keeps the old timeline for its first chunk; the second one sets it anew.
    this.#rebaseNext = !continuation && this.#idleAtPush === true;
    this.#idleAtPush = null;
  }

  /** Fills the block with the voice's next samples. Nothing here may allocate: it runs every few milliseconds. */
  render(block: Float32Array): void {
    if (!this.#started && !this.#canStart()) {
      block.fill(0);
      this.#framesSincePush += block.length;
      this.#rendered(block.length, this.#queue.length);
      return;
    }
    this.#started = true;
    if (this.#stretcher) this.#renderStretched(block, this.#stretcher);
    else this.#renderPlain(block);
  }

  /** With a full reserve, or with less when no more is coming: the last syllable would wait for the next sentence. */
  #canStart(): boolean {
    const frames = this.#queue.length;
    return frames >= PREBUFFER_FRAMES || (frames > 0 && this.#framesSincePush >= LAST_WORDS_DELAY_S * this.#sampleRate);
  }

  #renderPlain(block: Float32Array): void {
    this.#recorder.pulled(Math.min(block.length, this.#queue.length));
    this.#queue.pull(block, block.length);
    this.#rendered(block.length, this.#queue.length);
    if (this.#queue.length === 0) this.#started = false;
  }

  #renderStretched(block: Float32Array, stretcher: Wsola): void {
    this.#adjustSpeed();
    this.#rendered(block.length, this.#bufferedFrames());
    stretcher.speed = this.#speed;
    for (let step = 0; step < MAX_STEPS_PER_BLOCK && stretcher.outAvailable() < block.length; step++) {
      if (stretcher.hop()) continue;
      if (this.#queue.length === 0) break;
      this.#feedStretcher(stretcher);
    }
    const played = stretcher.read(block);
    if (played === block.length) return;
    block.fill(0, played);
    this.#recorder.underrun();
    this.#started = false;
    this.#speed = 1;
    this.#maxSpeed = this.#catchup!.maxSpeed;
  }

  #adjustSpeed(): void {
    const depthMs = Math.min(this.#lateMs(), this.#bufferedMs());
    const target = speedForDepth(depthMs, this.#catchup, this.#maxSpeed);
    this.#speed += (target - this.#speed) * SPEED_SMOOTHING;
  }

  #feedStretcher(stretcher: Wsola): void {
    const frames = Math.min(this.#queue.length, this.#feed.length);
    this.#recorder.pulled(frames);
    this.#queue.pull(this.#feed, frames);
    stretcher.feed(this.#feed, frames);
  }

  /** What is still to be heard, also what the stretcher holds. */
  #bufferedFrames(): number {
    return (
      this.#queue.length + (this.#stretcher ? this.#stretcher.inputBuffered() + this.#stretcher.outAvailable() : 0)
    );
  }

  #bufferedMs(): number {
    return (this.#bufferedFrames() / this.#sampleRate) * 1000;
  }

  #lateMs(): number {
    if (this.#planEndMs === null || this.#baselineMs === null) return this.#bufferedMs();
    return this.#now() + this.#bufferedMs() - this.#planEndMs - this.#baselineMs;
  }

  #rendered(frames: number, queueFrames: number): void {
    this.#framesSinceReport += frames;
    if (this.#framesSinceReport < this.#sampleRate) return;
    this.#framesSinceReport = 0;
    const lateMs = this.#planEndMs === null || this.#baselineMs === null ? null : this.#lateMs();
    this.#report(this.#recorder.report(queueFrames, this.#speed, lateMs, this.#maxSpeed));
  }
}
