import {
  endTimeMs,
  latestEndMs,
  type ResolvedChunks,
  resolveChunks,
  type SubtitlePayload,
  type TranslationPart,
  textsBySentence,
} from "./frames";
import type { TranscriptionModelState } from "./transcription";
import {
  type BubbleSentence,
  clearTentative,
  DEFAULT_STRATEGY4_OPTIONS,
  emptyModelState,
  newStream,
  type OriginalText,
  postponeSelfClosing,
  selfHealParticipant,
  type TranscriptBlock,
  type TranscriptBubble,
  type TranscriptModelState,
  type TranscriptStream,
  touch,
  writeSentence,
} from "./turns";

/** What was said, translated, and beside each piece the speech that it translates. */
export interface TranslationModelState extends TranscriptModelState {
  /** The streams, which are kept by the id of the translation, by the id of the speech that they translate. */
  streamsBySource: Map<string, TranscriptStream[]>;
  /** By speech stream: how far its final translation has been shown. */
  shownTranslationProgress: Map<string, number>;
  /** By translation stream: what was shown before it began, and is not repeated. */
  translationStartProgress: Map<string, number>;
}

export function emptyTranslationAppState(): TranslationModelState {
  return {
    ...emptyModelState(),
    streamsBySource: new Map(),
    shownTranslationProgress: new Map(),
    translationStartProgress: new Map(),
  };
}

export function processCreateStream(state: TranslationModelState, message: SubtitlePayload): void {
  const part = message.translation;
  if (!part) return;
  const shown = state.shownTranslationProgress.get(part.streamId);
  if (shown !== undefined) state.translationStartProgress.set(part.translationStreamId, shown);

  if (state.streams.has(part.translationStreamId)) return;
  const stream = { ...newStream(part.streamId, message), language: part.language };
  state.streams.set(part.translationStreamId, stream);
  state.streamsBySource.set(part.streamId, [...(state.streamsBySource.get(part.streamId) ?? []), stream]);
}

/** Needs the transcription model as it stands after the same message. */
export function processObtainStream(
  state: TranslationModelState,
  message: SubtitlePayload,
  transcription: TranscriptionModelState,
  options = DEFAULT_STRATEGY4_OPTIONS,
): void {
  if (message.transcription) {
    const { streamId } = message.transcription;
    const sentences = resolveChunks(message.transcription).concluded.map((chunk) => chunk.sentence);
    for (const sentence of new Set(sentences)) shareOriginal(state, transcription, streamId, sentence);
    return;
  }
  if (message.translation) foldTranslation(state, message, message.translation, transcription, options);
}

function foldTranslation(
  state: TranslationModelState,
  message: SubtitlePayload,
  part: TranslationPart,
  transcription: TranscriptionModelState,
  options: typeof DEFAULT_STRATEGY4_OPTIONS,
): void {
  const stream = state.streams.get(part.translationStreamId);
  if (!stream) return;
  selfHealParticipant(stream, state.blocks, message);

  const chunks = resolveChunks(part);
  const progress = getTranslationProgress(part, chunks);
  const start = state.translationStartProgress.get(part.translationStreamId);
  if (progress !== undefined && start !== undefined && progress <= start) return;

  const source = part.streamId;
  const changed = new Set(clearTentative(stream).map((piece) => piece.sentence));
  const origin = { offset: progress, detectedLanguage: transcription.streams.get(source)?.detectedLanguage };
  for (const text of textsBySentence(chunks)) {
    const { sentence } = text;
    const piece = writeSentence(state, stream, text, origin, options);
    piece.original ??= { chunks: [], offset: nextOriginalOffset(state, source, sentence), watermark: 0 };
    const spoken = transcriptionConcludedChunks(transcription, source, sentence).length;
    piece.original.watermark = Math.max(piece.original.offset, spoken);
    changed.add(sentence);
  }
  for (const sentence of changed) shareOriginal(state, transcription, source, sentence);

  if (progress !== undefined && chunks.concluded.length > 0)
    state.shownTranslationProgress.set(source, Math.max(progress, state.shownTranslationProgress.get(source) ?? -1));
  postponeSelfClosing(state, stream, options);
}

