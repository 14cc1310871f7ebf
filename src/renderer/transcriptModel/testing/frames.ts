/*
 * Builds the frames that the model tests fold: a stream begins, brings data and ends, for speech
 * and for translation. A translation frame names both the speech stream and its own stream, and
 * these ids must match those of the beginning, since the models look streams up by them.
 */
import type { Chunk, ChunkLists, SubtitleFrame, SubtitlePayload } from "../frames";

/** Backend frames as tests and benchmarks need them. */

export function chunk(sentence: number, text: string, endMs?: number): Chunk {
  // Milliseconds become seconds, so 2001 is sent as 2.001. Without an end the field is left out
  // altogether, which makes an untimed chunk.
  return { sentence, text, ...(endMs === undefined ? {} : { sentenceEndTime: { seconds: endMs / 1000 } }) };
}

export function speechBegins(streamId: string, speaker: SubtitlePayload = { participantName: streamId }) {
  return { createdSubtitleStreamResponse: { ...speaker, transcription: { streamId } } } satisfies SubtitleFrame;
}

export function speech(streamId: string, chunks: ChunkLists, more: SubtitlePayload & { language?: string } = {}) {
  // The language belongs to the speech part, while the other fields describe the speaker and stay
  // at the top.
  const { language: detectedLanguage, ...speaker } = more;
  return {
    obtainSubtitleStreamDataResponse: { ...speaker, transcription: { streamId, detectedLanguage, ...chunks } },
  } satisfies SubtitleFrame;
}

export function speechEnds(streamId: string) {
  return { finishedSubtitleStreamResponse: { transcription: { streamId } } } satisfies SubtitleFrame;
}

export function translationBegins(streamId: string, translationStreamId: string, language = "de") {
  return {
    createdSubtitleStreamResponse: {
      participantName: streamId,
      translation: { streamId, translationStreamId, language },
    },
  } satisfies SubtitleFrame;
}

export function translation(
  streamId: string,
  translationStreamId: string,
  part: Omit<NonNullable<SubtitlePayload["translation"]>, "streamId" | "translationStreamId">,
) {
  return {
    obtainSubtitleStreamDataResponse: { translation: { streamId, translationStreamId, ...part } },
  } satisfies SubtitleFrame;
}
