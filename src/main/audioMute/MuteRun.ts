import type { ChildProcessWithoutNullStreams } from "node:child_process";
import { log } from "../logging/log";
import { HELPER_UNAVAILABLE, helperUnavailable, spawnHelper } from "../nativeHelper/helper";
import { resolveWindowsMicHolders } from "../nativeHelper/queries";
import { forceEnd, isOverWithin } from "./endHelper";
import { readComplaints, readFirstReply } from "./helperOutput";
import { isMiss, type MuteFailure } from "./muteReply";

const CONFIRM_LIMIT_MS = 60_000;
const UNMUTE_LIMIT_MS = 3000;
const CLOSE_LIMIT_MS = 1000;

/** One run of the helper in its mute mode: what it has muted stays so until it ends. */
export class MuteRun {
  /** Completes when the target is muted, and fails when it can't be. */
  readonly muted: Promise<void>;
  /** Completes when the helper is gone. */
  readonly ended: Promise<void>;
  readonly #child: ChildProcessWithoutNullStreams;
  #outcome: "muted" | MuteFailure | undefined;
  #isAsked = false;
  #isStopped = false;

  constructor(
    args: string[],
    private readonly displayName: string,
    private readonly onLost: () => void,
  ) {
    // Otherwise Windows ends it together with the application, before it has brought the sound back.
    const child = spawnHelper(args, { stdio: "pipe", detached: true }) as ChildProcessWithoutNullStreams;
    this.#child = child;
    this.ended = new Promise((resolve) => {
      child.once("exit", () => resolve());
      // A program that can't start has no exit.
      child.once("error", () => resolve());
    });
    this.muted = new Promise((resolve, reject) => this.#awaitOutcome(resolve, reject));
    // The helper may close its input at any time; unheard, that would end the application.
    child.stdin.on("error", () => {});
  }

  get hasMuted(): boolean {
    return this.#outcome === "muted";
  }

  /** Has the helper bring the sound back. */
  unmute(): Promise<void> {
    this.#isAsked = true;
    this.#child.stdin.write("unmute\n");
    return this.#endWithin(UNMUTE_LIMIT_MS, "unmute timeout kill failed");
  }

  /** The same for moments that can't wait: at the end of its input the helper brings the sound back as well. */
  close(): void {
    this.#isAsked = true;
    this.#isStopped = true;
    this.#child.stdin.end();
    void this.#endWithin(CLOSE_LIMIT_MS, "cleanup kill failed");
  }

  async #endWithin(ms: number, warning: string): Promise<void> {
    if (await isOverWithin(this.ended, ms)) return;
    this.#isStopped = true;
    await forceEnd(this.#child).catch((err) => log.warn("AudioMute", warning, { err }));
  }

  #awaitOutcome(resolve: () => void, reject: (failure: MuteFailure) => void): void {
    const settle = (outcome: "muted" | MuteFailure) => {
      if (this.#outcome) return;
      this.#outcome = outcome;
      clearTimeout(timer);
      if (outcome === "muted") return resolve();
      reject(outcome);
      this.close();
    };
    const late = new Error(`Timeout waiting for ${this.displayName} audio mute`);
    const timer = setTimeout(settle, CONFIRM_LIMIT_MS, late);
    const child = this.#child;
    child.on("error", ({ message }) => settle(helperUnavailable(`helper failed to start: ${message}`)));
    readFirstReply(child.stdout, this.displayName, settle);
    const lastComplaint = readComplaints(child.stderr);
    // Not its exit: the answer may still be in the pipe then.
    child.on("close", (code) => {
      this.#followEnd(code, lastComplaint());
      settle(new Error(`Audio mute helper exited with code ${code}`));
    });
  }

  #followEnd(code: number | null, stderr: string): void {
    // Windows remembers what was muted when the helper was killed, or has ended before it.
    if (process.platform === "win32") void resolveWindowsMicHolders();
    if (this.hasMuted && !this.#isAsked) this.onLost();
    const { displayName } = this;
    if (code && !this.#isExpected())
      log.error("AudioMute", "native helper exited nonzero", { code, displayName, stderr });
  }

  #isExpected(): boolean {
    if (!this.#outcome || this.#outcome === "muted") return this.#isStopped;
    const { code } = this.#outcome;
    return isMiss(code) || code === "permission_required" || code === HELPER_UNAVAILABLE;
  }
}
