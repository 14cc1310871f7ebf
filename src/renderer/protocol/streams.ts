import { asRecord, type JsonRecord } from "../../common/json";
import { REPLAYABLE_VCA_ACTIONS } from "../../common/replay";
import { log } from "../observability/log";
import { getEffectiveParticipantId, type ParticipantFields } from "../transcriptModel/identity";
import type { VcaCallbacks } from "./callbacks";
import { nonEmptyString, protoTimestampToMs, toFiniteNumber, toNumber } from "./values";

/** Where a chunk stands on its stream's timeline, and how fast it may be played. */
export interface PlaybackPlan {
  endMs: number;
  /** The chunk goes on without a break from the one before. */
  continuation: boolean;
  /** At least 1. */
  tempoFactor: number;
}

interface SpeechChunk {
  audioStreamId: string;
  /** The speaker's source stream. */
  streamId: string;
  sequence: number;
  /** Base64 of 16-bit little-endian mono PCM; empty when Opus packets carry the audio. */
  data: string;
  opusRawPackets?: string[];
  participantName?: string;
  internalParticipantId?: string;
  /** When it was spoken, in milliseconds since the epoch. */
  captureTimestampMs?: number;
  wsReceiveTimeMs: number;
}

/** PCM at 16000 Hz. */
export interface OriginalAudioFrame extends SpeechChunk {
  kind: "original-audio";
}

/** PCM at 24000 Hz. */
export interface TranslatedAudioFrame extends SpeechChunk {
  kind: "translated-audio";
  translationStreamId: string;
  translatedSpeechStreamId: string;
  targetLanguage: string;
  playbackPlan?: PlaybackPlan;
}

export type VcaAudioFrame = OriginalAudioFrame | TranslatedAudioFrame;

interface StreamMeta {
  participantName?: string;
  participantId?: string;
}

/** Whether a payload carries text; a part that is null still counts. */
export function hasText(payload: unknown): boolean {
  const parts = asRecord(payload);
  return parts !== undefined && ("transcription" in parts || "translation" in parts);
}

/** Whether the transcript and the overlay need the frame. Speech alone stays out of their way. */
export function shouldForwardToOverlay(frame: JsonRecord): boolean {
  return Object.keys(frame).some(
    (action) =>
      REPLAYABLE_VCA_ACTIONS.has(action) && (action !== "obtainSubtitleStreamDataResponse" || hasText(frame[action])),
  );
}

export function extractParticipantMeta(participantInfo: unknown): StreamMeta {
  const { participantName, participantId } = asRecord(participantInfo) ?? {};
  return {
    ...(nonEmptyString(participantName) && { participantName }),
    ...(nonEmptyString(participantId) && { participantId }),
  };
}

export function mergeMeta(remembered: StreamMeta | undefined, own: StreamMeta): StreamMeta {
  return { ...remembered, ...own };
}

/** The audio of a chunk, or null when it holds none. `olderPcm` is PCM that stands beside the audio record. */
export function extractAudioPayload(
  audioData: unknown,
  olderPcm?: string,
): Pick<SpeechChunk, "data" | "opusRawPackets"> | null {
  const { format, chunks: list, hasHeader } = asRecord(audioData) ?? {};
  const chunks = Array.isArray(list) ? list.filter((chunk) => typeof chunk === "string") : [];
  if (format === "opusRaw") {
    const opusRawPackets = hasHeader === true ? chunks.slice(1) : chunks;
    return opusRawPackets.length > 0 ? { data: "", opusRawPackets } : null;
  }
  if (olderPcm) return { data: olderPcm };
  if (chunks.length <= 1) return chunks[0] === undefined ? null : { data: chunks[0] };
  return { data: btoa(chunks.map(atob).join("")) };
}

function playbackPlan(audioData: unknown): PlaybackPlan | undefined {
  const { startTime, duration, segmentContinuation, tempoDelta } = asRecord(audioData) ?? {};
  const startMs = protoTimestampToMs(startTime);
  const durationMs = protoTimestampToMs(duration);
  if (startMs === undefined || durationMs === undefined) return undefined;
  return {
    endMs: startMs + durationMs,
    continuation: segmentContinuation === true,
    tempoFactor: Math.max(1, 1 + (toFiniteNumber(tempoDelta) ?? 0)),
  };
}

/** Remembers who speaks on which stream, and turns speech chunks into frames for playback. */
export class SubtitleStreams {
  private readonly streamMetas = new Map<string, StreamMeta>();

  constructor(private readonly callbacks: VcaCallbacks) {}

