import type { VcaReplayFrame } from "../../common/meeting";

/** Sends recorded messages at their recorded distances. The time it is paused does not count. */
export class FixtureRunner {
  private timeout: NodeJS.Timeout | undefined;
  private index = 0;
  /** How much of the recording's own time has passed. */
  private elapsedMs = 0;
  private startedAt = 0;
  private paused = false;
  private running = false;

  constructor(
    private readonly events: readonly VcaReplayFrame[],
    private readonly send: (message: VcaReplayFrame["message"]) => void,
  ) {}

  /** Begins with the first message, at once, however long the recording waited for it. */
  run(): void {
    this.stop();
    this.running = true;
    this.elapsedMs = this.events[0]?.timefromStart ?? 0;
    this.startedAt = performance.now();
    this.scheduleNext();
  }

  setPaused(paused: boolean): void {
    if (!this.running || paused === this.paused) return;
    this.paused = paused;
    if (paused) {
      clearTimeout(this.timeout);
      this.countElapsed();
    } else {
      this.startedAt = performance.now();
      this.scheduleNext();
    }
  }

  /** Stops and rewinds. */
  stop(): void {
    clearTimeout(this.timeout);
    this.index = 0;
    this.elapsedMs = 0;
    this.paused = false;
    this.running = false;
  }

  private scheduleNext(): void {
    const next = this.events[this.index];
    if (!next || !this.running || this.paused) return;
    this.timeout = setTimeout(
      () => {
        // Counted from the clock: a timer that was late shortens the next wait, and the replay doesn't drift.
        this.countElapsed();
        this.index++;
        this.send(next.message);
        this.scheduleNext();
      },
      Math.max(0, next.timefromStart - this.elapsedMs),
    );
  }

  private countElapsed(): void {
    const now = performance.now();
    this.elapsedMs += now - this.startedAt;
    this.startedAt = now;
  }
}
