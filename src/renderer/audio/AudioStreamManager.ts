/*
 * Sends each audio chunk of a meeting to a player: original speech to its stream's own player,
 * translated speech to the voice attached to the same stream. Streams are made on first use and
 * kept in one map, which the hand-over and the buffer tracker also read, until 30 quiet seconds
 * have passed and no voice is still draining or waiting. A translated chunk is dropped, held until
 * the participant's older voices are done, or fed at once. Feeds run in order per player, and the
 * outcome of the translated ones helps decide whether the original stays turned down.
 */
import type { AudioLatencySample } from "../../common/observability";
import { DEFAULT_TRANSLATION_BALANCE } from "../../common/settings";
import { log } from "../observability/log";
import { setQueueDepthProvider } from "../observability/queueDepth";
import type { OriginalAudioFrame, TranslatedAudioFrame, VcaAudioFrame } from "../protocol/streams";
import type { FeedablePcmPlayer } from "./FeedablePcmPlayer";
import { HandOver } from "./HandOver";
import { LatencySampler } from "./LatencySampler";
import { balanceToGains, type MixGains } from "./mixGains";
import { PlaybackBufferTracker } from "./PlaybackBufferTracker";
import { PlaybackStatus } from "./PlaybackStatus";
import { SpeechFeeder } from "./SpeechFeeder";
import { setDuckGain, suspendSharedContext } from "./sharedContext";
import {
  chunkDurationMs,
  createSpeakerStream,
  createTranslatedDiduv,
  heldDurationMs,
  languageFamily,
  playerSummary,
  type SpeakerStream,
  TRANSLATED_PLAYBACK_CATCHUP,
  type TranslatedDiduv,
  updateStableLanguage,
} from "./speakerStream";

const STREAM_CLEANUP_DELAY_MS = 30_000;
/**
 * Feeds in a row that posted nothing. After two the original is still turned down, after the third
 * it no longer is, and one feed that posts frames sets the count back to 0.
 */
const FAILED_DUB_FEED_LIMIT = 3;
const MIX_FADE_MS = 150;
const QUEUE_REPORT_MS = 1000;
const SKIP_LOG_CAP = 3;
const FRAME_LOG_STEP = 50;

interface AudioStreamManagerOptions {
  /** The language that the user hears. */
  spokenLanguage: string;
  /** Translated speech has begun or ceased to sound. */
  onPlaybackStatusChange?(playing: boolean): void;
  onLatencySample?(sample: AudioLatencySample): void;
}

/** Plays the speech of one meeting: each speaker's own voice, turned down, under the voice that translates it. */
export class AudioStreamManager {
  /**
   * Keyed by stream id. HandOver holds this same map, so entries must be added and deleted in
   * place.
   */
  readonly #streams = new Map<string, SpeakerStream>();
  #spokenLanguage: string;
  #gains: MixGains = balanceToGains(DEFAULT_TRANSLATION_BALANCE);
  readonly #feeder = new SpeechFeeder();
  readonly #latency: LatencySampler;
  readonly #status: PlaybackStatus;
  readonly #buffer: PlaybackBufferTracker;
  readonly #handOver: HandOver;
  #originalFrames = 0;
  #translatedFrames = 0;
  #skippedFrames = 0;

  constructor({ spokenLanguage, onPlaybackStatusChange, onLatencySample }: AudioStreamManagerOptions) {
    this.#spokenLanguage = spokenLanguage;
    this.#latency = new LatencySampler(onLatencySample);
    // Looks the voices up at each call, so later ones count too. A silent gap still counts as
    // playing while over a second is queued.
    this.#status = new PlaybackStatus(
      () => this.#voices().some(({ player }) => player.isPlaying() || isPausing(player)),
      onPlaybackStatusChange,
    );
    this.#buffer = new PlaybackBufferTracker({ streams: () => this.#streams, heldMs: heldDurationMs });
    this.#handOver = new HandOver(this.#streams, this.#buffer, (voice, held) => this.#playHeld(voice, held));
    setDuckGain(this.#gains.originalDucked);
    setQueueDepthProvider(() => this.deepestQueueMs());
  }

