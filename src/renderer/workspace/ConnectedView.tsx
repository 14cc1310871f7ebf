import type { TranscriptMessage } from "../../common/history";
import { ConnectedHeader } from "../meeting/ConnectedHeader";
import { useTranscriptStore } from "../meeting/liveTranscript";
import { MeetingMessages } from "../meeting/messages/MeetingMessages";
import { useSessionStore } from "../session/activeMeeting";
import { useUiStore } from "../stores/uiStore";
import { useStoredTranscript } from "./useStoredTranscript";

const NO_MESSAGES: TranscriptMessage[] = [];

/** The running meeting's transcript, or that of a past meeting. */
export function ConnectedView() {
  const meeting = useUiStore((state) => state.openedMeeting);
  const { language, showOriginalTranscription, vcaState } = useSessionStore((state) => state.session);
  const { transcriptionBlocks, translationBlocks } = useTranscriptStore();
  const stored = useStoredTranscript(meeting);

  const targetLanguage = meeting?.targetLanguage ?? language;
  const mode = targetLanguage === "ORIGINAL" ? "transcription" : "translation";
  return (
    <div className="flex h-full flex-col">
      <ConnectedHeader />
      <MeetingMessages
        mode={mode}
        showOriginal={mode === "translation" && showOriginalTranscription}
        transcriptionBlocks={transcriptionBlocks}
        translationBlocks={translationBlocks}
        botStatus={vcaState?.botStatus}
        isTranslationPaused={vcaState?.isTranslationPaused}
        priorMessages={meeting ? (stored ?? NO_MESSAGES) : undefined}
        historyLoading={meeting !== null && stored === null}
        isHistory={meeting !== null}
        targetLanguage={targetLanguage}
      />
    </div>
  );
}
