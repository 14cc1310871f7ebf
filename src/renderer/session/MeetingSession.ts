import { collapseDiduvStyle, type DiduvStyle } from "../../common/diduvStyle";
import { normalizeEnvironment } from "../../common/environments";
import type { InitialState, ReplayDescription } from "../../common/initialState";
import type { Formality, MeetingPlatform } from "../../common/meeting";
import { isCustomizationsEnabled, onCustomizationsGateSettled } from "../customizations/gate";
import { GLOSSARY_CAP } from "../customizations/state";
import { rememberManualSelection, seedPersistedGlossaries, setSettingsLoaded } from "../customizations/store";
import { log } from "../observability/log";
import { clearLocalStorage, removeLocalStorage } from "../page/localStorage";
import { UNIFIED_PARTICIPANT_ID_KEY } from "../transcriptModel/identity";
import type { SessionBridge } from "./bridge";
import { SessionCore, type SessionDependencies } from "./core";
import type { SessionListener, SessionState } from "./sessionState";
import type { TeardownReason } from "./teardown";

/** The page's one session: it holds at most one meeting, from the join to the goodbye, and hands each matter to its part. */
export class MeetingSession {
  readonly #core: SessionCore;
  #stopSeeding: (() => void) | null = null;

  constructor(bridge: SessionBridge, environment: string, dependencies: Partial<SessionDependencies> = {}) {
    this.#core = new SessionCore(bridge, normalizeEnvironment(environment), dependencies);
  }

