import type { LogFields } from "../../common/logging";
import { type MeetingPlatform, type MuteKind, safeMuteCode } from "../../common/meeting";
import { PLATFORM_DISPLAY_NAMES } from "../../common/meetingLinks/hosts";
import { getActiveMicBundleIds } from "../detection/micMonitor";
import { log } from "../logging/log";
import { resolveWindowsMicHolders } from "../nativeHelper/queries";
import { captureError } from "../reporting/sentry";
import { MuteRun } from "./MuteRun";
import type { MuteFailure } from "./muteReply";
import { getAudioMuteTargets, type MuteTarget, nativeAppOnMic, pickFallbackTarget } from "./targets";

/** Keeps one meeting's own sound muted, through one helper that runs as long. */
export class AudioMuteController {
  #current: { run: MuteRun; platform: MeetingPlatform; kind: MuteKind } | null = null;
  #pendingUnmute: Promise<void> | null = null;
  /** Counts the times that the sound was asked back; a mute that began before is called off. */
  #unmutes = 0;

  /** `onLost` hears of a mute that has ended although nobody asked the sound back. */
  constructor(private readonly onLost: () => void) {}

  get isMuted(): boolean {
    return this.#current?.run.hasMuted ?? false;
  }

  /** Mutes the meeting's application, else its browser, else the whole system. */
  async mute(platform: MeetingPlatform): Promise<MuteKind> {
    const since = this.#unmutes;
    await this.#pendingUnmute;
    if (this.#current?.platform === platform && this.isMuted) return this.#current.kind;
    await this.#endRun();

    const holders = await getMicHolders();
    const args = getAudioMuteTargets(platform);
    const mayPlay = args.length > 0 && (nativeAppOnMic(platform, holders) || holders.size === 0);
    if (mayPlay && (await this.#tryMuteApp(platform, args, since))) return "app";
    return this.#muteFallback(platform, pickFallbackTarget(holders), since);
  }

  /** Brings the sound back, also where a mute is only under way. Never fails. */
  unmute(): Promise<void> {
    this.#unmutes++;
    return this.#endRun();
  }

  /** The same for the end of the application, which can't wait. */
  cleanup(): void {
    this.#unmutes++;
    this.#current?.run.close();
    this.#current = null;
  }

  #endRun(): Promise<void> {
    const current = this.#current;
    if (!current) return this.#pendingUnmute ?? Promise.resolve();
    this.#pendingUnmute ??= current.run.unmute().finally(() => {
      this.#pendingUnmute = null;
      this.#forget(current.run);
    });
    return this.#pendingUnmute;
  }

  /** False when the application plays nothing, and something else may be muted in its place. */
  async #tryMuteApp(platform: MeetingPlatform, args: string[], since: number): Promise<boolean> {
    try {
      await this.#spawnMute(platform, { kind: "app", label: PLATFORM_DISPLAY_NAMES[platform], args }, since);
    } catch (err) {
      if ((err as MuteFailure).code !== "app_not_found") {
        this.#reportFailure(err, { stage: "app-mute", meetingPlatform: platform, targetCategory: "app" }, since);
        throw err;
      }
      log.info("AudioMute", "native app not producing audio, using fallback", { platform });
      return false;
    }
    log.info("AudioMute", "muted via native app", { platform });
    return true;
  }

  async #muteFallback(platform: MeetingPlatform, target: MuteTarget, since: number): Promise<MuteKind> {
    const { kind, label, args } = target;
    log.info("AudioMute", "muting fallback target", {
      platform,
      meetingPlatform: platform,
      targetCategory: kind,
      target: label,
      args,
    });
    try {
      await this.#spawnMute(platform, target, since);
    } catch (err) {
      const context = { stage: "fallback-mute", meetingPlatform: platform, targetCategory: kind, target: label };
      this.#reportFailure(err, context, since);
      throw err;
    }
    return kind;
  }

  /** Not of a mute that was called off, nor of what only the user can change. */
  #reportFailure(err: unknown, context: LogFields, since: number): void {
    const { code } = err as MuteFailure;
    const isExpected =
      context.stage === "app-mute" && (code === "audio_session_idle" || code === "permission_required");
    if (since === this.#unmutes && !isExpected) captureError(err, { ...context, muteCode: safeMuteCode(code) });
  }

  async #spawnMute(platform: MeetingPlatform, { kind, label, args }: MuteTarget, since: number): Promise<void> {
    this.#checkWanted(since);
    const run = new MuteRun(args, label, this.onLost);
    this.#current = { run, platform, kind };
    void run.ended.then(() => this.#forget(run));
    await run.muted.finally(() => run.hasMuted || this.#forget(run));
    this.#checkWanted(since);
  }

  /** Whoever muted now would leave the sound off for good: the one who would ask it back already has. */
  #checkWanted(since: number): void {
    if (since !== this.#unmutes) throw new Error("The mute was called off");
  }

  #forget(run: MuteRun): void {
    if (this.#current?.run === run) this.#current = null;
  }
}

/** Who is in a call. Windows is asked anew: what was heard last may be ten seconds old. */
const getMicHolders = async (): Promise<ReadonlySet<string>> =>
  process.platform === "win32" ? resolveWindowsMicHolders() : getActiveMicBundleIds();
