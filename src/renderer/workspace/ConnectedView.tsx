import type { TranscriptMessage } from "../../common/history";
import { ConnectedHeader } from "../meeting/ConnectedHeader";
import { useTranscriptStore } from "../meeting/liveTranscript";
import { MeetingMessages } from "../meeting/messages/MeetingMessages";
import { useSessionStore } from "../session/activeMeeting";
import { useUiStore } from "../stores/uiStore";
import { useStoredTranscript } from "./useStoredTranscript";

const NO_MESSAGES: TranscriptMessage[] = [];

export const ConnectedView = () => (
  <div className="flex h-full flex-col">
    <ConnectedHeader />
    <Transcript />
  </div>
);

/** Of the running meeting, or of a past one while that is open. Alone in its component, for it changes with every word. */
function Transcript() {
  const meeting = useUiStore((state) => state.openedMeeting);
  const { language, showOriginalTranscription, vcaState } = useSessionStore((state) => state.session);
  const { transcriptionBlocks, translationBlocks } = useTranscriptStore();
  const stored = useStoredTranscript(meeting);

  const targetLanguage = meeting?.targetLanguage ?? language;
  const mode = targetLanguage === "ORIGINAL" ? "transcription" : "translation";
  return (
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
  );
}