export function processFinishStream(state: TranslationModelState, { translation }: SubtitlePayload): void {
  const stream = translation && state.streams.get(translation.translationStreamId);
  if (stream) clearTimeout(stream.selfCloseTimeout);
}

/** One number that orders a translation stream's messages: milliseconds of speech, else a running number. */
export function getTranslationProgress(part: TranslationPart, chunks: ResolvedChunks): number | undefined {
  const ordered = [
    latestEndMs([...chunks.concluded, ...chunks.tentative]),
    endTimeMs(part),
    part.sequence,
    part.segment,
  ];
  return ordered.find((value) => typeof value === "number");
}

function transcriptionConcludedChunks(
  transcription: TranscriptionModelState,
  source: string,
  sentence: number,
): string[] {
  const pieces = transcription.streams.get(source)?.sentences.get(sentence) ?? [];
  return pieces.flatMap((piece) => piece.concludedChunks);
}

function hasTranslation({ concludedChunks, tentativeChunks }: BubbleSentence): boolean {
  return concludedChunks.some(hasText) || tentativeChunks.some(hasText);
}

function hasText(text: string): boolean {
  return /\S/.test(text);
}

type Owner = BubbleSentence & { original: OriginalText };

/** The pieces that translate a spoken sentence, in the order in which they share its text. */
function originalChunkOwners(state: TranslationModelState, source: string, sentence: number): Owner[] {
  return (state.streamsBySource.get(source) ?? [])
    .flatMap((stream) => stream.sentences.get(sentence) ?? [])
    .filter((piece): piece is Owner => piece.original !== undefined && hasTranslation(piece))
    .sort((a, b) => a.original.offset - b.original.offset);
}

/** A new piece shows what was said after the earlier ones last received translation. */
function nextOriginalOffset(state: TranslationModelState, source: string, sentence: number): number {
  return Math.max(0, ...originalChunkOwners(state, source, sentence).map(({ original }) => original.watermark));
}

/** Gives each owner the spoken text from its own offset up to the next owner's. */
function shareOriginal(
  state: TranslationModelState,
  transcription: TranscriptionModelState,
  source: string,
  sentence: number,
): void {
  const owners = originalChunkOwners(state, source, sentence);
  if (owners.length === 0) return;
  const spoken = transcriptionConcludedChunks(transcription, source, sentence);
  for (const [i, { original, bubble }] of owners.entries()) {
    const share = spoken.slice(original.offset, owners[i + 1]?.original.offset);
    // Final chunks are only ever appended, so a share that begins at a fixed place differs by its length alone.
    if (share.length === original.chunks.length) continue;
    original.chunks = share;
    touch(bubble.block);
  }
}

function bubbleHasText(bubble: TranscriptBubble): boolean {
  // Final text never goes away, so each bubble needs to be searched for it only until it is found.
  bubble.hasFinalText ||= bubble.bubbleSentences.some((piece) => piece.concludedChunks.some(hasText));
  return bubble.hasFinalText || bubble.bubbleSentences.some(hasTranslation);
}

/** The blocks as views show them: without bubbles whose text was withdrawn, and without blocks left empty by that. */
export function displayTranslationBlocks(blocks: readonly TranscriptBlock[]): TranscriptBlock[] {
  const shown: TranscriptBlock[] = [];
  for (const block of blocks) {
    if (block.kind || block.bubbles.every(bubbleHasText)) {
      shown.push(block);
      continue;
    }
    const bubbles = block.bubbles.filter(bubbleHasText);
    if (bubbles.length > 0) shown.push({ ...block, bubbles });
  }
  return shown;
}

export function originalTextForTranslationBlock(block: TranscriptBlock): string {
  const pieces = block.bubbles.flatMap((bubble) => bubble.bubbleSentences);
  return pieces.map(originalTextOf).join("").trim();
}

/** What was said, beside a piece of a translation. */
export function originalTextOf(piece: BubbleSentence): string {
  return hasTranslation(piece) ? (piece.original?.chunks.join("") ?? "") : "";
}
