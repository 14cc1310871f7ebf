import type { TranslatedAudioFrame } from "../protocol/streams";
import { FeedablePcmPlayer } from "./FeedablePcmPlayer";
import { opusPacketDurationMs } from "./opus";
import type { CatchupConfig } from "./workletMessages";

const ORIGINAL_AUDIO_SAMPLE_RATE = 16000;
const TRANSLATED_AUDIO_SAMPLE_RATE = 24000;
const ORIGINAL_PLAYBACK_MAX_BUFFER_MS = 10_000;
export const TRANSLATED_PLAYBACK_MAX_BUFFER_MS = 15_000;
const ORIGINAL_PLAYBACK_CATCHUP: CatchupConfig = { startMs: 1000, fullMs: 4000, maxSpeed: 1.15 };
/** Its greatest speed also bounds the backend's tempo and the player's speed together. */
export const TRANSLATED_PLAYBACK_CATCHUP: CatchupConfig = { startMs: 1000, fullMs: 2000, maxSpeed: 1.3 };

const LANGUAGE_DETECTION_BUFFER_SIZE = 6;

/** One speaker's original speech, and the voice that translates it. */
export interface SpeakerStream {
  readonly streamId: string;
  readonly player: FeedablePcmPlayer;
  translatedSpeechStream: TranslatedDiduv | null;
  cleanupTimeoutId: ReturnType<typeof setTimeout> | undefined;
  /** Empty until known, like the name. */
  internalParticipantId: string;
  participantName: string;
  /** The participant speaks on with a newer voice, on another stream. */
  diduvRetired: boolean;
  /** Oldest first. */
  recentDetectedLanguages: string[];
  /** The language found most often lately; empty until the first is found. */
  stableDetectedLanguage: string;
  /** Translated chunks in a row that nothing was heard of. */
  failedDubFeeds: number;
}

/** One translated voice. */
export interface TranslatedDiduv {
  readonly translatedAudioStreamId: string;
  readonly stream: SpeakerStream;
  readonly player: FeedablePcmPlayer;
  /** What came while the participant's older voice plays out; null while the voice plays what it gets. */
  heldFeeds: TranslatedAudioFrame[] | null;
  drainTimeoutId: ReturnType<typeof setTimeout> | undefined;
}

export function createSpeakerStream(streamId: string): SpeakerStream {
  return {
    streamId,
    player: new FeedablePcmPlayer({
      srcSampleRate: ORIGINAL_AUDIO_SAMPLE_RATE,
      maxBufferMs: ORIGINAL_PLAYBACK_MAX_BUFFER_MS,
      catchup: ORIGINAL_PLAYBACK_CATCHUP,
      ducked: true,
    }),
    translatedSpeechStream: null,
    cleanupTimeoutId: undefined,
    internalParticipantId: "",
    participantName: "",
    diduvRetired: false,
    recentDetectedLanguages: [],
    stableDetectedLanguage: "",
    failedDubFeeds: 0,
  };
}

export function createTranslatedDiduv(stream: SpeakerStream, translatedAudioStreamId: string): TranslatedDiduv {
  return {
    translatedAudioStreamId,
    stream,
    player: new FeedablePcmPlayer({
      srcSampleRate: TRANSLATED_AUDIO_SAMPLE_RATE,
      maxBufferMs: TRANSLATED_PLAYBACK_MAX_BUFFER_MS,
      catchup: TRANSLATED_PLAYBACK_CATCHUP,
    }),
    heldFeeds: null,
    drainTimeoutId: undefined,
  };
}

/** "en-US" and "en-GB" are both "EN". */
export function languageFamily(language: string): string {
  return language.slice(0, 2).toUpperCase();
}

export function updateStableLanguage(stream: SpeakerStream, language: string): void {
  const recent = [...stream.recentDetectedLanguages, language].slice(-LANGUAGE_DETECTION_BUFFER_SIZE);
  const count = (wanted: string) => recent.filter((other) => other === wanted).length;
  stream.recentDetectedLanguages = recent;
  // Among equals the one that was found first stays.
  stream.stableDetectedLanguage = recent.reduce((best, next) => (count(next) > count(best) ? next : best));
}

/** How long a translated chunk sounds, told without decoding it. */
export function chunkDurationMs({ opusRawPackets, data }: TranslatedAudioFrame): number {
  if (opusRawPackets?.length) return opusRawPackets.reduce((sum, packet) => sum + opusPacketDurationMs(packet), 0);
  const samples = (data.length * 3) / 4 / 2;
  return (samples * 1000) / TRANSLATED_AUDIO_SAMPLE_RATE;
}

export function heldDurationMs({ heldFeeds }: TranslatedDiduv): number {
  return (heldFeeds ?? []).reduce((sum, frame) => sum + chunkDurationMs(frame), 0);
}

/** What sounds how loud, for the log. */
export function playerSummary(streams: Iterable<SpeakerStream>): string {
  const entries = Array.from(streams, ({ streamId, player, translatedSpeechStream }) => {
    const voice = translatedSpeechStream && `+t${translatedSpeechStream.player.signalLevel().toFixed(2)}`;
    return `${streamId.slice(0, 8)}=${player.signalLevel().toFixed(2)}${player.isDucked() ? "d" : ""}${voice ?? ""}`;
  });
  return entries.join(" ") || "no streams";
}
