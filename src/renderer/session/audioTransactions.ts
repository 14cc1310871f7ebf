import i18next from "i18next";
import { type MeetingPlatform, type MuteResult, safeMuteCode } from "../../common/meeting";
import { PLATFORM_LABELS } from "../../common/meetingLinks/hosts";
import { log } from "../observability/log";
import type { VcaState } from "../protocol/conference";
import { AttemptTimer } from "./attempt";
import type { Session } from "./core";
import { isLiveBotStatus } from "./frames";
import { isMuteTargetUnavailable, muteFailureMessage, muteOutcome } from "./muteFailure";
import { canUseDiduvPlayback, isReadyForAudio } from "./participation";

const MUTE_RETRY_DELAY_MS = 2000;
const MUTE_RETRY_LIMIT = 30;

/**
 * Silences the meeting's own audio while translated speech takes its place, and brings it back. One transaction runs after
 * the other, each to its end, so that no answer of the main process overtakes another.
 */
export class AudioTransactions {
  meetingMuted = false;
  #muteKind: string | null = null;
  #retriesLeft = MUTE_RETRY_LIMIT;
  readonly #retry: AttemptTimer;
  #queue: Promise<void> = Promise.resolve();

  constructor(
    private readonly session: Session<
      "attempt" | "bridge" | "client" | "codeGate" | "controlRequests" | "join" | "languages" | "playback" | "state"
    >,
  ) {
    this.#retry = new AttemptTimer(session);
  }

  /** Forgets the mute; whoever calls this asks for the unmute. */
  resetMuteState(): void {
    this.#clearMuteRetry();
    this.#muteKind = null;
    this.meetingMuted = false;
  }

  /** Whether translated speech may play, by the frame being handled: the published state still holds the one before. */
  canUseDiduvPlayback(frame: VcaState | null = this.session.join.lastFrame): boolean {
    return canUseDiduvPlayback(frame, this.session.attempt, this.session.bridge.isSignedIn());
  }

  setDiduvEnabled(diduvEnabled: boolean): void {
    const { state, attempt, bridge, controlRequests, languages } = this.session;
    const previous = state.current.diduvEnabled;
    if (diduvEnabled && bridge.isSignedIn()) {
      attempt.diduvOptIn = true;
      attempt.speechRefused = false;
      this.#askForCode();
    }
    state.update({ diduvEnabled, diduvPlaybackAvailable: this.canUseDiduvPlayback() });
    log.info("Session", "Diduv playback changed", { enabled: diduvEnabled });
    controlRequests.noteControlRequest("diduv", diduvEnabled, previous);
    languages.applyVcaSubscriptions();
    void this.enqueueReconcile();
  }

