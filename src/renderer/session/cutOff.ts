import { log } from "../observability/log";
import { AttemptTimer } from "./attempt";
import type { Session } from "./core";

const CUT_OFF_AFTER_MS = 2000;

/** Lets the user hear the meeting itself while the connection is gone: its translation doesn't come either. */
export class CutOff {
  readonly #loss: AttemptTimer;

  constructor(private readonly session: Session<"attempt" | "audio">) {
    this.#loss = new AttemptTimer(session);
  }

  /** Called again for each failed way back. */
  connectionLost(): void {
    if (this.session.attempt.isCutOff || this.#loss.isRunning) return;
    this.#loss.start(CUT_OFF_AFTER_MS, () => this.#set(true));
  }

  connectionBack(): void {
    this.#loss.stop();
    if (this.session.attempt.isCutOff) this.#set(false);
  }

  #set(isCutOff: boolean): void {
    this.session.attempt.isCutOff = isCutOff;
    log.info("Mute", isCutOff ? "Connection gone, the meeting is heard" : "Connection back");
    void this.session.audio.enqueueReconcile();
  }
}
