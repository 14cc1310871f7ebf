/*
 * Joins the audio thread's processor to one voice's playback. Chunks and plans come in through the
 * port, each render call pulls a block from the playback, and its statistics go back through the
 * same port. A close message only sets a flag, which the next render call hands to the engine.
 */
import { type PageMessage, type PlaybackProcessorOptions, PROCESSOR_NAME } from "../workletMessages";
import { VoicePlayback } from "./VoicePlayback";
import { createSearch } from "./Wsola";

/** What the audio thread offers a processor; the type library leaves it out. */
export interface AudioThreadScope {
  sampleRate: number;
  AudioWorkletProcessor: new () => { readonly port: MessagePort };
  registerProcessor(name: string, processor: new (options: { processorOptions?: unknown }) => object): void;
}

export function registerFeedablePcmProcessor(scope: AudioThreadScope): void {
  const { sampleRate } = scope;
  // Shared by all processors registered here: each search overwrites its work arrays before use,
  // and calls on this thread never overlap.
  const findBestPlace = createSearch(sampleRate);

  // Declared in here because its base class comes with the scope.
  class FeedablePcmProcessor extends scope.AudioWorkletProcessor {
    readonly #playback: VoicePlayback;
    #closed = false;

    constructor({ processorOptions }: { processorOptions?: unknown }) {
      super();
      const { maxFrames = 0, catchup = null } = (processorOptions ?? {}) as Partial<PlaybackProcessorOptions>;
      const report = (stats: unknown) => this.port.postMessage(stats);
      this.#playback = new VoicePlayback({ sampleRate, maxFrames, catchup, report, findBestPlace });
      this.port.onmessage = ({ data }: MessageEvent<PageMessage>) => this.#receive(data);
    }

    process(_inputs: Float32Array[][], outputs: Float32Array[][]): boolean {
      const channels = outputs[0];
      const first = channels?.[0];
      // Without an output channel nothing is rendered, so the queue stays as it is.
      if (!first) return !this.#closed;
      this.#playback.render(first);
      for (let channel = 1; channel < channels.length; channel++) channels[channel]!.set(first);
      // True keeps the processor running without inputs; false lets the engine discard it.
      return !this.#closed;
    }

    #receive(message: PageMessage): void {
      if (message.type === "push") this.#playback.push(message.data);
      else if (message.type === "plan") this.#playback.plan(message);
      else if (message.type === "close") this.#closed = true;
    }
  }

  scope.registerProcessor(PROCESSOR_NAME, FeedablePcmProcessor);
}
