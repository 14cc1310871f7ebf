import type { SentenceText, SubtitlePayload } from "./frames";
import {
  getAuthenticatedParticipantId,
  getAuthenticatedParticipantName,
  getEffectiveParticipantId,
  participantGroupingKey,
} from "./identity";

/*
 * What the transcription and the translation model share: streams whose sentences are shown as pieces of bubbles,
 * which stand in blocks, one per speaker turn.
 */

export interface TranscriptStream {
  /** The stream of speech; in the translation model the one that is translated. */
  streamId: string;
  participantName: string;
  participantId: string;
  /** What the speaker was last heard to speak (transcription only). */
  detectedLanguage?: string;
  /** What the stream translates into (translation only). */
  language?: string;
  /** By sentence number: the sentence's pieces. It goes on in a new piece once its bubble has closed. */
  sentences: Map<number, BubbleSentence[]>;
  newestSentence?: BubbleSentence[];
  newestBubble?: TranscriptBubble;
  /** The pieces that hold provisional text. */
  tentative: BubbleSentence[];
  selfCloseTimeout?: ReturnType<typeof setTimeout>;
}

/** As much of one sentence as one bubble shows. */
export interface BubbleSentence {
  sentence: number;
  bubble: TranscriptBubble;
  concludedChunks: string[];
  tentativeChunks: string[];
  /** What was said, beside its translation (translation only). */
  original?: OriginalText;
}

/** A piece's share of the final chunks of the sentence that it translates. */
export interface OriginalText {
  chunks: string[];
  /** Where the share begins. */
  offset: number;
  /** How many final chunks the sentence had when the piece last received translation. */
  watermark: number;
}

export interface TranscriptBubble {
  block: SpeakerBlock;
  stream: TranscriptStream;
  /** Its place among all bubbles of the model. */
  index: number;
  bubbleSentences: BubbleSentence[];
  /** Set once it is known. */
  hasFinalText: boolean;
}

interface BlockTimes {
  /** Unique in its model: views and stored transcripts tell turns apart by it. */
  createdAt: number;
  /** Later after every visible change, since blocks change in place. */
  updatedAt: number;
}

/** One speaker's turn. */
export interface SpeakerBlock extends BlockTimes {
  kind?: undefined;
  participantName: string;
  participantId: string;
  /** The language that was spoken, also in the translation model. */
  detectedLanguage?: string;
  bubbles: TranscriptBubble[];
  originStreamId: string;
  /** The stream that last wrote into the block, and how far its speech had come. */
  streamId: string;
  streamOffset?: number;
}

/** A word from the application itself, between the turns. */
export interface NoticeBlock extends BlockTimes {
  kind: "notice";
  text: string;
  participantName: "";
  participantId: "";
  bubbles: [];
}

export type TranscriptBlock = SpeakerBlock | NoticeBlock;

export interface TranscriptModelState {
  streams: Map<string, TranscriptStream>;
  /** Oldest first. Users may cut the front off. */
  blocks: TranscriptBlock[];
  bubbleCount: number;
  /** Bubbles with a lower index are closed: they take no new text. */
  closedBubbles: number;
}

export const DEFAULT_STRATEGY4_OPTIONS = {
  dimTentative: true,
  /** How long after a stream's last message its bubbles close. */
  timeoutMs: 4000,
  /** Whether a speaker's new bubble joins the last block, when that was changed less than `groupGapMs` ago. */
  groupBubbles: false,
  groupGapMs: 4000,
  showSentenceMarkers: false,
  maxSentencesPerBubble: 3,
  maxBubblesPerBlock: 10,
  /** How many blocks users keep on screen. */
  maxBlocks: 400,
  maxHeightPx: 300,
};

export type TranscriptOptions = typeof DEFAULT_STRATEGY4_OPTIONS;

export function emptyModelState(): TranscriptModelState {
  return { streams: new Map(), blocks: [], bubbleCount: 0, closedBubbles: 0 };
}

export function newStream(streamId: string, payload: SubtitlePayload): TranscriptStream {
  return {
    streamId,
    participantName: payload.participantName || getAuthenticatedParticipantName(payload),
    participantId: getEffectiveParticipantId(payload),
    sentences: new Map(),
    tentative: [],
  };
}

/** When the next block may say it was created: now, but never at the time of another block. */
export function nextBlockTime({ blocks }: TranscriptModelState): number {
  return Math.max(Date.now(), (blocks.at(-1)?.createdAt ?? 0) + 1);
}

/** Two changes within a millisecond must not look like one. */
export function touch(block: TranscriptBlock): void {
  block.updatedAt = Math.max(Date.now(), block.updatedAt + 1);
}

