import { useDeferredValue, useState } from "react";
import { getLocalParticipantId, isOwnParticipant } from "../transcriptModel/identity";
import {
  type ColorSequences,
  getParticipantColorSequences,
  getSpeakerColorCssForOverlay,
  OWN_SPEAKER_COLOR_CSS,
} from "../transcriptModel/speakerColors";
import type { TranscriptBlock } from "../transcriptModel/turns";
import { useOverlayStore } from "./overlayState";
import { TranscriptionOverlayRow, TranslationOverlayRow } from "./rows";

/** The turns of one mode, each speaker in a colour that stays theirs. */
export function Strategy4Messages({ mode }: { mode: "transcription" | "translation" }) {
  const newest = useOverlayStore((state) =>
    mode === "translation" ? state.translationBlocks : state.transcriptionBlocks,
  );
  const showOriginal = useOverlayStore((state) => state.showOriginal);
  const targetLanguage = useOverlayStore((state) => state.language) ?? "";
  // While text comes faster than it can be drawn, only the newest is.
  const blocks = useDeferredValue(newest);
  const colorOf = useSpeakerColors(blocks);
  return blocks.map((block) => {
    if (block.kind) return null;
    // Blocks change in place; without their time a row would not be drawn again.
    const row = { block, updatedAt: block.updatedAt, color: colorOf(block) };
    return mode === "translation" ? (
      <TranslationOverlayRow key={block.createdAt} {...row} {...{ showOriginal, targetLanguage }} />
    ) : (
      <TranscriptionOverlayRow key={block.createdAt} {...row} />
    );
  });
}

function useSpeakerColors(blocks: TranscriptBlock[]) {
  const [localParticipantId] = useState(getLocalParticipantId);
  const [sequences] = useState<ColorSequences>(() => new Map());
  getParticipantColorSequences(blocks, sequences);
  return (block: TranscriptBlock) =>
    isOwnParticipant(block.participantId, localParticipantId)
      ? OWN_SPEAKER_COLOR_CSS
      : getSpeakerColorCssForOverlay(block, sequences, true);
}
