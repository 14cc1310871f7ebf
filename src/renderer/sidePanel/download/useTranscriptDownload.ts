import type { MeetingHistoryEntry, TranscriptMessage } from "../../../common/history";
import { useTranscriptStore } from "../../meeting/liveTranscript";
import { transcriptMessages } from "../../meeting/transcriptMessages";
import { reportClick } from "../../observability/reportProduct";
import { useSessionStore } from "../../session/activeMeeting";
import { useAuthStore } from "../../stores/authStore";
import { useShownLanguage } from "../languages/useShownLanguage";
import { useRole } from "../role";
import { saveTextFile, transcriptFileName } from "./file";
import { buildTranscriptText, CONTENT_TYPES, type ContentType } from "./transcriptText";

export type TimeScope = "today" | "all";

export interface TranscriptDownload {
  visible: boolean;
  /** The user could have it as translation manager. */
  restrictedToManager: boolean;
  hasMessagesBeforeToday(): boolean;
  hasMessages(timeScope: TimeScope): boolean;
  download(contentType: ContentType, timeScope: TimeScope): void;
}

/** The transcript of the meeting on the screen as a file: of a past one when there is an entry, else of the running one. */
export function useTranscriptDownload(
  entry: MeetingHistoryEntry | null,
  historyMessages: TranscriptMessage[],
): TranscriptDownload {
  const { platform, retentionPolicy } = useSessionStore(({ session }) => session);
  const isSignedIn = useAuthStore(({ orvel }) => orvel.signedIn);
  const { isHost } = useRole();
  const language = useShownLanguage();

  const isAllowed = isSignedIn && (entry !== null || retentionPolicy !== "ephemeral");
  const restrictedToManager = isAllowed && entry === null && !isHost;
  const mode = language === "ORIGINAL" ? "transcription" : "translation";
  // Put together when somebody asks: the running transcript grows with every word.
  const messages = () => (entry ? historyMessages : transcriptMessages(useTranscriptStore.getState(), mode));
  const inScope = (scope: TimeScope) =>
    messages().filter(({ timestamp }) => scope === "all" || timestamp >= startOfToday());
  return {
    visible: isAllowed && !restrictedToManager,
    restrictedToManager,
    hasMessagesBeforeToday: () => messages().some(({ timestamp }) => timestamp < startOfToday()),
    hasMessages: (scope) => inScope(scope).length > 0,
    download(contentType, scope) {
      reportClick("download-transcript");
      const named = inScope(scope).map((message) => withTranslatedLanguage(message, language));
      const text = buildTranscriptText(named, contentType);
      const name = entry?.title || entry?.platform || platform || "meeting";
      if (text) saveTextFile(text, transcriptFileName(name, new Date(entry?.startedAt ?? Date.now())));
    },
  };
}

const startOfToday = () => new Date().setHours(0, 0, 0, 0);

/** Transcripts of older versions don't name the language of their translations. */
function withTranslatedLanguage(message: TranscriptMessage, language: string): TranscriptMessage {
  if (!message.originalText || message.translatedLanguage) return message;
  return { ...message, translatedLanguage: language.toUpperCase() };
}

export interface TranscriptDownloadOption {
  contentType: ContentType;
  timeScope: TimeScope;
  disabled: boolean;
}

/** What the menu offers, scope by scope. */
export function buildDownloadOptions(download: TranscriptDownload): TranscriptDownloadOption[] {
  const scopes: TimeScope[] = download.hasMessagesBeforeToday() ? ["today", "all"] : ["today"];
  return scopes.flatMap((timeScope) =>
    CONTENT_TYPES.map((contentType) => ({ contentType, timeScope, disabled: !download.hasMessages(timeScope) })),
  );
}
