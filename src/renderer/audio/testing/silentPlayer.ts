/*
 * Gives tests a player that makes no sound, and a speaker stream whose voice has such a player.
 * The figures object is kept rather than copied and is read at each call, so a test can change it
 * while the player is in use.
 */
import type { FeedablePcmPlayer } from "../FeedablePcmPlayer";
import type { SpeakerStream, TranslatedDiduv } from "../speakerStream";
import type { WorkletStatsMessage } from "../workletMessages";

/** A player without sound, whose figures the test sets. */
export function silentPlayer(figures: {
  queueMs?: number;
  state?: AudioContextState;
  stats?: Partial<WorkletStatsMessage>;
}) {
  let isClosed = false;
  const player = {
    get isClosed() {
      return isClosed;
    },
    close: () => {
      isClosed = true;
    },
    isFeeding: false,
    isPlaying: () => false,
    getQueueDepthMs: () => figures.queueMs ?? 0,
    getContextState: () => figures.state ?? "running",
    // At 1000 Hz a frame lasts one millisecond, so frame counts in the stats read as milliseconds.
    getContextSampleRate: () => 1000,
    getStats: () => figures.stats ?? null,
  };
  // The cast hides that only the members above exist; a call to any other, such as `signalLevel`,
  // throws.
  return player as unknown as FeedablePcmPlayer;
}

/** A speaker stream with one translated voice. */
export function speaker(
  streamId: string,
  internalParticipantId: string,
  figures: Parameters<typeof silentPlayer>[0] = {},
): { stream: SpeakerStream; voice: TranslatedDiduv } {
  const stream: SpeakerStream = {
    streamId,
    player: silentPlayer({}),
    translatedSpeechStream: null,
    cleanupTimeoutId: undefined,
    internalParticipantId,
    participantName: "",
    diduvRetired: false,
    recentDetectedLanguages: [],
    stableDetectedLanguage: "",
    failedDubFeeds: 0,
  };
  const voice: TranslatedDiduv = {
    translatedAudioStreamId: `${streamId}-de`,
    stream,
    player: silentPlayer(figures),
    heldFeeds: null,
    drainTimeoutId: undefined,
  };
  // Stream and voice point at each other, so this link can be set only once both exist.
  stream.translatedSpeechStream = voice;
  return { stream, voice };
}
