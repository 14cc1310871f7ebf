import type { DesktopApi } from "../../common/bridges";
import type { MeetingHistoryEntry } from "../../common/history";
import type { SupportedLanguages } from "../../common/languages";
import type { CodeVerificationType } from "../../common/meeting";

/** What the session passes straight on to the main process. */
type Forwarded = Pick<
  DesktopApi,
  | "muteApp"
  | "unmuteApp"
  | "showNotification"
  | "notifyDiduvFailure"
  | "reportAudioLatency"
  | "startVcaRecording"
  | "recordVcaFrame"
  | "markVcaRecordingConnected"
  | "stopVcaRecording"
  | "notifyLanguageActive"
  | "getOrvelAccessToken"
  | "getSelectedVcaBackend"
  | "getRetentionPolicy"
  | "updateConnected"
  | "updateConnectionGone"
  | "updateStatus"
  | "updateVcaState"
  | "triggerPostCallSurvey"
  | "dismissPostCallSurvey"
  | "notifyDiduvStatus"
>;

/** The session's only road to the main process and to the page's dialogs. A failed request reaches it as a rejection. */
export interface SessionBridge extends Forwarded {
  getSupportedLanguages(): SupportedLanguages | null;
  isSignedIn(): boolean;
  /** The target language that the user last chose. */
  getSavedLanguage(): Promise<string | null>;
  applyLanguage(language: string): void;
  setDiduvOn(enabled: boolean): void;
  becomeHostRequest(): void;
  setTranslationPaused(paused: boolean): void;

  /** Opens the verification dialog, or starts the open one afresh. */
  showCodePopup(type: CodeVerificationType, token?: string): void;
  closeCodePopup(): void;
  codePopupError(message: string): void;
  codePopupSuccess(): void;
  /** Tells why nothing came of what the user asked for. */
  showNotice(message: string): void;

  /** Stores the meeting together with its transcript as it stands. */
  recordMeeting(entry: MeetingHistoryEntry): void;

  onReplayFrame(listener: (message: Record<string, unknown>) => void): () => void;
  startReplayFrames(): void;
  setReplayFramesPaused(paused: boolean): void;
  stopReplayFrames(): void;
}
