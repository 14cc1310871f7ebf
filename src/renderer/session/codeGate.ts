import { log } from "../observability/log";
import type { VcaState } from "../protocol/conference";
import { AttemptTimer } from "./attempt";
import type { Session } from "./core";
import { isCodeOptional } from "./participation";

const CODE_MODE_DECISION_TIMEOUT_MS = 2000;

/**
 * What is done about proving who the user is. While "deciding", the backend may still say that the meeting does without;
 * "optional" means that the user wants something for which it can't.
 */
type CodeGateMode = "none" | "deciding" | "optional" | "required" | "verified";

/** Decides when the verification dialog opens and closes, and what closing it means. */
export class CodeGate {
  mode: CodeGateMode = "none";
  #isVoluntary = false;
  readonly #decision: AttemptTimer;

  constructor(
    private readonly session: Session<
      "attempt" | "audio" | "bridge" | "client" | "join" | "languages" | "state" | "teardown"
    >,
  ) {
    this.#decision = new AttemptTimer(session);
  }

  resetCodeGate(): void {
    this.#isVoluntary = false;
    this.#settle("none");
  }

  verified(): void {
    this.#isVoluntary = false;
    this.#settle("verified");
  }

  showCodePrompt({ botStatus, codeVerification: { type, token } }: VcaState): void {
    if (type === "userProvidesCode") this.session.bridge.showCodePopup(type);
    // Nobody reads the token in the meeting before the bot is there.
    if (type === "userReceivesCode" && botStatus === "connected" && token)
      this.session.bridge.showCodePopup(type, token);
  }

  /** Decides about a new challenge. No frame proves that a meeting insists on the code; only waiting does. */
  evaluateCodePrompt(frame: VcaState): void {
    if (isCodeOptional(frame)) this.#evaluateOptional(frame);
    else if (this.mode !== "deciding") {
      log.info("Session", "Code prompt deferred, meeting type not known yet");
      this.mode = "deciding";
      this.#decision.start(CODE_MODE_DECISION_TIMEOUT_MS, () => this.#assumeRequired());
    }
  }

  /** Who was let in without the code, and asks for it later, doesn't lose the meeting over it, even if they give up. */
  isVoluntary(): boolean {
    this.#isVoluntary ||= this.session.join.letIn === "skipped" && this.#isWanted();
    return this.#isVoluntary;
  }

  /** The user wants something that needs a proof of who they are. */
  #isWanted(): boolean {
    const { diduvOptIn, codePromptOptIn, pendingSpokenLanguage } = this.session.attempt;
    return diduvOptIn || codePromptOptIn || pendingSpokenLanguage !== "";
  }

  #evaluateOptional(frame: VcaState): void {
    const before = this.mode;
    if (this.#isWanted()) {
      if (before !== "optional") log.info("Session", "Code popup opened (feature opt-in)");
      this.#settle("optional");
      this.showCodePrompt(frame);
      return;
    }
    log.info("Session", "Soft code prompt suppressed (no opt-in)");
    this.#settle("none");
    if (before === "required") this.session.bridge.closeCodePopup();
  }

  #assumeRequired(): void {
    if (this.mode !== "deciding") return;
    const { state } = this.session;
    log.info("Session", "Code prompt assumed required (no soft-mode signal arrived)");
    this.mode = "required";
    const { vcaState } = state.current;
    // A dialog whose code is on its way would start afresh, and send it twice.
    if (vcaState && vcaState.codeVerification.state !== "pending") this.showCodePrompt(vcaState);
    state.update({ phase: "awaiting_code" }, "code_required_assumed");
  }

  /** The backend asks only once; who closed an optional prompt and now wants voice gets it from here. */
  maybeReopenCodePrompt(): void {
    const frame = this.session.state.current.vcaState;
    const verification = frame?.codeVerification.state;
    if (this.mode !== "none" || !frame || !isCodeOptional(frame)) return;
    if (verification !== "unverified" && verification !== "error") return;
    log.info("Session", "Reopening code prompt for feature opt-in");
    this.mode = "optional";
    this.showCodePrompt(frame);
  }

  requestCodeChallenge(): void {
    const { state, client, attempt } = this.session;
    const frame = state.current.vcaState;
    const type = frame?.codeVerification.type ?? "none";
    if (!frame || type === "none") {
      log.info("Session", "Manual code prompt request ignored - no code challenge on this connection", { type });
      return;
    }
    // A challenge that the backend renews meanwhile must find the dialog wanted.
    attempt.codePromptOptIn = true;
    if (frame.codeVerification.state === "skipped") {
      log.info("Session", "Manual code prompt requested - asking the backend for a fresh challenge");
      client?.requestAccessCodePrompt();
      return;
    }
    log.info("Session", "Manual code prompt requested");
    this.#settle(isCodeOptional(frame) ? "optional" : "required");
    this.showCodePrompt(frame);
  }

  /** The user closed the dialog. That ends the meeting only where the code was needed to be in it. */
  cancelCodeChallenge(): void {
    const { state, teardown, bridge } = this.session;
    const isNeeded = this.mode === "required" || this.mode === "deciding";
    if (isNeeded && !isCodeOptional(state.current.vcaState)) {
      void teardown.disconnect("code_cancelled");
      return;
    }
    bridge.closeCodePopup();
    if (this.mode === "verified" || this.mode === "none") return;
    this.#settle("none");
    this.#dropOptIns();
  }

  /** Without the proof, what the user wanted it for is off again. */
  #dropOptIns(): void {
    const { attempt, state, bridge, languages, audio } = this.session;
    const { diduvOptIn, pendingSpokenLanguage } = attempt;
    attempt.codePromptOptIn = false;
    attempt.diduvOptIn = false;
    attempt.pendingSpokenLanguage = "";
    if (diduvOptIn) bridge.setDiduvOn(false);
    state.update({
      ...(pendingSpokenLanguage && { spokenLanguage: "" }),
      ...(diduvOptIn && { diduvEnabled: false }),
      diduvPlaybackAvailable: audio.canUseDiduvPlayback(),
    });
    languages.applyVcaSubscriptions();
    void audio.enqueueReconcile();
  }

  submitVerificationCode(code: string): void {
    log.info("Session", "Access code submitted", { codeLength: code.length });
    this.session.client?.sendVerificationCode(code);
  }

  #settle(mode: CodeGateMode): void {
    this.#decision.stop();
    this.mode = mode;
  }
}
