import type { OpusDecoder } from "opus-decoder";
import { base64ToUint8 } from "./conversion";

/** What the decoder makes, whatever the packets were made from. */
export const OPUS_SAMPLE_RATE = 48000;

/** The smallest WebAssembly program there is. */
const EMPTY_PROGRAM = Uint8Array.of(0, 0x61, 0x73, 0x6d, 1, 0, 0, 0);

/** What the library keeps to itself. It asks for its buffers first, then for all that libopus knows of a stream. */
interface Internals {
  _output: { ptr: number; buf: Float32Array };
  _common: { wasm: { HEAP: ArrayBuffer; malloc(bytes: number): number } };
}

/** The page's one decoder. The engine has room for no more than about 125, which many short voices soon use up. */
class SharedDecoder {
  readonly #state: Uint8Array<ArrayBuffer>;
  readonly #fresh: Uint8Array<ArrayBuffer>;
  #voice: OpusVoice | null = null;

  constructor(private readonly decoder: OpusDecoder) {
    const { _output, _common } = decoder as unknown as Internals;
    const { HEAP, malloc } = _common.wasm;
    const start = _output.ptr + _output.buf.byteLength;
    // What is asked for now lies right behind it. libopus allows to copy what lies between.
    this.#state = new Uint8Array(HEAP, start, malloc(1) - start);
    this.#fresh = this.#state.slice();
  }

  /** Each packet builds on the ones before it: a voice goes on where it was, whoever spoke meanwhile. */
  decode(voice: OpusVoice, packet: Uint8Array): Float32Array<ArrayBuffer> {
    if (voice !== this.#voice) {
      this.#voice?.state?.set(this.#state);
      voice.state ??= this.#fresh.slice();
      this.#state.set(voice.state);
      this.#voice = voice;
    }
    const { channelData } = withoutConsole(() => this.decoder.decodeFrame(packet));
    return (channelData[0] as Float32Array<ArrayBuffer> | undefined) ?? NO_SAMPLES;
  }
}

const NO_SAMPLES = new Float32Array(0);

let shared: Promise<SharedDecoder> | undefined;

/** Made once; what failed isn't tried again while the page lives. */
function getOpusDecoder(): Promise<SharedDecoder> {
  shared ??= createOpusDecoder();
  return shared;
}

async function createOpusDecoder(): Promise<SharedDecoder> {
  // Where the page may run no WebAssembly, the library would wait for ever instead of failing.
  await WebAssembly.compile(EMPTY_PROGRAM);
  const { OpusDecoder } = await import("opus-decoder");
  const decoder = new OpusDecoder({ channels: 1 });
  await decoder.ready;
  return new SharedDecoder(decoder);
}

/** One stream of Opus packets. */
export class OpusVoice {
  /** What the decoder knows of the stream, while it decodes another. */
  state: Uint8Array<ArrayBuffer> | undefined;

  /** The samples of the next packet at 48000 Hz; a packet that is corrupt or empty has none. */
  async decode(packet: string): Promise<Float32Array<ArrayBuffer>> {
    const bytes = base64ToUint8(packet);
    const decoder = await getOpusDecoder();
    // The decoder takes nothing for a loss, and makes up 120 ms of sound.
    return bytes.length === 0 ? NO_SAMPLES : decoder.decode(this, bytes);
  }
}

/** The library prints every corrupt packet, and what a page prints goes to the log file: fifty lines a second. */
function withoutConsole<T>(decode: () => T): T {
  const { error } = console;
  console.error = () => {};
  try {
    return decode();
  } finally {
    console.error = error;
  }
}

/** The lengths of a packet's frames in milliseconds, by its codec and the last bits of its configuration. */
const SILK_MS = [10, 20, 40, 60];
const HYBRID_MS = [10, 20];
const CELT_MS = [2.5, 5, 10, 20];

/** How long a packet sounds, from its first two bytes; 0 when it can't be read. */
export function opusPacketDurationMs(packet: string): number {
  const [first, second] = firstBytes(packet);
  if (first === undefined) return 0;
  const configuration = first >> 3;
  const lengths = configuration < 12 ? SILK_MS : configuration < 16 ? HYBRID_MS : CELT_MS;
  const frames = [1, 2, 2, second === undefined ? 1 : second & 0x3f][first & 3]!;
  return frames * lengths[configuration % lengths.length]!;
}

function firstBytes(packet: string): Uint8Array {
  try {
    return base64ToUint8(packet);
  } catch {
    return new Uint8Array(0);
  }
}
