import { isStyleProfileEchoMismatch } from "../customizations/rules";
import {
  applyEchoedConfig,
  applyEchoedStyleProfile,
  setCustomizationsHost,
  useCustomizationsStore,
} from "../customizations/store";
import { log } from "../observability/log";
import { eventBus } from "../page/eventBus";
import type { VcaState } from "../protocol/conference";
import { parseEchoedGlossaryIds } from "../protocol/participantOptions";
import { CLIENT_COMPATIBILITY_VERSION } from "../protocol/requests";
import type { Attempt } from "./attempt";
import type { Session } from "./core";
import { isLiveBotStatus, vcaStateToIpc } from "./frames";
import { canSendSpokenLanguage, isCodeOptional, isIdentityCoupled, isVerificationSettled } from "./participation";
import { isBotHeardOf, nextStanding } from "./standing";

/** Turns the backend's view of the meeting, frame after frame, into the session's. */
export class BackendFrames {
  readonly #queue: { frame: VcaState; attempt: Attempt }[] = [];
  #isHandling = false;

  constructor(private readonly session: Session) {}

  /** A request made while a frame is handled may bring the next frame at once: that one waits for its turn. */
  handleVcaStateChange(frame: VcaState, attempt: Attempt): void {
    this.#queue.push({ frame, attempt });
    if (this.#isHandling) return;
    this.#isHandling = true;
    try {
      for (let next = this.#queue.shift(); next; next = this.#queue.shift())
        if (next.attempt === this.session.attempt) this.#handle(next.frame);
    } finally {
      this.#isHandling = false;
    }
  }

  #handle(received: VcaState): void {
    const { session } = this;
    const frame = session.codeGate.isVoluntary() ? { ...received, disableCodeFlow: true } : received;
    const { state, join, joinWatch } = session;
    const required = frame.minimumRequiredClientVersion;
    if (required > CLIENT_COMPATIBILITY_VERSION) {
      log.warn("Session", "Meeting needs a newer client", { required, client: CLIENT_COMPATIBILITY_VERSION });
      void session.teardown.disconnect("incompatible", { incompatibleMeeting: true });
      return;
    }
    const previous = join.lastFrame;
    join.lastFrame = frame;
    session.bridge.updateVcaState(vcaStateToIpc(frame, state.current.conferenceAudioPlaybackActive));
    session.connection.tokens.remember(session.attempt, state.current.platform, frame.participantToken);
    join.notices.emitTranslationNotices(frame, previous);
    followCustomizations(frame);
    joinWatch.handleInitialStartFromMetadata(frame);
    session.verification.follow(frame, previous);
    const hasFailed = joinWatch.follow(frame, previous);
    this.#tellOthers(frame, previous);
    this.#publish(frame, previous, hasFailed);
    session.customizations.follow(frame, previous);
    session.record.follow(frame);
    this.#reconcile(frame, previous);
  }

  #tellOthers(frame: VcaState, previous: VcaState | null): void {
    if (isLiveBotStatus(frame.botStatus)) this.session.join.botEverConnected = true;
    if (frame.botStatus === "connected" && previous?.botStatus !== "connected") eventBus.emit("v2e.bot.connected");
    const state = frame.conferenceStateStatus;
    if (state !== previous?.conferenceStateStatus) eventBus.emit("v2e.conference.state", { state });
  }

  #publish(frame: VcaState, previous: VcaState | null, hasFailed: boolean): void {
    const { state, attempt, codeGate, joinWatch, audio } = this.session;
    const { endedJoinFailureError, timedOutStaleError } = joinWatch;
    const isCodeRequired = codeGate.mode === "required";
    const standing = nextStanding(state.current, {
      frame,
      previous,
      isCodeRequired,
      hasFailed,
      isLeftSilent: joinWatch.isLeftSilent(frame),
      endedJoinFailureError,
      timedOutStaleError,
    });
    if (isBotHeardOf(frame)) joinWatch.timedOutStaleError = null;
    if (frame.botStatus === "connected") joinWatch.endedJoinFailureError = null;
    const losesSpokenLanguage = canSendSpokenLanguage(previous, attempt) && !canSendSpokenLanguage(frame, attempt);
    state.update(
      {
        ...standing,
        vcaState: frame,
        diduvPlaybackAvailable: audio.canUseDiduvPlayback(frame),
        participantCoupled: isIdentityCoupled(frame, attempt),
        ...(losesSpokenLanguage && { spokenLanguage: "" }),
      },
      `vca:${frame.botStatus}`,
    );
  }

  /** Brings streams and audio in line with what the frame changed. */
  #reconcile(frame: VcaState, previous: VcaState | null): void {
    const { attempt, languages, audio } = this.session;
    const hasChanged =
      frame.botStatus !== previous?.botStatus ||
      frame.codeVerification.state !== previous.codeVerification.state ||
      audio.canUseDiduvPlayback(frame) !== audio.canUseDiduvPlayback(previous);
    if (hasChanged) {
      const isLetInWithoutCode = attempt.mode === "autoTeams" || isCodeOptional(frame);
      if (frame.botStatus === "connected" && !isVerificationSettled(frame) && isLetInWithoutCode)
        languages.applyQueuedOrCurrentLanguage();
      void audio.enqueueReconcile();
    }
    languages.tellUntold(frame);
  }
}

/** The meeting's customizations as everybody in it has them now. */
function followCustomizations({ isHost, remoteGlossaryId, remoteStyleProfileId }: VcaState): void {
  setCustomizationsHost(isHost);
  applyEchoedConfig(parseEchoedGlossaryIds(remoteGlossaryId));
  applyEchoedStyleProfile(remoteStyleProfileId);
  const activeId = useCustomizationsStore.getState().activeProfile?.id ?? null;
  if (isStyleProfileEchoMismatch(activeId, remoteStyleProfileId))
    log.warn("Customizations", "Style profile echo mismatch", { resolvedPresent: true, echoPresent: true });
}
