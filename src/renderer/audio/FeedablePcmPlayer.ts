import { base64ToUint8, int16leToFloat32, resampleLinear } from "./conversion";
import { OpusVoice } from "./opus";
import { isOutputContext, onOutputLost } from "./outputContext";
import { rampGain } from "./ramp";
import { getDuckBus, getSharedContext, hasSharedContext } from "./sharedContext";
import {
  type CatchupConfig,
  type PageMessage,
  type PlaybackPlanMessage,
  type PlaybackProcessorOptions,
  PREBUFFER_FRAMES,
  PROCESSOR_NAME,
  type WorkletStatsMessage,
} from "./workletMessages";

interface PlayerOptions {
  /** The rate of the PCM chunks. */
  srcSampleRate?: number;
  /** What the queue holds at most; 0 means no cap. */
  maxBufferMs?: number;
  catchup?: CatchupConfig | null;
  ducked?: boolean;
}

interface PlayerNodes {
  processor: AudioWorkletNode;
  gain: GainNode;
  analyser: AnalyserNode;
}

/** One voice: turns speech chunks into samples at the context's rate and hands them to its processor on the audio thread. */
export class FeedablePcmPlayer {
  readonly #srcSampleRate: number;
  readonly #maxBufferMs: number;
  readonly #catchup: CatchupConfig | null;
  /** These two outlive the nodes, which are lost with their output device. */
  #ducked: boolean;
  #volume = 1;

  #context: AudioContext | null = null;
  #nodes: PlayerNodes | null = null;
  #stopFollowing = () => {};
  #ready: Promise<void> = Promise.resolve();
  #feeds: Promise<void> = Promise.resolve();
  #waitingFeeds = 0;
  readonly #opus = new OpusVoice();
  #closed = false;

  /** Corrected by each report, and raised by what is posted in between. */
  #queueFrames = 0;
  #stats: WorkletStatsMessage | null = null;

  constructor({ srcSampleRate = 24000, maxBufferMs = 0, catchup = null, ducked = false }: PlayerOptions = {}) {
    this.#srcSampleRate = srcSampleRate;
    this.#maxBufferMs = maxBufferMs;
    this.#catchup = catchup;
    this.#ducked = ducked;
    this.#bind();
  }

  get isClosed(): boolean {
    return this.#closed;
  }

  /** Whether speech waits to be fed, as it does while the output is opening: the queue doesn't count it yet. */
  get isFeeding(): boolean {
    return this.#waitingFeeds > 0;
  }