  setMixGains(gains: MixGains): void {
    const { translated, originalDucked } = this.#gains;
    if (gains.translated === translated && gains.originalDucked === originalDucked) return;
    this.#gains = gains;
    setDuckGain(gains.originalDucked, MIX_FADE_MS);
    for (const { player } of this.#voices()) player.fadeToVolume(gains.translated, MIX_FADE_MS);
  }

  setSpokenLanguage(language: string): void {
    this.#spokenLanguage = language;
    // Changes the originals at once. Translated speech that is already queued plays on; the new
    // language is applied to translated chunks from the next one.
    for (const stream of this.#streams.values()) this.#applyDuck(stream);
  }

  setStreamDetectedLanguage(streamId: string, language: string): void {
    const family = languageFamily(language);
    if (!family) return;
    const stream = this.#getOrCreateStream(streamId);
    updateStableLanguage(stream, family);
    this.#applyDuck(stream);
    // A detected language can arrive before any audio and create the stream, which would stay
    // forever if no chunk followed and no cleanup were set.
    this.#scheduleCleanup(stream);
  }

  /** Done when the chunk is with its player, or has failed; never rejects. */
  async feedOriginalAudio(frame: OriginalAudioFrame): Promise<void> {
    this.#noteOriginalFrame(frame);
    const stream = this.#getOrCreateStream(frame.streamId);
    this.#learnParticipantId(stream, frame);
    this.#scheduleCleanup(stream);
    await this.#feed(stream.player, frame, (posted) => {
      if (posted > 0) this.#latency.emitLatencySampleIfDue("original", frame);
    });
  }

  /** Done when the chunk is with its player, held for later, or has failed; never rejects. */
  async feedTranslatedAudio(frame: TranslatedAudioFrame): Promise<void> {
    const known = this.#streams.get(frame.streamId);
    // Tested before anything is created or the cleanup renewed, so a skipped chunk neither makes a
    // voice nor keeps its stream alive. A stream not yet known is let through.
    if (known && this.#matchesTarget(known)) {
      this.#noteSkippedFrame(known);
      return;
    }
    this.#noteTranslatedFrame(frame);
    const stream = this.#getOrCreateStream(frame.streamId);
    // The participant has a newer voice on another stream. The old one may play out what it has
    // but gets no more, and the dropped length is reported as cut.
    if (stream.diduvRetired) {
      this.#buffer.addCut(stream, chunkDurationMs(frame));
      return;
    }
    const voice = this.#getOrCreateTranslatedStream(stream, frame);
    this.#scheduleCleanup(stream);
    // When the wait has grown too long, hold releases the held chunks before it answers false, so
    // they are already in the player's queue ahead of this one.
    if (this.#handOver.hold(voice, frame)) {
      this.#applyDuck(stream);
      return;
    }
    await this.#playTranslated(voice, frame);
  }

