import { log } from "../observability/log";
import type { Session } from "./core";

const JOIN_STALL_POLL_MS = 5000;
const JOIN_STALL_WARN_MS = 20_000;

/** Notes in the log a join that hangs without waiting for the user. */
export class JoinStall {
  #startedAtMs = 0;
  #isWarned = false;
  readonly #poll = setInterval(() => this.checkJoinStall(), JOIN_STALL_POLL_MS);

  constructor(private readonly session: Session<"join" | "state">) {}

  begin(): void {
    this.#startedAtMs = Date.now();
    this.#isWarned = false;
  }

  end(): void {
    this.#startedAtMs = 0;
  }

  destroy(): void {
    clearInterval(this.#poll);
  }

  checkJoinStall(): void {
    const { phase, vcaState } = this.session.state.current;
    const awaitsUser = phase === "awaiting_code" || vcaState?.conferenceStateStatus === "stateBotWaitingForUserAction";
    if (this.#startedAtMs === 0 || this.session.join.botEverConnected || awaitsUser) {
      this.#isWarned = false;
      return;
    }
    const waitedMs = Date.now() - this.#startedAtMs;
    if (this.#isWarned || waitedMs < JOIN_STALL_WARN_MS) return;
    this.#isWarned = true;
    log.warn("Session", "Bot has not joined", {
      waitedSeconds: Math.round(waitedMs / 1000),
      phase,
      bot: vcaState?.botStatus ?? "none",
      confState: vcaState?.conferenceStateStatus ?? "none",
    });
  }
}
