import type { VoiceBufferReading } from "./playbackState";
import {
  type SpeakerStream,
  TRANSLATED_PLAYBACK_CATCHUP,
  TRANSLATED_PLAYBACK_MAX_BUFFER_MS,
  type TranslatedDiduv,
} from "./speakerStream";

const STATS_STALE_MS = 2000;

export interface PlaybackBufferReading {
  /** Voices that have reported or hold audio, in the order of their streams. */
  voices: VoiceBufferReading[];
  /** The original speech that has the most queued. */
  original: { queueMs: number; speed: number } | null;
}

export interface PlaybackBufferSource {
  streams(): ReadonlyMap<string, SpeakerStream>;
  heldMs(voice: TranslatedDiduv): number;
}

/** Audio of one speaker that was thrown away. */
interface CutTally {
  ms: number;
  atMs: number;
  lastMs: number;
}

let provider: (() => PlaybackBufferReading) | null = null;

export function setPlaybackBufferProvider(next: (() => PlaybackBufferReading) | null): void {
  provider = next;
}

/** Null while no translated speech can play. */
export function readPlaybackBuffer(): PlaybackBufferReading | null {
  return provider?.() ?? null;
}

/** Cuts are kept for the person, not the stream, so that they show on the voice that the person has now. */
const cutKey = ({ internalParticipantId, streamId }: SpeakerStream) => internalParticipantId || streamId;

/** Reads how far the translated voices have got, and remembers what was cut from them. Changes nothing in playback. */
export class PlaybackBufferTracker {
  readonly #cuts = new Map<string, CutTally>();

  constructor(private readonly source: PlaybackBufferSource) {
    setPlaybackBufferProvider(() => this.read());
  }

  dispose(): void {
    this.#cuts.clear();
    setPlaybackBufferProvider(null);
  }

  /** The voice ends with audio still queued; what it held may go on with another voice. */
  diduvCut(voice: TranslatedDiduv, withHeld = true): void {
    this.addCut(voice.stream, this.cutQueueMs(voice) + (withHeld ? this.source.heldMs(voice) : 0));
  }

  addCut(stream: SpeakerStream, ms: number): void {
    if (ms <= 0) return;
    const total = (this.#cuts.get(cutKey(stream))?.ms ?? 0) + ms;
    this.#cuts.set(cutKey(stream), { ms: total, atMs: Date.now(), lastMs: ms });
  }

  /** Has to hear of the id before the stream takes it. */
  participantIdLearned(stream: SpeakerStream, id: string): void {
    const previousKey = cutKey(stream);
    const moving = this.#cuts.get(previousKey);
    if (previousKey === id || !moving) return;
    this.#cuts.delete(previousKey);
    const own = this.#cuts.get(id);
    const latest = own && own.atMs >= moving.atMs ? own : moving;
    this.#cuts.set(id, { ...latest, ms: moving.ms + (own?.ms ?? 0) });
  }

  /** What is left in the queue: the last report's figure, less what has been played since at the greatest speed. */
  cutQueueMs({ player }: TranslatedDiduv): number {
    const stats = player.getStats();
    const playedMs = stats ? (Date.now() - stats.atMs) * TRANSLATED_PLAYBACK_CATCHUP.maxSpeed : 0;
    return Math.max(0, Math.min(player.getQueueDepthMs(), TRANSLATED_PLAYBACK_MAX_BUFFER_MS) - playedMs);
  }

  read(): PlaybackBufferReading {
    const streams = [...this.source.streams().values()];
    const originals = streams.flatMap(({ player }) => {
      const stats = player.getStats();
      return stats ? { queueMs: player.getQueueDepthMs(), speed: stats.speed } : [];
    });
    return {
      voices: streams.flatMap(({ translatedSpeechStream: voice }) => (voice && this.#readVoice(voice)) ?? []),
      original: originals.reduce<PlaybackBufferReading["original"]>(
        (deepest, next) => (deepest && deepest.queueMs >= next.queueMs ? deepest : next),
        null,
      ),
    };
  }

  #readVoice(voice: TranslatedDiduv): VoiceBufferReading | null {
    const { stream, player } = voice;
    const rate = player.getContextSampleRate();
    const stats = rate > 0 ? player.getStats() : null;
    const heldMs = this.source.heldMs(voice);
    if (!stats && heldMs === 0) return null;
    const ms = (frames: number) => (frames / rate) * 1000;
    const ageMs = stats ? Date.now() - stats.atMs : 0;
    const cut = stream.diduvRetired ? undefined : this.#cuts.get(cutKey(stream));
    return {
      id: voice.translatedAudioStreamId,
      speaker: cutKey(stream),
      name: stream.participantName || cutKey(stream),
      queueMs: stats ? ms(stats.queueFrames) : 0,
      speed: stats?.speed ?? 0,
      lateMs: stats?.lateMs ?? null,
      maxSpeed: stats?.maxSpeed ?? 0,
      underruns: stats?.underruns ?? 0,
      gaps: stats?.gaps ?? 0,
      droppedMs: stats ? ms(stats.droppedFrames) : 0,
      lastDropAtMs: stats?.lastDropAtMs ?? null,
      lastGapAtMs: stats?.lastGapAtMs ?? null,
      cutMs: cut?.ms ?? 0,
      lastCutAtMs: cut?.atMs ?? null,
      lastCutMs: cut?.lastMs ?? 0,
      staleMs: ageMs > STATS_STALE_MS ? ageMs : null,
      segments: (stats?.segments ?? []).map(({ frames, tempo, pending }) => ({ ms: ms(frames), tempo, pending })),
      heldMs,
      retiring: stream.diduvRetired,
    };
  }
}
