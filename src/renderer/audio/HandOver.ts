import type { TranslatedAudioFrame } from "../protocol/streams";
import type { PlaybackBufferTracker } from "./PlaybackBufferTracker";
import {
  chunkDurationMs,
  heldDurationMs,
  type SpeakerStream,
  TRANSLATED_PLAYBACK_MAX_BUFFER_MS,
  type TranslatedDiduv,
} from "./speakerStream";

const DRAIN_POLL_MS = 250;
const DRAIN_FLOOR_MS = 150;
const DRAIN_STALL_MS = 3000;
const HELD_HEADROOM_MS = 1000;

/** An older voice that a newer one waits for. */
interface Draining {
  voice: TranslatedDiduv;
  depthMs: number;
  stalledMs: number;
}

/**
 * Lets one participant be heard with one voice at a time: a new voice holds what it gets until the participant's older ones
 * have played out.
 */
export class HandOver {
  constructor(
    private readonly streams: ReadonlyMap<string, SpeakerStream>,
    private readonly buffer: Pick<PlaybackBufferTracker, "diduvCut">,
    private readonly play: (voice: TranslatedDiduv, held: TranslatedAudioFrame[]) => void,
  ) {}

  isWaiting(voice: TranslatedDiduv): boolean {
    return voice.heldFeeds !== null;
  }

  /** Makes the voice wait for the participant's older ones, if there are any. */
  drainSupersededVoices(voice: TranslatedDiduv): void {
    const older = this.#findSupersededVoices(voice);
    if (older.length === 0) return;
    for (const { stream } of older) stream.diduvRetired = true;
    voice.heldFeeds = [];
    this.#scheduleDrainPoll(
      voice,
      older.map((old) => ({ voice: old, depthMs: old.player.getQueueDepthMs(), stalledMs: 0 })),
    );
  }

  /** Keeps the chunk for later, and answers whether it did: not when the voice plays, nor when it has waited too long. */
  hold(voice: TranslatedDiduv, frame: TranslatedAudioFrame): boolean {
    if (!voice.heldFeeds) return false;
    const waitingMs = voice.player.getQueueDepthMs() + heldDurationMs(voice) + chunkDurationMs(frame);
    if (waitingMs > TRANSLATED_PLAYBACK_MAX_BUFFER_MS - HELD_HEADROOM_MS) {
      this.#endHold(voice);
      return false;
    }
    voice.heldFeeds.push(frame);
    return true;
  }

  /** Gives a voice what the one before it on the same stream still held. */
  takeOver(voice: TranslatedDiduv, held: TranslatedAudioFrame[]): void {
    if (voice.heldFeeds) voice.heldFeeds.push(...held);
    else this.play(voice, held);
  }

  closeDrainedDiduv(voice: TranslatedDiduv): void {
    clearTimeout(voice.drainTimeoutId);
    voice.heldFeeds = null;
    voice.player.close();
    if (voice.stream.translatedSpeechStream === voice) voice.stream.translatedSpeechStream = null;
  }

  /** Speakers without an id are never taken for the same person. */
  #findSupersededVoices({ stream }: TranslatedDiduv): TranslatedDiduv[] {
    if (!stream.internalParticipantId) return [];
    return [...this.streams.values()]
      .filter((other) => other !== stream && other.internalParticipantId === stream.internalParticipantId)
      .flatMap((other) => other.translatedSpeechStream ?? []);
  }

  #scheduleDrainPoll(voice: TranslatedDiduv, older: Draining[]): void {
    voice.drainTimeoutId = setTimeout(() => {
      const left = older.filter((draining) => !this.#isOver(draining));
      if (left.length > 0) this.#scheduleDrainPoll(voice, left);
      else this.#flushHeldFeeds(voice);
    }, DRAIN_POLL_MS);
  }

  #isOver(draining: Draining): boolean {
    const { voice } = draining;
    if (voice.player.isClosed) return true;
    const isDrained = this.#hasDrained(voice);
    if (!isDrained && !this.#hasStalled(draining)) return false;
    if (!isDrained) this.buffer.diduvCut(voice);
    this.closeDrainedDiduv(voice);
    return true;
  }

  #hasDrained(voice: TranslatedDiduv): boolean {
    const { player } = voice;
    if (this.isWaiting(voice) || player.isFeeding) return false;
    return player.getQueueDepthMs() <= DRAIN_FLOOR_MS && !player.isPlaying();
  }

  /** Whether a voice has stopped getting anywhere. One that waits itself, or whose context is paused, only takes longer. */
  #hasStalled(draining: Draining): boolean {
    const { voice } = draining;
    const state = voice.player.getContextState();
    if (this.isWaiting(voice)) return false;
    if (state === "closed") return true;
    if (state !== "running") return false;
    const depthMs = voice.player.getQueueDepthMs();
    draining.stalledMs = depthMs < draining.depthMs ? 0 : draining.stalledMs + DRAIN_POLL_MS;
    draining.depthMs = depthMs;
    return draining.stalledMs >= DRAIN_STALL_MS;
  }

  /** What is held would soon be more than the voice can queue: the older voices are cut. */
  #endHold(voice: TranslatedDiduv): void {
    for (const older of this.#findSupersededVoices(voice)) {
      this.buffer.diduvCut(older);
      this.closeDrainedDiduv(older);
    }
    this.#flushHeldFeeds(voice);
  }

  #flushHeldFeeds(voice: TranslatedDiduv): void {
    clearTimeout(voice.drainTimeoutId);
    const held = voice.heldFeeds ?? [];
    voice.heldFeeds = null;
    this.play(voice, held);
  }
}