  /** No voice without a proof of who the user is. Only the bot can give them the code for it. */
  #askForCode(): void {
    const { state, attempt, client, codeGate } = this.session;
    const { vcaState } = state.current;
    const isAsked = codeGate.mode !== "none";
    if (!isAsked && isLiveBotStatus(vcaState?.botStatus) && !isReadyForAudio(vcaState, attempt))
      client?.requestAccessCodePrompt();
    codeGate.maybeReopenCodePrompt();
  }

  /** Follows a sign-in or sign-out. */
  refreshDiduvAvailability(): void {
    const { state, attempt, bridge, languages } = this.session;
    if (!bridge.isSignedIn()) attempt.diduvOptIn = false;
    state.update({ diduvPlaybackAvailable: this.canUseDiduvPlayback() });
    languages.applyVcaSubscriptions();
    void this.enqueueReconcile();
  }

  notifyDiduvStatusChange(): void {
    const { conferenceAudioPlaybackActive, diduvEnabled } = this.session.state.current;
    this.session.bridge.notifyDiduvStatus(conferenceAudioPlaybackActive, diduvEnabled && this.canUseDiduvPlayback());
  }

  /** Brings mute and playback in line with the meeting as it is when its turn comes. */
  enqueueReconcile(): Promise<void> {
    this.#queue = this.#queue
      .then(() => this.#reconcileAudioTransaction())
      .catch((err) => log.warn("Mute", "Audio transaction failed", { err }));
    return this.#queue;
  }

  /** Mutes once more, if that is still wanted. In its turn: the answer that it was muted may come after this news. */
  handleMuteLost(): void {
    this.#queue = this.#queue.then(() => this.#takeLoss());
    void this.enqueueReconcile();
  }

  /** Never fails: the meeting goes on as unmuted either way. */
  async restoreMeetingAudio(platform = this.session.state.current.platform): Promise<void> {
    const answer = await this.session.bridge
      .unmuteApp()
      .catch((err) => ({ success: false as const, error: err instanceof Error ? err.message : String(err) }));
    if (answer.success) return;
    log.warn("Mute", "Unmute failed", { ...names(platform), reason: answer.error });
  }

  async #reconcileAudioTransaction(): Promise<void> {
    const { platform, language } = this.session.state.current;
    if (!platform) return;
    if (this.#isArmed()) {
      this.session.playback.ensureAudioManager(language);
      await this.#mute(platform);
    } else {
      this.session.playback.teardownAudio();
      this.resetMuteState();
      await this.restoreMeetingAudio(platform);
    }
  }

  #takeLoss(): void {
    const { join, state } = this.session;
    const { platform } = state.current;
    if (!platform || !this.meetingMuted) return;
    log.warn("Mute", "Mute ended by itself", { ...names(platform), isFirst: !join.hasLostMute });
    this.resetMuteState();
    if (join.hasLostMute && this.#isArmed()) {
      this.#handleAudioTransactionFailure({ success: false, error: "ended by itself" }, PLATFORM_LABELS[platform]);
    }
    join.hasLostMute = true;
  }

  #isArmed(): boolean {
    const { state, attempt, languages } = this.session;
    const { diduvEnabled, vcaState } = state.current;
    return (
      diduvEnabled &&
      !attempt.isCutOff &&
      this.canUseDiduvPlayback() &&
      languages.resolveDiduvLanguage() !== null &&
      vcaState?.botStatus === "connected" &&
      isReadyForAudio(vcaState, attempt)
    );
  }

  async #mute(platform: MeetingPlatform): Promise<void> {
    const { session } = this;
    const { attempt } = session;
    const about = names(platform);
    log.info("Mute", "Audio transaction evaluated", {
      ...about,
      muted: this.meetingMuted,
      ...(this.#muteKind && { targetCategory: this.#muteKind }),
    });
    if (this.meetingMuted) return;
    const askedAt = performance.now();
    const result = await session.bridge.muteApp(platform);
    log.info("Mute", "Mute request completed", {
      ...about,
      ...(result.success && { targetCategory: result.kind }),
      outcome: muteOutcome(result),
      durationMs: Math.round(performance.now() - askedAt),
    });
    if (attempt !== session.attempt) {
      // The meeting that asked is over, or connects anew: nothing of it may stay silent.
      this.meetingMuted = false;
      await this.restoreMeetingAudio(platform);
    } else if (result.success) {
      this.meetingMuted = true;
      this.#muteKind = result.kind;
      this.#clearMuteRetry();
      log.info("Mute", "Meeting muted", { ...about, targetCategory: result.kind });
    } else if (isMuteTargetUnavailable(result.code)) {
      const retriesLeft = this.#retriesLeft;
      log.info("Mute", "Mute target unavailable", { ...about, muteCode: result.code, retriesLeft });
      this.#scheduleMuteRetry(about, result.code);
    } else this.#handleAudioTransactionFailure(result, PLATFORM_LABELS[platform]);
  }

  #scheduleMuteRetry(about: ReturnType<typeof names>, muteCode: string | undefined): void {
    if (this.#retry.isRunning) return;
    if (this.#retriesLeft === 0) {
      log.error("Mute", "Mute target never became available", {
        ...about,
        muteCode,
        count: MUTE_RETRY_LIMIT,
        windowMs: MUTE_RETRY_LIMIT * MUTE_RETRY_DELAY_MS,
      });
      return;
    }
    this.#retriesLeft--;
    this.#retry.start(MUTE_RETRY_DELAY_MS, () => void this.enqueueReconcile());
  }

  #clearMuteRetry(): void {
    this.#retry.stop();
    this.#retriesLeft = MUTE_RETRY_LIMIT;
  }

  /** Translated speech over the speakers' own would be worse than none: voice goes off, and the user hears why. */
  #handleAudioTransactionFailure({ code, error }: MuteResult & { success: false }, app: string): void {
    const { state, bridge, join } = this.session;
    const message = muteFailureMessage(code, app);
    log.error("Mute", "audio transaction failed, voice disabled", {
      muteCode: safeMuteCode(code),
      detail: error || message,
    });
    state.update({ diduvEnabled: false });
    bridge.showNotification(i18next.t("notifications.audioUnavailableTitle"), message);
    bridge.notifyDiduvFailure();
    if (join.stats && join.stats.connectedAt !== null) join.stats.hadError = true;
  }
}

const names = (platform: MeetingPlatform | null) =>
  platform && { app: PLATFORM_LABELS[platform], meetingPlatform: platform };
