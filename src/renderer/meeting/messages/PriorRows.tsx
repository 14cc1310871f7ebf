import { memo } from "react";
import type { TranscriptMessage } from "../../../common/history";
import { textDirectionAttributes } from "../../transcriptModel/textDirection";
import type { TranscriptMode } from "../transcriptMessages";
import { BubbleShell } from "./BubbleShell";
import { NoticeRow, OccurrenceSeparator } from "./rows";
import type { Speakers } from "./speakers";
import { groupStarts, isNewOccurrence } from "./turnLayout";
import { type SpeakerLabels, useSpeakerLabels } from "./useSpeakerLabels";

interface PriorRowsProps {
  mode: TranscriptMode;
  messages: TranscriptMessage[];
  speakers: Speakers;
  showOriginal: boolean;
  targetLanguage: string;
}

/** Stored turns, of a past meeting or from before the running one was interrupted. */
export const PriorRows = memo(function PriorRows(props: PriorRowsProps) {
  const { messages, ...shared } = props;
  const labels = useSpeakerLabels();
  const starts = groupStarts(messages, ({ participantName }) => participantName.trim());
  const rows = messages.map((message, index) => {
    const startsOccurrence = isNewOccurrence(messages[index - 1]?.timestamp, message.timestamp);
    return { message, key: index, startsOccurrence, showsHeader: starts[index]! || startsOccurrence };
  });
  return rows.map(({ message, key, startsOccurrence, showsHeader }) => (
    <div key={key} className="contents">
      {startsOccurrence && <OccurrenceSeparator time={message.timestamp} />}
      {message.kind ? (
        <NoticeRow text={message.text} />
      ) : (
        <PriorRow {...shared} labels={labels} message={message} showsHeader={showsHeader} />
      )}
    </div>
  ));
});

interface PriorRowProps extends Omit<PriorRowsProps, "messages"> {
  message: TranscriptMessage;
  labels: SpeakerLabels;
  showsHeader: boolean;
}

function PriorRow({ message, mode, showOriginal, targetLanguage, speakers, labels, showsHeader }: PriorRowProps) {
  const { participantName, originalText, originalLanguage, translatedLanguage } = message;
  const isOwn = Boolean(message.isOwn);
  const isTranslation = mode === "translation";
  return (
    <BubbleShell
      isOwn={isOwn}
      showsHeader={showsHeader}
      nameColor={speakers.colorClass(message, isOwn)}
      displayName={labels.displayName(participantName, isOwn)}
      accessibleName={labels.accessibleName(participantName, isOwn)}
      createdAt={message.timestamp}
      original={isTranslation && showOriginal ? originalText : undefined}
      originalLanguage={originalLanguage}
    >
      {isTranslation ? (
        <p {...textDirectionAttributes(translatedLanguage, targetLanguage)}>{message.text}</p>
      ) : (
        <p {...textDirectionAttributes(originalLanguage)}>{originalText || message.text}</p>
      )}
    </BubbleShell>
  );
}
