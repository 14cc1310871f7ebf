/*
 * Makes plain tones in the forms that audio frames carry: base64 PCM at 16,000 Hz for original
 * speech and 24,000 Hz for translated, or Opus packets. Both frame makers spread the caller's
 * fields last, so a test can replace any default, even the audio itself.
 */
import type { OriginalAudioFrame, TranslatedAudioFrame } from "../../protocol/streams";

/** What speakers say in tests: a plain tone, as the backend would send it. */

export function tone(hz: number, ms: number, sampleRate: number): Float32Array<ArrayBuffer> {
  // Each call starts at phase zero, so chunks in a row join smoothly only if each holds whole
  // cycles: 440 Hz for 100 ms makes 44.
  const samples = new Float32Array(Math.round((ms * sampleRate) / 1000));
  return samples.map((_, i) => 0.5 * Math.sin((2 * Math.PI * hz * i) / sampleRate));
}

export function original(
  hz: number,
  ms: number,
  { streamId = "ada", ...rest }: Partial<OriginalAudioFrame> = {},
): OriginalAudioFrame {
  const data = pcm(tone(hz, ms, 16000));
  return {
    kind: "original-audio",
    audioStreamId: streamId,
    streamId,
    sequence: 0,
    data,
    wsReceiveTimeMs: Date.now(),
    ...rest,
  };
}

/**
 * The other ids follow from the stream's unless given: "ada" leads to "ada-de" and "ada-text".
 */
export function translated(
  hz: number,
  ms: number,
  { streamId = "ada", translatedSpeechStreamId = `${streamId}-de`, ...rest }: Partial<TranslatedAudioFrame> = {},
): TranslatedAudioFrame {
  return {
    kind: "translated-audio",
    audioStreamId: translatedSpeechStreamId,
    streamId,
    translationStreamId: `${streamId}-text`,
    translatedSpeechStreamId,
    targetLanguage: "de",
    sequence: 0,
    data: pcm(tone(hz, ms, 24000)),
    wsReceiveTimeMs: Date.now(),
    ...rest,
  };
}

/** Opus packets of 20 ms each. */
export async function opus(hz: number, ms: number): Promise<string[]> {
  const packets: string[] = [];
  const output = (chunk: EncodedAudioChunk) => {
    const bytes = new Uint8Array(chunk.byteLength);
    chunk.copyTo(bytes);
    packets.push(base64(bytes));
  };
  const encoder = new AudioEncoder({ output, error: (err) => packets.push(String(err)) });
  const format = { sampleRate: 48000, numberOfChannels: 1 };
  encoder.configure({ codec: "opus", bitrate: 32_000, ...format });
  const data = tone(hz, ms, 48000);
  encoder.encode(new AudioData({ format: "f32", numberOfFrames: data.length, timestamp: 0, data, ...format }));
  // Packets arrive through the callback, and the list is complete only after the flush.
  await encoder.flush();
  encoder.close();
  return packets;
}

function pcm(samples: Float32Array): string {
  // The factor is 32767 because a full 1 times 32768 would not fit and would wrap to the negative
  // end.
  return base64(new Uint8Array(Int16Array.from(samples, (value) => Math.round(value * 32767)).buffer));
}

const base64 = (bytes: Uint8Array) => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(""));
