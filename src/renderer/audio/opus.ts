import type { OpusDecoder } from "opus-decoder";
import { base64ToUint8 } from "./conversion";

/** What the decoder makes, whatever the packets were made from. */
export const OPUS_SAMPLE_RATE = 48000;

const START_TIMEOUT_MS = 5000;

/** The smallest WebAssembly program there is. */
const EMPTY_PROGRAM = Uint8Array.of(0, 0x61, 0x73, 0x6d, 1, 0, 0, 0);

let code: Promise<typeof import("opus-decoder")> | undefined;

/** Loaded once; a load that failed isn't tried again while the page lives. */
function loadCode(): Promise<typeof import("opus-decoder")> {
  // Where the page may run no WebAssembly, the library would wait for ever instead of failing.
  code ??= WebAssembly.compile(EMPTY_PROGRAM).then(() => import("opus-decoder"));
  return code;
}

/** A new decoder. Each packet builds on the ones before it, so every voice needs its own; `free` it with the voice. */
export async function createOpusDecoder(): Promise<OpusDecoder> {
  const { OpusDecoder } = await loadCode();
  const decoder = new OpusDecoder({ channels: 1 });
  let timer: ReturnType<typeof setTimeout> | undefined;
  // The library never answers when there is no room for another decoder, which is so after about 125.
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error("the Opus decoder did not start")), START_TIMEOUT_MS);
  });
  await Promise.race([decoder.ready, limit]).finally(() => clearTimeout(timer));
  return decoder;
}

/** The samples of a packet at 48000 Hz; a packet that is corrupt has none. */
export function decodeOpusPacket(decoder: OpusDecoder, packet: string): Float32Array<ArrayBuffer> {
  const { channelData } = withoutConsole(() => decoder.decodeFrame(base64ToUint8(packet)));
  return (channelData[0] as Float32Array<ArrayBuffer> | undefined) ?? new Float32Array(0);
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