  /** Runs the work after all that was asked for before it, so that chunks and their plans keep their order. It must not fail. */
  inOrder(work: () => Promise<void>): Promise<void> {
    this.#waitingFeeds++;
    this.#feeds = this.#feeds.then(async () => {
      if (!this.#closed) await work();
      this.#waitingFeeds--;
    });
    return this.#feeds;
  }

  async resume(): Promise<void> {
    await this.#ensureLive();
    if (!this.#closed) await this.#context?.resume();
  }

  fadeToVolume(volume: number, fadeMs = 150): void {
    this.#volume = volume;
    if (this.#nodes) rampGain(this.#nodes.gain, volume, fadeMs);
  }

  isDucked(): boolean {
    return this.#ducked;
  }

  setDucked(ducked: boolean): void {
    if (ducked === this.#ducked) return;
    this.#ducked = ducked;
    this.#route();
  }

  /** Whether the voice sounds now. */
  isPlaying(): boolean {
    return this.#waveform().some((byte) => byte !== 128);
  }

  /** From 0 to 1. */
  signalLevel(): number {
    const waveform = this.#waveform();
    const energy = waveform.reduce((sum, byte) => sum + ((byte - 128) / 128) ** 2, 0);
    return Math.sqrt(energy / (waveform.length || 1));
  }

  /** Posts base64 of 16-bit little-endian PCM, and answers the frames that it became. */
  async feedBase64S16LE(text: string): Promise<number> {
    return this.#post(int16leToFloat32(base64ToUint8(text)), this.#srcSampleRate);
  }

  /** Posts samples and answers the frames that they became. */
  async feedFloat32(samples: Float32Array<ArrayBuffer>, sampleRate: number): Promise<number> {
    return this.#post(samples, sampleRate);
  }

  /** The samples of the voice's next packet. */
  decodeOpus(packet: string): Promise<Float32Array<ArrayBuffer>> {
    return this.#opus.decode(packet);
  }

  /** Says how the chunk before it is to be played. */
  setPlan(plan: Omit<PlaybackPlanMessage, "type">): void {
    this.#send({ type: "plan", ...plan });
  }

  getContextState(): AudioContextState | "no-ctx" {
    return this.#context?.state ?? "no-ctx";
  }

  getContextSampleRate(): number {
    return this.#context?.sampleRate ?? 0;
  }

  getQueueDepthMs(): number {
    return this.#context ? Math.round((this.#queueFrames / this.#context.sampleRate) * 1000) : 0;
  }

  getSpeed(): number {
    return this.#stats?.speed ?? 1;
  }

  /** The processor's last report. */
  getStats(): WorkletStatsMessage | null {
    return this.#stats;
  }

  /** For good. */
  close(): void {
    if (this.#closed) return;
    this.#closed = true;
    this.#dropNodes();
  }

  #bind(): void {
    try {
      const { context, ready } = getSharedContext();
      this.#context = context;
      this.#ready = ready.then(() => this.#initNodes(context));
    } catch (err) {
      this.#ready = Promise.reject(new Error("no audio context is available", { cause: err }));
    }
    // Whoever waits for it hears of the failure; nobody may be waiting yet.
    this.#ready.catch(() => {});
  }

  /** Moves to the new context when the old one was lost. After the meeting's end there is none to move to. */
  #ensureLive(): Promise<void> {
    if (this.#context && !isOutputContext(this.#context) && hasSharedContext() && !this.#closed) {
      this.#dropNodes();
      this.#bind();
    }
    return this.#ready;
  }

  #initNodes(context: AudioContext): void {
    if (this.#closed || context !== this.#context) return;
    const cap = Math.round((this.#maxBufferMs / 1000) * context.sampleRate);
    const processorOptions: PlaybackProcessorOptions = {
      // A smaller queue could never hold what a voice waits for before it starts.
      maxFrames: this.#maxBufferMs > 0 ? Math.max(cap, PREBUFFER_FRAMES) : 0,
      catchup: this.#catchup,
    };
    const processor = new AudioWorkletNode(context, PROCESSOR_NAME, {
      numberOfInputs: 0,
      outputChannelCount: [1],
      processorOptions,
    });
    processor.port.onmessage = ({ data }: MessageEvent<WorkletStatsMessage>) => {
      if (data.type !== "stats") return;
      this.#stats = data;
      this.#queueFrames = data.queueFrames;
    };
    const gain = new GainNode(context, { gain: this.#volume });
    const analyser = new AnalyserNode(context, { fftSize: 256, smoothingTimeConstant: 0.3 });
    processor.connect(gain);
    processor.connect(analyser);
    this.#nodes = { processor, gain, analyser };
    this.#stopFollowing = onOutputLost(() => this.#dropNodes());
    this.#route();
  }

  #route(): void {
    // The bus belongs to the present context; asking for one on a lost context would cut it off from the other players.
    if (!this.#nodes || !this.#context || !isOutputContext(this.#context)) return;
    const { gain } = this.#nodes;
    gain.disconnect();
    gain.connect(this.#ducked ? getDuckBus(this.#context) : this.#context.destination);
  }

  #dropNodes(): void {
    this.#stopFollowing();
    this.#send({ type: "close" });
    if (this.#nodes) for (const node of Object.values(this.#nodes)) node.disconnect();
    this.#nodes = null;
  }

  async #post(samples: Float32Array<ArrayBuffer>, sampleRate: number): Promise<number> {
    await this.#ensureLive();
    if (!this.#nodes || !this.#context || samples.length === 0) return 0;
    const resampled = resampleLinear(samples, sampleRate, this.#context.sampleRate);
    // What is posted is given away, and the samples are still the caller's.
    const data = resampled === samples ? samples.slice() : resampled;
    const frames = data.length;
    this.#send({ type: "push", data }, [data.buffer]);
    this.#queueFrames += frames;
    return frames;
  }

  #send(message: PageMessage, transfer: Transferable[] = []): void {
    this.#nodes?.processor.port.postMessage(message, transfer);
  }

  /** The most recent samples as bytes around 128; none while nothing can sound. */
  #waveform(): Uint8Array {
    if (!this.#nodes || this.#context?.state !== "running") return new Uint8Array(0);
    const { analyser } = this.#nodes;
    const waveform = new Uint8Array(analyser.frequencyBinCount);
    analyser.getByteTimeDomainData(waveform);
    return waveform;
  }
}
