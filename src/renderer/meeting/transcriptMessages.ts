import type { MeetingHistoryEntry, MeetingTranscript, TranscriptMessage } from "../../common/history";
import { getLocalParticipantId, isOwnParticipant } from "../transcriptModel/identity";
import { originalTextForTranslationBlock, originalTextOf } from "../transcriptModel/translation";
import type { BubbleSentence, SpeakerBlock, TranscriptBlock, TranscriptBubble } from "../transcriptModel/turns";

export type TranscriptMode = "transcription" | "translation";

/** The transcript of the running meeting, as the page's views read it. */
export interface TranscriptStoreState {
  /** Oldest first. Blocks change in place: their `updatedAt` tells. */
  transcriptionBlocks: TranscriptBlock[];
  translationBlocks: TranscriptBlock[];
  /** An earlier part of the meeting, above the live blocks. */
  priorMessages: TranscriptMessage[];
  /** Turns that have left the screen. */
  archivedTranscriptionMessages: TranscriptMessage[];
  archivedTranslationMessages: TranscriptMessage[];
}

/** The meeting's whole transcript as plain records. */
export function transcriptMessages(state: TranscriptStoreState, mode: TranscriptMode): TranscriptMessage[] {
  const [archived, blocks] =
    mode === "translation"
      ? [state.archivedTranslationMessages, state.translationBlocks]
      : [state.archivedTranscriptionMessages, state.transcriptionBlocks];
  return [...state.priorMessages, ...archived, ...flattenBlocks(blocks)];
}

/** The transcript that is stored beside a meeting's entry, in the language that the entry names. */
export function buildMeetingTranscript(entry: MeetingHistoryEntry, state: TranscriptStoreState): MeetingTranscript {
  const { cid, id, targetLanguage } = entry;
  const messages = transcriptMessages(state, targetLanguage === "ORIGINAL" ? "transcription" : "translation");
  return { version: 2, cid, id, savedAt: Date.now(), targetLanguage, messages };
}

/** One message per turn that has text. */
export function flattenBlocks(blocks: TranscriptBlock[]): TranscriptMessage[] {
  const localParticipantId = getLocalParticipantId();
  return blocks
    .map((block) =>
      block.kind
        ? { participantName: "", text: block.text, timestamp: block.createdAt, kind: block.kind }
        : turnMessage(block, localParticipantId),
    )
    .filter((message) => message.kind || message.text);
}

function turnMessage(block: SpeakerBlock, localParticipantId: string | null): TranscriptMessage {
  return {
    participantName: block.participantName,
    text: block.bubbles.map(bubbleText).join("\n").trim(),
    originalText: originalTextForTranslationBlock(block) || undefined,
    originalLanguage: block.detectedLanguage?.toUpperCase(),
    translatedLanguage: block.bubbles[0]?.stream.language?.toUpperCase() || undefined,
    timestamp: block.createdAt,
    streamId: block.streamId,
    streamOffset: block.streamOffset,
    originStreamId: block.originStreamId,
    sentences: block.bubbles.flatMap((bubble) => bubble.bubbleSentences.flatMap(sentenceMark)).join(" "),
    isOwn: isOwnParticipant(block.participantId, localParticipantId) || undefined,
  };
}

function bubbleText(bubble: TranscriptBubble): string {
  return bubble.bubbleSentences.map(pieceText).join("").trim();
}

const pieceText = (piece: BubbleSentence) => [...piece.concludedChunks, ...piece.tentativeChunks].join("");

/** See `TranscriptMessage.sentences`. */
function sentenceMark(piece: BubbleSentence): string[] {
  const counts = [countLetters(pieceText(piece)), ...(piece.original ? [countLetters(originalTextOf(piece))] : [])];
  const isFinal = piece.tentativeChunks.length === 0;
  return counts[0] ? [`${[piece.sentence, ...counts].join(":")}${isFinal ? "" : "+"}`] : [];
}

const countLetters = (text: string) => text.replace(/\s+/g, "").length;
