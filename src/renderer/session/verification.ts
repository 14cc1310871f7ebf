/*
 * Compares each backend frame with the one before it and turns the change in code verification
 * into work for the code dialog, the spoken language and the audio. follow is the way in: it first
 * deals with challenges, which may answer the prompt with a code from the link, and then hands a
 * changed state to one handler. Verified and skipped end in the same closing step, while an error
 * keeps the dialog in play. What must outlast a frame lives on the shared session, in the attempt,
 * the join and the code gate, not in this class.
 */
import { log } from "../observability/log";
import type { VcaState } from "../protocol/conference";
import type { Session } from "./core";
import type { Join } from "./join";
import { isCodeOptional, isIdentityCoupled } from "./participation";
import { STRICT_CODE } from "./securityCode";

const SUCCESS_SHOWN_MS = 750;
const CODE_USED_ERROR =
  "The access code can only be used once. If you used the code on a different platform, close it, and wait for a new access code.";

/** Follows the backend's word on who the user is, and what it means for the dialog, the languages and the audio. */
export class Verification {
  constructor(
    private readonly session: Session<
      "attempt" | "audio" | "bridge" | "client" | "codeGate" | "join" | "languages" | "later" | "state"
    >,
  ) {}

  /**
   * With no previous frame, the state before is undefined, so a first frame counts as a change
   * into whatever state it carries.
   */
  follow(frame: VcaState, previous: VcaState | null): void {
    const { attempt, codeGate } = this.session;
    const { state } = frame.codeVerification;
    const before = previous?.codeVerification.state;
    // Read before anything below runs, because evaluating the prompt goes through the same gate
    // and the later test needs the mode that this frame found.
    const gateBefore = codeGate.mode;
    const isChallenge = state === "unverified" || state === "error";

    if (state === "unverified" && before !== "unverified") this.#challenge(frame);
    else if ((gateBefore === "deciding" || gateBefore === "required") && isChallenge && isCodeOptional(frame))
      codeGate.evaluateCodePrompt(frame);

    // A required gate stops counting here once the frame makes the code optional; the branch above
    // has then had the prompt evaluated again.
    const isWanted = gateBefore === "optional" || (gateBefore === "required" && !isCodeOptional(frame));
    if (isChallenge && isWanted && isPairingNew(frame, previous)) codeGate.showCodePrompt(frame);

    // Falling from verified back to unverified without an opt-in marks speech as refused. The flag
    // also keeps this from being logged again while it is set.
    if (before === "verified" && state === "unverified" && !attempt.diduvOptIn && !attempt.speechRefused) {
      log.info("VCA", "Speech refused by backend (uncoupled), voice off until opt-in");
      attempt.speechRefused = true;
    }
    // Frames that repeat a state end here, so the handlers below run once per change. The steps
    // above can't wait for a change: a new token or a code turned optional may come with the state
    // unmoved.
    if (state === before) return;
    if (state === "verified") this.#verified();
    if (state === "skipped") this.#skipped(frame, before);
    if (state === "error") this.#rejected(frame);
  }

  /** An access code from the meeting's link answers the prompt that it was made for, without a dialog. */
  #challenge(frame: VcaState): void {
    const { codeGate, client, join } = this.session;
    const code = join.pendingAccessCode;
    if (frame.codeVerification.type !== "userProvidesCode" || code === null) {
      codeGate.evaluateCodePrompt(frame);
      return;
    }
    // The code is used up before it is checked, so a later challenge finds null and goes to the
    // prompt instead of sending the same code again.
    join.pendingAccessCode = null;
    if (STRICT_CODE.test(code)) {
      log.info("Session", "Auto-submitting prefilled access code from deeplink");
      client?.sendVerificationCode(code);
    } else {
      log.info("Session", "Ignoring malformed prefilled access code", { codeLength: code.length });
      codeGate.evaluateCodePrompt(frame);
    }
  }

  #verified(): void {
    const { session } = this;
    log.info("Session", "Access code verified");
    session.codeGate.verified();
    session.bridge.codePopupSuccess();
    session.later(SUCCESS_SHOWN_MS, () => {
      // The success stays up for 750 ms. By then a newer frame may have asked for a code again,
      // and that dialog must not be closed.
      if (session.state.current.vcaState?.codeVerification.state === "verified") session.bridge.closeCodePopup();
    });
    this.#settled("verified");
  }

  #skipped(frame: VcaState, before: string | undefined): void {
    const { attempt, codeGate, bridge, state } = this.session;
    log.info("Session", "Code flow skipped, closing any open code popup");
    if (attempt.assertsLocalUser)
      log.info("Session", "paired by asserted local id, no access code needed", {
        participantIdPrefix: attempt.participantId?.slice(0, 8) ?? null,
      });
    codeGate.resetCodeGate();
    bridge.closeCodePopup();
    // Voice would show as on and never be heard.
    if (!isIdentityCoupled(frame, attempt)) attempt.diduvOptIn = false;
    // A language still waiting on the code is dropped when the flow is skipped out of unverified,
    // pending or error. This has to come before the closing step, which applies the queued
    // language. If the first frame is already skipped, the language is kept.
    if (attempt.pendingSpokenLanguage && ["unverified", "pending", "error"].includes(before ?? "")) {
      attempt.pendingSpokenLanguage = "";
      state.update({ spokenLanguage: "" });
    }
    this.#settled("skipped");
  }

  /**
   * Shared end of both ways in. The language is applied before the audio is queued to reconcile,
   * and nobody waits for that to finish.
   */
  #settled(letIn: Join["letIn"]): void {
    const { attempt, join, languages, audio } = this.session;
    join.letIn = letIn;
    attempt.codePromptOptIn = false;
    languages.applyQueuedOrCurrentLanguage();
    void audio.enqueueReconcile();
  }

  #rejected(frame: VcaState): void {
    const { codeGate, bridge } = this.session;
    log.info("Session", "Access code rejected", { detail: frame.codeVerification.errorMessage ?? "unknown" });
    // A gate in mode none or deciding gets its prompt evaluated first, so that the error that
    // follows has a dialog to appear in.
    if (codeGate.mode === "none" || codeGate.mode === "deciding") codeGate.evaluateCodePrompt(frame);
    bridge.codePopupError(CODE_USED_ERROR);
  }
}

/** The user must post a token in the meeting's chat that the dialog doesn't show yet. */
function isPairingNew({ botStatus, codeVerification }: VcaState, previous: VcaState | null): boolean {
  // While the bot stays connected, token A followed by A is not new, but A followed by B is. The
  // bot's first connected frame counts as new whatever its token.
  if (codeVerification.type !== "userReceivesCode" || botStatus !== "connected") return false;
  return previous?.botStatus !== "connected" || previous.codeVerification.token !== codeVerification.token;
}
