/*
 * Follows a voice's queue without seeing it: planned segments in front, one count of unplanned
 * frames behind them. Frames enter as pending, become a segment when a plan covers them, and leave
 * from the front when played or dropped. The figures match the queue only if each push, plan and
 * pull is told in the order it happened.
 */
import type { PlanSegment, PlaybackPlanMessage, WorkletStatsMessage } from "../workletMessages";

/** Keeps count of one voice, and knows which plans cover what it has queued. */
export class PlaybackStatsRecorder {
  /** Oldest first. */
  readonly #segments: PlanSegment[] = [];
  /** The newest queued frames, which no plan covers yet. */
  #pending = 0;
  #droppedFrames = 0;
  #underruns = 0;
  #gaps = 0;
  #underrunSincePlan = false;
  #lastDropAtMs: number | null = null;
  #lastGapAtMs: number | null = null;

  constructor(private readonly now: () => number) {}

  /** `fifoDroppedFrames` is all that the queue has ever dropped. */
  pushed(frames: number, fifoDroppedFrames: number): void {
    // The new frames count before the trim, since the queue drops only after it took the chunk in,
    // and may drop part of that very chunk.
    this.#pending += frames;
    if (fifoDroppedFrames <= this.#droppedFrames) return;
    this.trim(fifoDroppedFrames - this.#droppedFrames);
    this.#droppedFrames = fifoDroppedFrames;
    this.#lastDropAtMs = this.now();
  }

  planned(plan: PlaybackPlanMessage, rebased: boolean, lateMs: number | null, catchupStartMs: number): void {
    // A plan without a frame count covers all that is pending, and none covers more than that.
    const frames = Math.min(plan.frames ?? this.#pending, this.#pending);
    if (frames > 0) this.#segments.push({ frames, tempo: plan.tempoFactor ?? null, pending: false });
    this.#pending -= frames;
    // A gap is a continuation that came after the queue ran dry and is later than catching up
    // tolerates. An unknown lateness counts as none.
    if (plan.continuation && this.#underrunSincePlan && !rebased && (lateMs ?? 0) > catchupStartMs) {
      this.#gaps++;
      this.#lastGapAtMs = this.now();
    }
    this.#underrunSincePlan = false;
  }

  pulled(frames: number): void {
    this.trim(frames);
  }

  underrun(): void {
    this.#underruns++;
    this.#underrunSincePlan = true;
  }

  /** Takes frames that left the queue off the oldest segments. */
  trim(frames: number): void {
    let left = frames;
    while (left > 0 && this.#segments.length > 0) {
      const oldest = this.#segments[0]!;
      const taken = Math.min(left, oldest.frames);
      left -= taken;
      oldest.frames -= taken;
      if (oldest.frames === 0) this.#segments.shift();
    }
    // What the segments could not give comes off the pending frames: with 100 planned and 50
    // pending, a trim of 120 leaves 30 pending.
    this.#pending = Math.max(0, this.#pending - left);
  }

  report(queueFrames: number, speed: number, lateMs: number | null, maxSpeed: number): WorkletStatsMessage {
    // Copies, because later trims change the segments in place and would alter a report already
    // handed out.
    const segments = this.#segments.map((segment) => ({ ...segment }));
    if (this.#pending > 0) segments.push({ frames: this.#pending, tempo: null, pending: true });
    return {
      type: "stats",
      atMs: this.now(),
      queueFrames,
      speed,
      lateMs,
      maxSpeed,
      underruns: this.#underruns,
      gaps: this.#gaps,
      droppedFrames: this.#droppedFrames,
      lastDropAtMs: this.#lastDropAtMs,
      lastGapAtMs: this.#lastGapAtMs,
      segments,
    };
  }
}