/** Gives the stream and its blocks the authenticated name and id once the backend knows them. */
export function selfHealParticipant(
  stream: TranscriptStream,
  blocks: readonly TranscriptBlock[],
  payload: SubtitlePayload,
): void {
  const name = getAuthenticatedParticipantName(payload);
  if (name.trim() && !stream.participantName.trim()) {
    stream.participantName = name;
    for (const block of blocks) {
      if (block.kind || !block.bubbles.every((bubble) => bubble.stream === stream)) continue;
      block.participantName = name;
      touch(block);
    }
  }

  const id = getAuthenticatedParticipantId(payload);
  const oldId = stream.participantId;
  if (!id || id === oldId) return;
  stream.participantId = id;
  if (!oldId) return;
  for (const block of blocks) {
    if (block.kind || block.participantId !== oldId) continue;
    block.participantId = id;
    touch(block);
  }
}

/** Takes the stream's provisional text back, and answers the pieces that showed it. */
export function clearTentative(stream: TranscriptStream): BubbleSentence[] {
  const cleared = stream.tentative;
  stream.tentative = [];
  for (const piece of cleared) {
    piece.tentativeChunks = [];
    touch(piece.bubble.block);
  }
  return cleared;
}

/** Where in the speech a message stands, and in which language that was spoken. */
export interface Origin {
  offset: number | undefined;
  detectedLanguage: string | undefined;
}

/** Adds a message's text for one sentence, and answers the piece that shows it. */
export function writeSentence(
  state: TranscriptModelState,
  stream: TranscriptStream,
  { sentence, concluded, tentative }: SentenceText,
  { offset, detectedLanguage }: Origin,
  options: TranscriptOptions,
): BubbleSentence {
  const piece = openPiece(state, stream, sentence, options);
  piece.concludedChunks.push(...concluded);
  piece.tentativeChunks = tentative;
  if (tentative.length > 0) stream.tentative.push(piece);

  const { block } = piece.bubble;
  touch(block);
  block.streamId = stream.streamId;
  if (offset !== undefined) block.streamOffset = Math.max(offset, block.streamOffset ?? offset);
  if (detectedLanguage) block.detectedLanguage = detectedLanguage;
  return piece;
}

function openPiece(
  state: TranscriptModelState,
  stream: TranscriptStream,
  sentence: number,
  options: TranscriptOptions,
): BubbleSentence {
  let pieces = stream.sentences.get(sentence);
  if (!pieces) {
    pieces = [];
    stream.sentences.set(sentence, pieces);
    stream.newestSentence = pieces;
  }
  const last = pieces.at(-1);
  if (last && isOpen(state, last.bubble)) return last;

  const bubble = openBubble(state, stream, options);
  const piece: BubbleSentence = { sentence, bubble, concludedChunks: [], tentativeChunks: [] };
  bubble.bubbleSentences.push(piece);
  pieces.push(piece);
  return piece;
}

function isOpen(state: TranscriptModelState, bubble: TranscriptBubble): boolean {
  return bubble.index >= state.closedBubbles;
}

function openBubble(
  state: TranscriptModelState,
  stream: TranscriptStream,
  options: TranscriptOptions,
): TranscriptBubble {
  const newest = stream.newestBubble;
  if (
    newest &&
    isOpen(state, newest) &&
    newest.bubbleSentences.length < options.maxSentencesPerBubble &&
    newest.index === state.bubbleCount - 1
  )
    return newest;

  const block = getOrCreateBlock(state, stream, options);
  const bubble: TranscriptBubble = {
    block,
    stream,
    index: state.bubbleCount++,
    bubbleSentences: [],
    hasFinalText: false,
  };
  block.bubbles.push(bubble);
  stream.newestBubble = bubble;
  return bubble;
}

function getOrCreateBlock(
  state: TranscriptModelState,
  stream: TranscriptStream,
  options: TranscriptOptions,
): SpeakerBlock {
  const last = state.blocks.at(-1);
  if (
    options.groupBubbles &&
    last &&
    !last.kind &&
    participantGroupingKey(last) === participantGroupingKey(stream) &&
    last.updatedAt + options.groupGapMs > Date.now() &&
    last.bubbles.length < options.maxBubblesPerBlock
  )
    return last;

  const createdAt = nextBlockTime(state);
  const block: SpeakerBlock = {
    participantName: stream.participantName,
    participantId: stream.participantId,
    bubbles: [],
    createdAt,
    updatedAt: createdAt,
    originStreamId: stream.streamId,
    streamId: stream.streamId,
  };
  state.blocks.push(block);
  return block;
}

/** Closes the stream's newest bubble, and all before it, once the stream has been silent for a while. */
export function postponeSelfClosing(
  state: TranscriptModelState,
  stream: TranscriptStream,
  options: TranscriptOptions,
): void {
  clearTimeout(stream.selfCloseTimeout);
  stream.selfCloseTimeout = setTimeout(() => {
    const newest = stream.newestSentence?.at(-1);
    if (newest) state.closedBubbles = Math.max(state.closedBubbles, newest.bubble.index + 1);
  }, options.timeoutMs);
}
