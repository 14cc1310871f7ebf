import { asRecord } from "../../common/json";
import type { ParticipantFields } from "./identity";

/** A moment of the speech, as the backend writes it. */
export interface BackendTime {
  seconds?: number;
  nanos?: number;
}

interface Timed {
  sentenceEndTime?: BackendTime;
  endTime?: BackendTime;
}

export interface Chunk extends Timed {
  text?: string;
  /** The sentence's number within its stream. */
  sentence: number;
  language?: string;
}

/** Either split into final and provisional chunks, or one list with a mode that holds for all of it. */
export interface ChunkLists {
  concludedChunks?: Chunk[];
  tentativeChunks?: Chunk[];
  chunks?: Chunk[];
  tentativeMode?: string;
}

export interface TranscriptionPart extends ChunkLists {
  streamId: string;
  detectedLanguage?: string;
}

export interface TranslationPart extends ChunkLists, Timed {
  /** The transcription stream that is translated. */
  streamId: string;
  translationStreamId: string;
  language?: string;
  sequence?: number;
  segment?: number;
}

/** What a subtitle action carries; speech streams have neither part. */
export interface SubtitlePayload extends ParticipantFields {
  transcription?: TranscriptionPart | null;
  translation?: TranslationPart | null;
}

export interface SubtitleFrame {
  createdSubtitleStreamResponse?: SubtitlePayload;
  obtainSubtitleStreamDataResponse?: SubtitlePayload;
  finishedSubtitleStreamResponse?: SubtitlePayload;
}

const TEXTS = new Set([
  "participantName",
  "participantId",
  "participantIdFromVendor",
  "participant_name",
  "participant_id",
  "streamId",
  "translationStreamId",
  "language",
  "detectedLanguage",
  "text",
]);
const LISTS = new Set(["chunks", "concludedChunks", "tentativeChunks"]);

/** A frame without the texts and lists that are none. A view would fail to draw them, and take the meeting with it. */
export function readFrame(frame: object): SubtitleFrame {
  const isUsable = ([name, value]: [string, unknown]) =>
    TEXTS.has(name) ? typeof value === "string" : !LISTS.has(name) || Array.isArray(value);
  const read = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.filter(asRecord).map(read);
    const fields = asRecord(value);
    if (!fields) return value;
    const usable = Object.entries(fields).filter(isUsable);
    return Object.fromEntries(usable.map(([name, field]) => [name, read(field)]));
  };
  return read(frame) as SubtitleFrame;
}

export interface ResolvedChunks {
  /** Final: appended to what is shown. */
  concluded: Chunk[];
  /** Provisional: replaced by the stream's next message. */
  tentative: Chunk[];
}

export function resolveChunks(part: ChunkLists): ResolvedChunks {
  if (part.concludedChunks?.length || part.tentativeChunks?.length)
    return { concluded: part.concludedChunks ?? [], tentative: part.tentativeChunks ?? [] };
  const chunks = part.chunks ?? [];
  return part.tentativeMode === "concluded"
    ? { concluded: chunks, tentative: [] }
    : { concluded: [], tentative: chunks };
}

/** In milliseconds; nothing when the backend gave no usable time. */
export function endTimeMs({ sentenceEndTime, endTime }: Timed): number | undefined {
  const time = sentenceEndTime ?? endTime;
  return typeof time?.seconds === "number" ? time.seconds * 1000 + (time.nanos ?? 0) / 1_000_000 : undefined;
}

export function latestEndMs(chunks: Chunk[]): number | undefined {
  let latest: number | undefined;
  for (const chunk of chunks) {
    const end = endTimeMs(chunk);
    if (end !== undefined && (latest === undefined || end > latest)) latest = end;
  }
  return latest;
}

export interface SentenceText {
  sentence: number;
  concluded: string[];
  tentative: string[];
}

/** A message's texts by sentence. Sentences named by provisional chunks come first. */
export function textsBySentence({ concluded, tentative }: ResolvedChunks): SentenceText[] {
  const texts = new Map<number, SentenceText>();
  const textOf = ({ sentence }: Chunk): SentenceText => {
    let text = texts.get(sentence);
    if (!text) {
      text = { sentence, concluded: [], tentative: [] };
      texts.set(sentence, text);
    }
    return text;
  };
  for (const chunk of tentative) textOf(chunk).tentative.push(chunk.text ?? "");
  for (const chunk of concluded) textOf(chunk).concluded.push(chunk.text ?? "");
  return [...texts.values()];
}
