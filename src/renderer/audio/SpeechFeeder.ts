import { log } from "../observability/log";
import type { VcaAudioFrame } from "../protocol/streams";
import type { FeedablePcmPlayer } from "./FeedablePcmPlayer";
import { OPUS_SAMPLE_RATE } from "./opus";

const FEED_ERROR_LOG_CAP = 3;
const EMPTY_DECODE_LOG_STEP = 10;
const EMPTY_DECODE_LOG_CEILING = 30;

/** Decodes speech chunks into players, and says in a few lines why one could not be heard. */
export class SpeechFeeder {
  #hasFed = false;
  #emptyDecodes = 0;
  readonly #errors = new Map<string, number>();

  /** Answers the frames posted; those from before a failure count too. Never fails. */
  async feedAudioToPlayer(player: FeedablePcmPlayer, frame: VcaAudioFrame): Promise<number> {
    let posted = 0;
    try {
      for (const packet of frame.opusRawPackets ?? []) {
        const samples = await player.decodeOpus(packet);
        if (samples.length === 0) this.#noteEmptyDecode();
        else posted += await player.feedFloat32(samples, OPUS_SAMPLE_RATE);
      }
      if (!frame.opusRawPackets?.length && frame.data) posted = await player.feedBase64S16LE(frame.data);
    } catch (err) {
      this.reportFailure(frame.streamId, err);
    }
    if (posted > 0) this.#noteFed(player, frame);
    return posted;
  }

  reportFailure(streamId: string, err: unknown): void {
    const occurrence = (this.#errors.get(streamId) ?? 0) + 1;
    this.#errors.set(streamId, occurrence);
    if (occurrence <= FEED_ERROR_LOG_CAP)
      log.error("AudioMgr", "feeding audio to player failed", { err, streamId, occurrence });
  }

  forget(streamId: string): void {
    this.#errors.delete(streamId);
  }

  #noteFed(player: FeedablePcmPlayer, frame: VcaAudioFrame): void {
    if (this.#hasFed) return;
    this.#hasFed = true;
    const hasOpus = Boolean(frame.opusRawPackets?.length);
    log.info("AudioMgr", "first feed", { hasOpus, contextSampleRate: player.getContextSampleRate() });
  }

  #noteEmptyDecode(): void {
    const count = ++this.#emptyDecodes;
    if (count <= EMPTY_DECODE_LOG_CEILING && count % EMPTY_DECODE_LOG_STEP === 0)
      log.warn("AudioMgr", "opus frames decoded to empty", { count });
  }
}
