import { memo } from "react";
import { participantGroupingKey } from "../../transcriptModel/identity";
import { textDirectionAttributes, translationBubbleLanguage } from "../../transcriptModel/textDirection";
import { originalTextForTranslationBlock } from "../../transcriptModel/translation";
import type { SpeakerBlock, TranscriptBlock } from "../../transcriptModel/turns";
import type { TranscriptMode } from "../transcriptMessages";
import { BubbleShell } from "./BubbleShell";
import { NoticeRow } from "./rows";
import { Sentences } from "./Sentences";
import type { Speakers } from "./speakers";
import { groupStarts } from "./turnLayout";
import { type SpeakerLabels, useSpeakerLabels } from "./useSpeakerLabels";

interface LiveRowsProps {
  mode: TranscriptMode;
  blocks: TranscriptBlock[];
  speakers: Speakers;
  showOriginal: boolean;
  targetLanguage: string;
}

/** The turns of the running meeting. */
export const LiveRows = memo(function LiveRows(props: LiveRowsProps) {
  const { mode, blocks, speakers, showOriginal, targetLanguage } = props;
  const labels = useSpeakerLabels();
  const starts = groupStarts(blocks, (block) => `${participantGroupingKey(block)}|${detectedLanguage(block) ?? ""}`);
  return blocks.map((block, index) => {
    // A turn's time is its own, and stays the same when the backend corrects the speaker.
    if (block.kind) return <NoticeRow key={block.createdAt} text={block.text} />;
    const isOwn = speakers.isOwn(block);
    const row = {
      block,
      updatedAt: block.updatedAt,
      labels,
      isOwn,
      nameColor: speakers.colorClass(block, isOwn),
      showsHeader: starts[index]!,
    };
    return mode === "transcription" ? (
      <TranscriptionBlockRow key={block.createdAt} {...row} />
    ) : (
      <TranslationBlockRow key={block.createdAt} {...row} {...{ showOriginal, targetLanguage }} />
    );
  });
});

const detectedLanguage = (block: TranscriptBlock) => (block.kind ? undefined : block.detectedLanguage);

interface BlockRowProps {
  block: SpeakerBlock;
  /** Blocks change in place; without their time a row would not be drawn again. */
  updatedAt: number;
  labels: SpeakerLabels;
  isOwn: boolean;
  nameColor: string;
  showsHeader: boolean;
}

export const TranscriptionBlockRow = memo(function TranscriptionBlockRow(props: BlockRowProps) {
  const { block } = props;
  return (
    <BubbleShell {...shellProps(props)}>
      {block.bubbles.map((bubble) => (
        <p key={bubble.index} {...textDirectionAttributes(bubble.stream.detectedLanguage, block.detectedLanguage)}>
          <Sentences bubble={bubble} />
        </p>
      ))}
    </BubbleShell>
  );
});

interface TranslationBlockRowProps extends BlockRowProps {
  showOriginal: boolean;
  targetLanguage: string;
}

export const TranslationBlockRow = memo(function TranslationBlockRow(props: TranslationBlockRowProps) {
  const { block, showOriginal, targetLanguage } = props;
  const original = showOriginal ? originalTextForTranslationBlock(block) : undefined;
  return (
    <BubbleShell {...shellProps(props)} original={original} originalLanguage={block.detectedLanguage}>
      {block.bubbles.map((bubble) => (
        <p key={bubble.index} {...textDirectionAttributes(translationBubbleLanguage(bubble, targetLanguage))}>
          <Sentences bubble={bubble} />
        </p>
      ))}
    </BubbleShell>
  );
});

function shellProps({ block, labels, isOwn, nameColor, showsHeader }: BlockRowProps) {
  return {
    isOwn,
    showsHeader,
    nameColor,
    displayName: labels.displayName(block.participantName, isOwn),
    accessibleName: labels.accessibleName(block.participantName, isOwn),
    languageLabel: labels.language(block.detectedLanguage),
    createdAt: block.createdAt,
  };
}
