import { useDeferredValue, useState } from "react";
import type { TranscriptMessage } from "../../../common/history";
import type { BotStatus } from "../../../common/meeting";
import type { TranscriptBlock } from "../../transcriptModel/turns";
import { useTranscriptStore } from "../liveTranscript";
import type { TranscriptMode } from "../transcriptMessages";
import { LiveRows } from "./LiveRows";
import { PriorRows } from "./PriorRows";
import { EmptyConnected, EmptyHistory, Loading, PausedEmpty } from "./placeholders";
import { OccurrenceSeparator } from "./rows";
import { ScrollingList } from "./ScrollingList";
import { Speakers } from "./speakers";
import { FirstLiveTime, isNewOccurrence, isSpeech } from "./turnLayout";
import "./messages.css";

export interface MeetingMessagesProps {
  mode: TranscriptMode;
  /** Shows what was said above each translation. */
  showOriginal: boolean;
  transcriptionBlocks: TranscriptBlock[];
  translationBlocks: TranscriptBlock[];
  botStatus?: BotStatus;
  isTranslationPaused?: boolean;
  /** Messages above the live ones; those that came with the running meeting when absent. */
  priorMessages?: TranscriptMessage[];
  historyLoading?: boolean;
  isHistory?: boolean;
  targetLanguage: string;
}

/** The transcript of the running meeting or of a past one. */
export function MeetingMessages(props: MeetingMessagesProps) {
  const { mode, showOriginal, transcriptionBlocks, translationBlocks, targetLanguage } = props;
  const restoredMessages = useTranscriptStore((state) => state.priorMessages);
  const priorMessages = props.priorMessages ?? restoredMessages;
  // A burst of subtitles may be drawn a frame later, but must not hold up typing and scrolling.
  const blocks = useDeferredValue(mode === "transcription" ? transcriptionBlocks : translationBlocks);
  const liveMode = useDeferredValue(mode);
  const [speakers] = useState(() => new Speakers());
  const [firstLiveTime] = useState(() => new FirstLiveTime());

  const liveSince = firstLiveTime.update(blocks);
  const Placeholder = choosePlaceholder(props, priorMessages, blocks);
  if (Placeholder) return <Placeholder />;

  speakers.meet(priorMessages, blocks);
  return (
    <ScrollingList>
      <PriorRows {...{ mode, showOriginal, targetLanguage, speakers }} messages={priorMessages} />
      {liveSince && isNewOccurrence(priorMessages.at(-1)?.timestamp, liveSince) && (
        <OccurrenceSeparator time={liveSince} />
      )}
      <LiveRows mode={liveMode} {...{ showOriginal, targetLanguage, speakers, blocks }} />
    </ScrollingList>
  );
}

/** What stands in for the list while there is nothing to read. */
function choosePlaceholder(
  { historyLoading, isHistory, isTranslationPaused, botStatus }: MeetingMessagesProps,
  priorMessages: TranscriptMessage[],
  blocks: TranscriptBlock[],
) {
  if (priorMessages.some(isSpeech) || blocks.some(isSpeech)) return null;
  if (historyLoading) return Loading;
  if (isHistory) return EmptyHistory;
  if (isTranslationPaused) return PausedEmpty;
  if (priorMessages.length > 0 || blocks.length > 0) return null;
  return botStatus === "connected" ? EmptyConnected : Loading;
}