  handleCreatedSubtitleStream(payload: JsonRecord): void {
    const { transcription, originalSpeech, translation, translatedSpeech } = payload;
    const streamId = [transcription, originalSpeech, translation, translatedSpeech]
      .map((part) => asRecord(part)?.streamId)
      .find((id) => id !== undefined && id !== null);
    log.info("VCA", "Subtitle stream created", {
      streamType: transcription ? "transcription" : originalSpeech ? "original-speech" : "translation",
      streamId: String(streamId ?? "unknown"),
    });

    const participantName = asRecord(payload.participantInfo)?.participantName ?? payload.participantName;
    const participantId = getEffectiveParticipantId(payload as ParticipantFields);
    const meta = extractParticipantMeta({ participantName, participantId });
    if (!meta.participantName && !meta.participantId) return;
    for (const id of announcedIds(payload)) this.indexStreamMeta(id, meta);
  }

  handleFinishedSubtitleStream(payload: JsonRecord): void {
    for (const id of announcedIds(payload)) this.clearStreamMeta(id);
  }

  handleObtainSubtitleStreamData(payload: JsonRecord): void {
    const participant = extractParticipantMeta(payload.participantInfo);
    this.reportDetectedLanguage(asRecord(payload.transcription));
    const translated = asRecord(payload.translatedSpeech);
    const original = asRecord(payload.originalSpeech);
    if (translated && this.callbacks.onTranslatedAudio) this.dispatchTranslatedSpeech(translated, participant);
    else if (original && this.callbacks.onOriginalAudio) this.dispatchOriginalSpeech(original, participant);
  }

  indexStreamMeta(streamId: string, meta: StreamMeta): void {
    this.streamMetas.set(streamId, mergeMeta(this.streamMetas.get(streamId), meta));
  }

  clearStreamMeta(streamId: string): void {
    this.streamMetas.delete(streamId);
  }

  clear(): void {
    this.streamMetas.clear();
  }

  private reportDetectedLanguage(transcription: JsonRecord | undefined): void {
    if (!transcription || !nonEmptyString(transcription.streamId)) return;
    const { detectedLanguage, concludedChunks } = transcription;
    const lastChunk = Array.isArray(concludedChunks) ? asRecord(concludedChunks.at(-1)) : undefined;
    const language = nonEmptyString(detectedLanguage) ? detectedLanguage : lastChunk?.language;
    if (nonEmptyString(language)) this.callbacks.onDetectedLanguage?.(transcription.streamId, language);
  }

  private dispatchTranslatedSpeech(part: JsonRecord, participant: StreamMeta): void {
    const { streamId, translationStreamId, translatedSpeechStreamId, language, data } = part;
    if (
      typeof streamId !== "string" ||
      typeof translationStreamId !== "string" ||
      typeof translatedSpeechStreamId !== "string"
    )
      return;
    const audio = extractAudioPayload(part.audioData, typeof data === "string" ? data : undefined);
    if (!audio) return;
    const plan = playbackPlan(part.audioData);
    this.callbacks.onTranslatedAudio?.({
      kind: "translated-audio",
      audioStreamId: translatedSpeechStreamId,
      streamId,
      translationStreamId,
      translatedSpeechStreamId,
      targetLanguage: typeof language === "string" ? language : "",
      ...audio,
      ...this.commonFields(translatedSpeechStreamId, part, participant),
      ...(plan && { playbackPlan: plan }),
    });
  }

  private dispatchOriginalSpeech(part: JsonRecord, participant: StreamMeta): void {
    const { streamId } = part;
    if (typeof streamId !== "string") return;
    const audio = extractAudioPayload(part.audioData);
    if (!audio) return;
    this.callbacks.onOriginalAudio?.({
      kind: "original-audio",
      audioStreamId: streamId,
      streamId,
      ...audio,
      ...this.commonFields(streamId, part, participant),
    });
  }

  private commonFields(audioStreamId: string, part: JsonRecord, participant: StreamMeta) {
    const { participantName, participantId } = mergeMeta(this.streamMetas.get(audioStreamId), participant);
    const captureTimestampMs = protoTimestampToMs(asRecord(part.latencyData)?.timestamp);
    return {
      sequence: toNumber(part.sequence),
      ...(participantName && { participantName }),
      ...(participantId && { internalParticipantId: participantId }),
      ...(captureTimestampMs !== undefined && { captureTimestampMs }),
      wsReceiveTimeMs: Date.now(),
    };
  }
}

/** Every stream id of an announcement; speech chunks are found again by any of them. */
function announcedIds(payload: JsonRecord): string[] {
  const translatedSpeech = asRecord(payload.translatedSpeech);
  return [
    asRecord(payload.transcription)?.streamId,
    asRecord(payload.translation)?.streamId,
    translatedSpeech?.streamId,
    translatedSpeech?.translatedSpeechStreamId,
    asRecord(payload.originalSpeech)?.streamId,
  ].filter(nonEmptyString);
}