  getState(): SessionState {
    return { ...this.#core.state.current };
  }

  isActive(): boolean {
    return this.#core.state.current.phase !== "idle";
  }

  /** Whether the user is still on the way in, and not only asked anew who they are. */
  isJoining(): boolean {
    const { state, join } = this.#core;
    const { phase } = state.current;
    return (phase === "connecting" && !join.botEverConnected) || (phase === "awaiting_code" && join.letIn === null);
  }

  /** Calls the listener with every state published from now on, until the answered function is called. */
  on(listener: SessionListener): () => void {
    return this.#core.state.on(listener);
  }

  // Into the meeting and out of it

  connect(
    platform: MeetingPlatform,
    meetingNumber: string,
    meetingUrl: string,
    title: string | null = null,
    cell: string | null = null,
  ): void {
    this.#core.joins.connect({ platform, meetingNumber, meetingUrl, title, cell }, null);
  }

  /** Joins a Teams meeting with the id of the user's own seat. */
  connectAutoTeams(
    platform: MeetingPlatform,
    meetingNumber: string,
    meetingUrl: string,
    userId: string,
    title: string | null = null,
    cell: string | null = null,
  ): void {
    this.#core.joins.connect({ platform, meetingNumber, meetingUrl, title, cell }, userId);
  }

  retryJoin(): void {
    this.#core.joins.retry();
  }

  /** Plays a recorded meeting. */
  startReplay(replay: ReplayDescription): void {
    this.#core.joins.replay(replay);
  }

  /** Leaves at once; completes when the meeting's own audio is back. */
  disconnect(reason: TeardownReason = "user"): Promise<void> {
    return this.#core.teardown.disconnect(reason);
  }

  dismissError(): void {
    this.#core.teardown.dismissError();
  }

  dismissIncompatibleMeeting(): void {
    this.#core.state.update({ incompatibleMeeting: false });
  }

  /** Refuses every join, because this build is too old. */
  setBlocked(blocked: boolean): void {
    this.#core.blocked = blocked;
  }

  /** Keeps what was said up to now. */
  recordMeeting(): void {
    this.#core.record.maybeRecordMeeting();
  }

  destroy(): void {
    this.#stopSeeding?.();
    this.#core.teardown.destroy();
  }

  // Who the user is

  submitVerificationCode(code: string): void {
    this.#core.codeGate.submitVerificationCode(code);
  }

  requestCodeChallenge(): void {
    this.#core.codeGate.requestCodeChallenge();
  }

  cancelCodeChallenge(): void {
    this.#core.codeGate.cancelCodeChallenge();
  }

  /** Keeps the access code of a link for the meeting that is joined next. */
  setPendingAccessCode(code: string | null): void {
    this.#core.joins.setPendingAccessCode(code);
  }

  /** Whether the page knows who is signed in, and so by whose rules a meeting is kept. */
  setRetentionIdentityReady(isReady: boolean): void {
    this.#core.retention.setRetentionIdentityReady(isReady);
  }

  refreshRetentionIdentity(): void {
    this.#core.retention.refreshRetentionIdentity();
  }

  /** Nobody who comes next is to be taken for this user. Under other names the page keeps only how it is set up. */
  forgetPerson(): void {
    this.dismissError();
    this.#core.connection.tokens.forgetAll();
    clearLocalStorage("orvelDiduv.");
    removeLocalStorage(UNIFIED_PARTICIPANT_ID_KEY);
  }

  // What the user reads, hears and speaks

  changeLanguage(language: string): Promise<void> {
    return this.#core.languages.changeLanguage(language);
  }

  setPendingSavedLanguage(language: string | null): void {
    this.#core.languages.setPendingSavedLanguage(language);
  }

  changeSpokenLanguage(language: string): void {
    this.#core.languages.changeSpokenLanguage(language);
  }

  setDiduvEnabled(enabled: boolean): void {
    this.#core.audio.setDiduvEnabled(enabled);
  }

  /** Follows a sign-in or sign-out. */
  refreshDiduvAvailability(): void {
    this.#core.audio.refreshDiduvAvailability();
  }

  /** The meeting is heard again although nobody has asked for that. */
  handleMuteLost(): void {
    this.#core.audio.handleMuteLost();
  }

  setDiduvStyle(style: DiduvStyle): void {
    this.#core.languages.setDiduvStyle(style);
  }

  /** From 0 (only the speakers) to 1 (only their translation). */
  setTranslationBalance(balance: number): void {
    this.#core.playback.setTranslationBalance(balance);
  }

  setShowOriginalTranscription(show: boolean): void {
    const { state, controlRequests } = this.#core;
    const previous = state.current.showOriginalTranscription;
    this.#core.showOriginalTranscription = show;
    state.update({ showOriginalTranscription: show });
    log.info("Session", "Show original transcription changed", { enabled: show });
    controlRequests.noteControlRequest("showOriginalTranscription", show, previous);
  }

  // What holds for the whole meeting

  setFormality(formality: Formality | null): void {
    this.#core.customizations.setFormality(formality);
  }

  setGlossaryId(id: string): void {
    this.#core.customizations.setGlossaryId(id);
  }

  setSpokenTermsId(id: string): void {
    this.#core.customizations.setSpokenTermsId(id);
  }

  pauseTranslation(): void {
    const { join, client } = this.#core;
    if (join.stats) join.stats.translationPausedEver = true;
    log.info("Session", "Translation paused by user");
    client?.pauseTranslation();
  }

  resumeTranslation(): void {
    log.info("Session", "Translation resumed by user");
    this.#core.client?.resumeTranslation();
  }

  becomeHost(): void {
    log.info("Session", "Become host requested");
    this.#core.client?.becomeHost();
  }

  // From the main process

  setEnvironment(environment: string): void {
    this.#core.environment = normalizeEnvironment(environment);
    log.info("Session", "Environment changed", { environment: this.#core.environment });
  }

  /** The user seems to have left the meeting itself: the survey doesn't wait for the goodbye here. */
  triggerSurveyEarly(): void {
    this.#core.record.maybeRecordMeeting();
    this.#core.survey.triggerSurveyEarly();
  }

  /** Takes over the saved settings. What is missing or makes no sense leaves its setting as it is. */
  applyInitialState(saved: Partial<InitialState>): void {
    const { state, controlRequests, languages } = this.#core;
    log.info("Session", "Hydrating initial state from main");
    if (typeof saved.recordingEnabled === "boolean") this.#core.recordingEnabled = saved.recordingEnabled;
    if (typeof saved.environment === "string") this.setEnvironment(saved.environment);
    if (typeof saved.diduvEnabled === "boolean") {
      this.setDiduvEnabled(saved.diduvEnabled);
      controlRequests.reset();
    }
    if (saved.diduvStylePreference) state.update({ diduvStyle: collapseDiduvStyle(saved.diduvStylePreference) });
    if (typeof saved.showOriginalTranscription === "boolean")
      this.setShowOriginalTranscription(saved.showOriginalTranscription);
    if (typeof saved.glossaryId === "string") this.setGlossaryId(saved.glossaryId);
    if (saved.glossaryIds?.length) this.#seedGlossaries(saved.glossaryIds);
    if (typeof saved.spokenTermsId === "string") this.setSpokenTermsId(saved.spokenTermsId);
    if (typeof saved.translationBalance === "number") this.setTranslationBalance(saved.translationBalance);
    if (typeof saved.language === "string") {
      state.update({ language: saved.language });
      languages.setPendingSavedLanguage(saved.language);
    }
    rememberManualSelection();
    setSettingsLoaded(true);
  }

  /** Only the settled feature gates tell whether several glossaries may be selected. */
  #seedGlossaries(ids: string[]): void {
    this.#stopSeeding?.();
    this.#stopSeeding = onCustomizationsGateSettled(() =>
      seedPersistedGlossaries(ids, isCustomizationsEnabled(), GLOSSARY_CAP),
    );
  }
}
