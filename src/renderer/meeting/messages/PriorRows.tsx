import { Fragment, memo, useMemo } from "react";
import type { TranscriptMessage } from "../../../common/history";
import { textDirectionAttributes } from "../../transcriptModel/textDirection";
import type { TranscriptMode } from "../transcriptMessages";
import { BubbleShell } from "./BubbleShell";
import { NoticeRow, OccurrenceSeparator } from "./rows";
import type { Speakers } from "./speakers";
import { groupStarts, isNewOccurrence } from "./turnLayout";
import { useDrawnPages } from "./useDrawnPages";
import { type SpeakerLabels, useSpeakerLabels } from "./useSpeakerLabels";

/** More than a large window shows at once. */
const PAGE_ROWS = 60;

interface Row {
  message: TranscriptMessage;
  key: number;
  showsHeader: boolean;
  startsOccurrence: boolean;
}

interface RowSettings {
  mode: TranscriptMode;
  showOriginal: boolean;
  targetLanguage: string;
  speakers: Speakers;
}

/**
 * Stored turns, of a past meeting or from before the running one was interrupted. There can be thousands, so the newest
 * are drawn at once and the others while the page has nothing else to do; the browser lays out only what is in view.
 */
export const PriorRows = memo(function PriorRows({
  messages,
  ...settings
}: RowSettings & { messages: TranscriptMessage[] }) {
  const labels = useSpeakerLabels();
  const pages = useMemo(() => pagesOf(messages), [messages]);
  const drawnPages = useDrawnPages(pages.length);
  return pages.map((rows, index) => {
    const age = pages.length - 1 - index;
    return (
      <Page key={rows[0]!.key} {...settings} {...{ rows, labels }} isNewest={age === 0} isDrawn={age < drawnPages} />
    );
  });
});

function pagesOf(messages: TranscriptMessage[]): Row[][] {
  const starts = groupStarts(messages, ({ participantName }) => participantName.trim());
  const rows = messages.map((message, index) => {
    const startsOccurrence = isNewOccurrence(messages[index - 1]?.timestamp, message.timestamp);
    return { message, key: index, startsOccurrence, showsHeader: starts[index]! || startsOccurrence };
  });
  // Counted from the end, which is what shows first.
  const first = rows.length % PAGE_ROWS;
  const pages = first > 0 ? [rows.slice(0, first)] : [];
  for (let start = first; start < rows.length; start += PAGE_ROWS) pages.push(rows.slice(start, start + PAGE_ROWS));
  return pages;
}

interface PageProps extends RowSettings {
  rows: Row[];
  labels: SpeakerLabels;
  isNewest: boolean;
  isDrawn: boolean;
}

const Page = memo(function Page({ rows, isNewest, isDrawn, ...settings }: PageProps) {
  return (
    <div
      className="message-page"
      data-newest={isNewest}
      style={{ containIntrinsicBlockSize: `auto ${estimatedHeight(rows)}px` }}
    >
      {isDrawn &&
        rows.map((row) => (
          <Fragment key={row.key}>
            {row.startsOccurrence && <OccurrenceSeparator time={row.message.timestamp} />}
            {row.message.kind ? <NoticeRow text={row.message.text} /> : <PriorRow {...settings} row={row} />}
          </Fragment>
        ))}
    </div>
  );
});

/** Near enough for the scroll bar, until the page has been in view. */
function estimatedHeight(rows: Row[]): number {
  const [header, row, lineOfText, charactersInLine] = [20, 20, 24, 80];
  return rows.reduce((height, { message, showsHeader }) => {
    const lines = Math.ceil(message.text.length / charactersInLine);
    return height + row + lines * lineOfText + (showsHeader ? header : 0);
  }, 0);
}

interface PriorRowProps extends RowSettings {
  row: Row;
  labels: SpeakerLabels;
}

function PriorRow({ row, mode, showOriginal, targetLanguage, speakers, labels }: PriorRowProps) {
  const { message, showsHeader } = row;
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
