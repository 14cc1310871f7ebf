/*
 * Folds what was said into blocks, one message at a time. A beginning registers a stream, data is
 * written to that stream's bubbles, and an end stops its timer. Data for a stream that hasn't
 * begun is ignored. Each data message first loses the speech that an earlier transcript holds,
 * then replaces the stream's provisional text and adds to its final text.
 */
import {
  type Chunk,
  endTimeMs,
  latestEndMs,
  resolveChunks,
  type SubtitlePayload,
  type TranscriptionPart,
  textsBySentence,
} from "./frames";
import {
  clearTentative,
  DEFAULT_STRATEGY4_OPTIONS,
  emptyModelState,
  newStream,
  postponeSelfClosing,
  selfHealParticipant,
  type TranscriptModelState,
  writeSentence,
} from "./turns";

/** What each participant said, in the spoken language. */
export interface TranscriptionModelState extends TranscriptModelState {
  /** Up to where a stream's speech, in milliseconds, stands in an earlier transcript already. */
  restoredOffsets: Map<string, number>;
}

export function emptyAppState(): TranscriptionModelState {
  return { ...emptyModelState(), restoredOffsets: new Map() };
}

export function processCreateStream(state: TranscriptionModelState, message: SubtitlePayload): void {
  const part = message.transcription;
  // A second beginning must not replace the stream, or its sentences and open bubble would be lost
  // to later data.
  if (part && !state.streams.has(part.streamId)) state.streams.set(part.streamId, newStream(part.streamId, message));
}

export function processObtainStream(
  state: TranscriptionModelState,
  message: SubtitlePayload,
  options = DEFAULT_STRATEGY4_OPTIONS,
): void {
  if (!message.transcription) return;
  const part = dropRestoredChunks(message.transcription, state.restoredOffsets);
  const stream = state.streams.get(part.streamId);
  const allChunks = [part.chunks, part.concludedChunks, part.tentativeChunks].flatMap((list) => list ?? []);
  // Leaving here, before the timer is postponed, means that a message of nothing but restored
  // speech doesn't keep a bubble open. Provisional text stays as well.
  if (!stream || allChunks.length === 0) return;

  selfHealParticipant(stream, state.blocks, message);
  const chunks = resolveChunks(part);
  const lastWithLanguage = [...chunks.concluded, ...chunks.tentative].findLast((chunk) => chunk.language);
  // The message's own language wins, then that of the last chunk that names one, with provisional
  // chunks after final ones. Otherwise the stream keeps what it had.
  stream.detectedLanguage = part.detectedLanguage || lastWithLanguage?.language || stream.detectedLanguage;

  // Must come before the writing, since each message brings its provisional text anew and the old
  // would otherwise stand beside it.
  clearTentative(stream);
  const origin = { offset: latestEndMs(allChunks), detectedLanguage: stream.detectedLanguage };
  for (const text of textsBySentence(chunks)) writeSentence(state, stream, text, origin, options);
  postponeSelfClosing(state, stream, options);
}

/** A chunk without a time can't be told from a new one, so it stays. */
function dropRestoredChunks(part: TranscriptionPart, restoredOffsets: Map<string, number>): TranscriptionPart {
  const offset = restoredOffsets.get(part.streamId);
  if (offset === undefined) return part;
  // With an offset of 2000, a chunk that ends at 2000 goes and one that ends at 2001 stays.
  const isNew = (chunk: Chunk) => (endTimeMs(chunk) ?? Number.POSITIVE_INFINITY) > offset;
  return {
    ...part,
    chunks: part.chunks?.filter(isNew),
    concludedChunks: part.concludedChunks?.filter(isNew),
    tentativeChunks: part.tentativeChunks?.filter(isNew),
  };
}

export function processFinishStream(state: TranscriptionModelState, { transcription }: SubtitlePayload): void {
  const stream = transcription && state.streams.get(transcription.streamId);
  // The stream stays registered, so late data is still written and starts the timer again.
  if (stream) clearTimeout(stream.selfCloseTimeout);
}
