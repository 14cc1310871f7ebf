import type { DiduvStyle } from "../../common/diduvStyle";
import { DEFAULT_LANGUAGE } from "../../common/i18n/languageKeys";
import type { Formality, MeetingPlatform, RetentionPolicy } from "../../common/meeting";
import { log } from "../observability/log";
import type { VcaState } from "../protocol/conference";

/**
 * Where the meeting stands. "connected" begins when the bot first hears the meeting and lasts through its pauses;
 * "awaiting_code" holds everything up until the user has proven to sit in the meeting.
 */
export type SessionPhase = "idle" | "connecting" | "awaiting_code" | "connected" | "error";

/** Everything the interface shows of the running meeting. */
export interface SessionState {
  phase: SessionPhase;
  platform: MeetingPlatform | null;
  /** The platform's prefix, a colon and the meeting number. */
  conferenceId: string | null;
  /** A target-language key, or "ORIGINAL" for transcription only. */
  language: string;
  /** What the user speaks; empty leaves detection to the backend. */
  spokenLanguage: string;
  formality: Formality | null;
  /** The backend's last word on this connection. */
  vcaState: VcaState | null;
  /** The connection has been gone for a while, so that all that shows of the meeting is old. */
  isConnectionGone: boolean;
  /** What went wrong, as the backend or the client put it; the error card makes sense of it. */
  error: string | null;
  /** The user's switch for translated speech. */
  diduvEnabled: boolean;
  diduvStyle: DiduvStyle;
  /** Whether translated speech may play on this connection. */
  diduvPlaybackAvailable: boolean;
  /** Translated speech plays on this computer. */
  localAudioPlaybackActive: boolean;
  /** The backend knows which seat in the meeting is the user's. */
  participantCoupled: boolean;
  /** Translated speech plays somewhere in the meeting. */
  conferenceAudioPlaybackActive: boolean;
  showOriginalTranscription: boolean;
  /** How long the organisation keeps this meeting, once that is known. */
  retentionPolicy: RetentionPolicy | null;
  meetingUrl: string | null;
  title: string | null;
  /** The last meeting needed a newer version of the application. */
  incompatibleMeeting: boolean;
}

export const INITIAL_SESSION_STATE: Readonly<SessionState> = {
  phase: "idle",
  platform: null,
  conferenceId: null,
  language: DEFAULT_LANGUAGE,
  spokenLanguage: "",
  formality: null,
  vcaState: null,
  isConnectionGone: false,
  error: null,
  diduvEnabled: true,
  diduvStyle: "speakerMatching",
  diduvPlaybackAvailable: true,
  localAudioPlaybackActive: false,
  participantCoupled: false,
  conferenceAudioPlaybackActive: false,
  showOriginalTranscription: false,
  retentionPolicy: null,
  meetingUrl: null,
  title: null,
  incompatibleMeeting: false,
};

export type SessionListener = (state: SessionState) => void;

/** The session's state and who follows it. */
export class PublishedState {
  #current: SessionState = { ...INITIAL_SESSION_STATE };
  readonly #listeners = new Set<SessionListener>();

  /** `onVoiceStatusChange` hears of every change that the floating windows show of translated speech. */
  constructor(private readonly onVoiceStatusChange: () => void) {}

  get current(): Readonly<SessionState> {
    return this.#current;
  }

  on(listener: SessionListener): () => void {
    this.#listeners.add(listener);
    return () => void this.#listeners.delete(listener);
  }

  removeListeners(): void {
    this.#listeners.clear();
  }

  /** Publishes a new state, also when nothing in it changed. The trigger names the cause of a change of phase in the log. */
  update(change: Partial<SessionState>, trigger = "unspecified"): void {
    const previous = this.#current;
    const next = { ...previous, ...change };
    this.#current = next;
    if (next.phase !== previous.phase)
      log.info("Session", "Phase changed", { phaseFrom: previous.phase, phaseTo: next.phase, trigger });
    const snapshot = { ...next };
    for (const listener of this.#listeners) listener(snapshot);
    if (
      next.conferenceAudioPlaybackActive !== previous.conferenceAudioPlaybackActive ||
      next.diduvEnabled !== previous.diduvEnabled ||
      next.diduvPlaybackAvailable !== previous.diduvPlaybackAvailable
    )
      this.onVoiceStatusChange();
  }
}
