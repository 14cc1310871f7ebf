import { memo, type ReactNode } from "react";
import { Sentences } from "../meeting/messages/Sentences";
import { textDirectionAttributes, translationBubbleLanguage } from "../transcriptModel/textDirection";
import { originalTextForTranslationBlock } from "../transcriptModel/translation";
import type { SpeakerBlock, TranscriptBubble } from "../transcriptModel/turns";

interface RowProps {
  block: SpeakerBlock;
  updatedAt: number;
  color: string;
}

export const TranscriptionOverlayRow = memo(function TranscriptionOverlayRow({ block, color }: RowProps) {
  const languageOf = ({ stream }: TranscriptBubble) => stream.detectedLanguage || block.detectedLanguage;
  return <OverlayBlockRow {...{ block, color, languageOf }} />;
});

interface TranslationRowProps extends RowProps {
  showOriginal: boolean;
  targetLanguage: string;
}

export const TranslationOverlayRow = memo(function TranslationOverlayRow(props: TranslationRowProps) {
  const { block, color, showOriginal, targetLanguage } = props;
  const original = showOriginal && originalTextForTranslationBlock(block);
  return (
    <OverlayBlockRow {...{ block, color }} languageOf={(bubble) => translationBubbleLanguage(bubble, targetLanguage)}>
      {original && (
        <p className="__original" {...textDirectionAttributes(block.detectedLanguage)}>
          {original}
        </p>
      )}
    </OverlayBlockRow>
  );
});

interface OverlayBlockRowProps {
  block: SpeakerBlock;
  color: string;
  languageOf: (bubble: TranscriptBubble) => string | undefined;
  /** Stands above the text. */
  children?: ReactNode;
}

/** One turn: who speaks, and what they say. */
function OverlayBlockRow({ block, color, languageOf, children }: OverlayBlockRowProps) {
  const { dir } = textDirectionAttributes(languageOf(block.bubbles[0]!));
  return (
    <article className="subtitle">
      {/* Above the beginning of the text. */}
      <p className="__speaker" style={{ color }} dir={dir}>
        <bdi>{block.participantName}</bdi>
      </p>
      {children}
      {block.bubbles.map((bubble) => (
        <p key={bubble.index} className="__text" {...textDirectionAttributes(languageOf(bubble))}>
          <Sentences bubble={bubble} />
        </p>
      ))}
    </article>
  );
}
