import type { MeetingHistoryEntry, TranscriptMessage } from "../../common/history";
import { useGate, VERIFICATION_BADGE_GATE } from "../gates/featureGates";
import { ConnectedHeader } from "../meeting/ConnectedHeader";
import { useTranscriptStore } from "../meeting/liveTranscript";
import { MeetingMessages } from "../meeting/messages/MeetingMessages";
import { useSessionStore } from "../session/activeMeeting";
import { MeetingSidePanel } from "../sidePanel/MeetingSidePanel";
import { useUiStore } from "../stores/uiStore";
import { useStoredTranscript } from "./useStoredTranscript";

const NO_MESSAGES: TranscriptMessage[] = [];

/** A meeting's transcript with everything about it beside it: the running meeting, or a past one while that is open. */
export function ConnectedView() {
  const meeting = useUiStore((state) => state.openedMeeting);
  const stored = useStoredTranscript(meeting);
  const hasWideHeader = useGate(VERIFICATION_BADGE_GATE);
  return (
    <div className="connected-view" data-wide-header={hasWideHeader}>
      <ConnectedHeader />
      <div className="__transcript">
        <Transcript meeting={meeting} stored={stored} />
      </div>
      <MeetingSidePanel historyMessages={meeting ? (stored ?? NO_MESSAGES) : undefined} />
    </div>
  );
}

interface TranscriptProps {
  meeting: MeetingHistoryEntry | null;
  stored: TranscriptMessage[] | null;
}

/** Alone in its component, for it changes with every word. */
function Transcript({ meeting, stored }: TranscriptProps) {
  const { language, showOriginalTranscription, vcaState } = useSessionStore((state) => state.session);
  const { transcriptionBlocks, translationBlocks } = useTranscriptStore();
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