  /** Of every player, original and translated. */
  deepestQueueMs(): number {
    const players = [...this.#streams.values(), ...this.#voices()].map(({ player }) => player.getQueueDepthMs());
    return Math.max(0, ...players);
  }

  /** For good. */
  destroyAll(): void {
    this.#status.stop();
    for (const stream of this.#streams.values()) this.#destroyStream(stream);
    this.#buffer.dispose();
    setQueueDepthProvider(null);
    suspendSharedContext();
  }

  #voices(): TranslatedDiduv[] {
    return [...this.#streams.values()].flatMap(({ translatedSpeechStream }) => translatedSpeechStream ?? []);
  }

  #getOrCreateStream(streamId: string): SpeakerStream {
    const existing = this.#streams.get(streamId);
    if (existing) return existing;
    log.info("AudioMgr", "new original stream", { streamId, livePlayers: playerSummary(this.#streams.values()) });
    const stream = createSpeakerStream(streamId);
    stream.player.resume().catch((err) => log.error("AudioMgr", "resuming original player failed", { err, streamId }));
    this.#streams.set(streamId, stream);
    return stream;
  }

  /** The voice that speaks the frame, with the participant's older voices told to make room for it. */
  #getOrCreateTranslatedStream(stream: SpeakerStream, frame: TranslatedAudioFrame): TranslatedDiduv {
    const current = stream.translatedSpeechStream;
    const isCurrent = current?.translatedAudioStreamId === frame.translatedSpeechStreamId;
    // Must be worked out before #learnParticipantId fills in the id below, or it would always be
    // false.
    const learnsIdLate = isCurrent && !stream.internalParticipantId && Boolean(frame.internalParticipantId);
    this.#learnParticipantId(stream, frame);
    if (frame.participantName) stream.participantName = frame.participantName;
    if (!current || !isCurrent) return this.#replaceVoice(stream, frame);
    // The voice was made before its participant was known, so older voices could not be found
    // then. One that waits already is left alone: draining again would replace its held chunks
    // with an empty list.
    if (learnsIdLate && !this.#handOver.isWaiting(current)) this.#handOver.drainSupersededVoices(current);
    return current;
  }

  #replaceVoice(
    stream: SpeakerStream,
    { translatedSpeechStreamId, targetLanguage }: TranslatedAudioFrame,
  ): TranslatedDiduv {
    const previous = stream.translatedSpeechStream;
    // Taken before closeDrainedDiduv sets heldFeeds to null; otherwise the chunks that the
    // previous voice had not yet played would be lost.
    const held = previous?.heldFeeds ?? [];
    if (previous) {
      this.#buffer.diduvCut(previous, false);
      this.#handOver.closeDrainedDiduv(previous);
    }
    log.info("AudioMgr", "new TTS stream", {
      streamId: translatedSpeechStreamId,
      language: targetLanguage || "unknown",
    });
    const voice = createTranslatedDiduv(stream, translatedSpeechStreamId);
    // The player remembers the volume even while it has no nodes and builds its gain node with it,
    // so the first words sound at the right level.
    voice.player.fadeToVolume(this.#gains.translated, 0);
    voice.player.resume().catch((err) =>
      log.error("AudioMgr", "resuming translated player failed", {
        err,
        streamId: stream.streamId,
        translatedSpeechStreamId,
      }),
    );
    stream.translatedSpeechStream = voice;
    // Settles first whether the voice must wait, because takeOver then either adds the old chunks
    // to its held list or plays them. In the other order they would sound over the participant's
    // older voices.
    this.#handOver.drainSupersededVoices(voice);
    this.#handOver.takeOver(voice, held);
    return voice;
  }

  #learnParticipantId(stream: SpeakerStream, { internalParticipantId }: VcaAudioFrame): void {
    if (!internalParticipantId) return;
    // Called ahead of the assignment, so that the tracker still finds the stream with its former
    // id.
    this.#buffer.participantIdLearned(stream, internalParticipantId);
    stream.internalParticipantId = internalParticipantId;
  }

  #playHeld(voice: TranslatedDiduv, held: TranslatedAudioFrame[]): void {
    // Not awaited one by one: the player's queue keeps their order, and a chunk that arrives now
    // lines up behind them.
    for (const frame of held) void this.#playTranslated(voice, frame, true);
  }

  #playTranslated(voice: TranslatedDiduv, frame: TranslatedAudioFrame, wasHeld = false): Promise<void> {
    const { stream, player } = voice;
    return this.#feed(player, frame, (posted) => {
      if (posted > 0) {
        // How long a chunk was held says nothing about the backend.
        if (!wasHeld) this.#latency.emitLatencySampleIfDue("translated", frame);
        this.#status.markTranslatedPlayback();
        // Follows the samples within the same queued work, since a plan applies to the chunk
        // posted before it.
        player.setPlan(playbackPlan(frame, posted));
      }
      stream.failedDubFeeds = posted > 0 ? 0 : stream.failedDubFeeds + 1;
      this.#applyDuck(stream);
      // Many seconds may have been held: decoded in one go they would freeze the page.
      return wasHeld ? scheduler.yield() : undefined;
    });
  }

  /** Feeds the chunk when all before it are fed. Nothing follows when the voice has ended meanwhile. */
  #feed(player: FeedablePcmPlayer, frame: VcaAudioFrame, then: (posted: number) => unknown): Promise<void> {
    // The catch inside keeps the queue going: if this work rejected, the player's chain would stay
    // rejected, later chunks would never be fed and isFeeding would stay true.
    return player.inOrder(async () => {
      try {
        const posted = await this.#feeder.feedAudioToPlayer(player, frame);
        if (!player.isClosed) await then(posted);
      } catch (err) {
        this.#feeder.reportFailure(frame.streamId, err);
      }
    });
  }

  /** Whether the speaker already speaks the user's language. */
  #matchesTarget({ stableDetectedLanguage }: SpeakerStream): boolean {
    return stableDetectedLanguage !== "" && stableDetectedLanguage === languageFamily(this.#spokenLanguage);
  }

  /** Speakers are turned down under their translation, unless they need none or none can be heard. */
  #applyDuck(stream: SpeakerStream): void {
    stream.player.setDucked(!this.#matchesTarget(stream) && stream.failedDubFeeds < FAILED_DUB_FEED_LIMIT);
  }

  /**
   * Each call starts the 30 seconds anew. A stream whose voice still drains or waits gets another
   * round, as destroying it would cut that speech. With the last chunk at 0 s and a retired voice
   * that ends at 40 s, the timer at 30 s starts over, and the one at 60 s finds no voice and
   * destroys the stream.
   */
  #scheduleCleanup(stream: SpeakerStream): void {
    clearTimeout(stream.cleanupTimeoutId);
    stream.cleanupTimeoutId = setTimeout(() => {
      const voice = stream.translatedSpeechStream;
      if (voice && (stream.diduvRetired || this.#handOver.isWaiting(voice))) this.#scheduleCleanup(stream);
      else this.#destroyStream(stream);
    }, STREAM_CLEANUP_DELAY_MS);
  }

  #destroyStream(stream: SpeakerStream): void {
    clearTimeout(stream.cleanupTimeoutId);
    // Goes through HandOver because closing only the player would leave the voice's drain poll
    // running.
    if (stream.translatedSpeechStream) this.#handOver.closeDrainedDiduv(stream.translatedSpeechStream);
    stream.player.close();
    this.#streams.delete(stream.streamId);
    this.#feeder.forget(stream.streamId);
  }

  #noteOriginalFrame(frame: OriginalAudioFrame): void {
    const count = ++this.#originalFrames;
    if (count === 1)
      log.info("AudioMgr", "first original audio frame", { streamId: frame.streamId, ...content(frame) });
    if (count % FRAME_LOG_STEP > 0) return;
    const contextState = this.#streams.get(frame.streamId)?.player.getContextState() ?? "no-player";
    log.debug("AudioMgr", "original audio fed", { count, contextState });
  }

  #noteTranslatedFrame(frame: TranslatedAudioFrame): void {
    // Held and cut chunks are counted here as well. Skipped ones are not; they appear as
    // redundantFiltered.
    const count = ++this.#translatedFrames;
    const { streamId, translatedSpeechStreamId } = frame;
    if (count === 1)
      log.info("AudioMgr", "first translated audio frame", { streamId, translatedSpeechStreamId, ...content(frame) });
    if (count % FRAME_LOG_STEP > 0) return;
    const player = this.#streams.get(streamId)?.translatedSpeechStream?.player;
    log.info("AudioMgr", "translated audio fed", {
      count,
      redundantFiltered: this.#skippedFrames,
      contextState: player?.getContextState() ?? "no-player",
      ...(player && { queueDepthMs: player.getQueueDepthMs(), speed: player.getSpeed() }),
    });
  }

  #noteSkippedFrame({ stableDetectedLanguage }: SpeakerStream): void {
    // Counting goes on after the third message, because #noteTranslatedFrame reports the total.
    if (++this.#skippedFrames > SKIP_LOG_CAP) return;
    log.info("AudioMgr", "skipped redundant translation, detected language already matches target", {
      detectedLanguage: stableDetectedLanguage,
      targetLanguage: this.#spokenLanguage,
    });
  }
}

/** Whether the voice has more to say. Less may have been played already: its queue is reported once a second. */
const isPausing = (player: FeedablePcmPlayer) =>
  player.getContextState() === "running" && player.getQueueDepthMs() > QUEUE_REPORT_MS;

const content = ({ opusRawPackets, data }: VcaAudioFrame) => ({
  hasOpus: Boolean(opusRawPackets?.length),
  hasBase64: data !== "",
});

/** A chunk that says nothing about its time is never played faster. */
function playbackPlan({ playbackPlan: plan, wsReceiveTimeMs }: TranslatedAudioFrame, frames: number) {
  // With a plan, its tempo is divided out of the catch-up limit. If that limit were 1.5, a factor
  // of 1.2 would leave 1.25, while a factor of 2 would give 0.75, which is raised to 1.
  if (!plan) return { maxSpeed: 1, frames };
  const maxSpeed = Math.max(1, TRANSLATED_PLAYBACK_CATCHUP.maxSpeed / plan.tempoFactor);
  return { ...plan, maxSpeed, frames, atMs: wsReceiveTimeMs };
}
