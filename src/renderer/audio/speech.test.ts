/*
 * Checks the way from received speech to playable samples: base64 PCM to floats, resampling, and
 * the length and decoding of Opus packets. The decoder gets real packets, which `speak` makes with
 * the encoder of the dev services.
 */
import { expect, test } from "vitest";
import { OpusEncoder } from "../../../dev/services/speech/opus";
import { base64ToUint8, int16leToFloat32, resampleLinear } from "./conversion";
import { OpusVoice, opusPacketDurationMs } from "./opus";

// The greatest sample is 32767 / 32768, so only the negative end reaches a full 1. Spaces and line
// breaks in the base64 do no harm.
test("PCM becomes samples between -1 and 1", () => {
  expect([...int16leToFloat32(base64ToUint8(" AID/\nfwE= "))]).toEqual([-1, 0.999969482421875]);
});

// Three values come out for each one that goes in, a third apart, hence the factor 3. After the
// last sample there is nothing to draw a line to, so its value is held.
test("resampling draws straight lines between the samples", () => {
  const resampled = resampleLinear(Float32Array.of(0, 1, 2), 16000, 48000);
  expect([...resampled].map((value) => Math.round(value * 3))).toEqual([0, 1, 2, 3, 4, 5, 6, 6, 6]);
  expect(resampleLinear(new Float32Array(960), 48000, 24000)).toHaveLength(480);
});

// The lowest two bits of the first byte tell how many frames follow. In 0xfb both are set, so the
// next byte holds the count: 3 frames of 20 ms are 60 ms. No frames, or no bytes, last 0 ms.
test.each([
  [[0x78], 20],
  [[0xfc], 20],
  [[0xfb, 3], 60],
  [[0x09], 40],
  [[0x0b, 0], 0],
  [[0x58], 60],
  [[0xe0], 2.5],
  [[], 0],
])("the packet %j lasts %d ms", (bytes, ms) => {
  expect(opusPacketDurationMs(btoa(String.fromCharCode(...bytes)))).toBe(ms);
});

test("a packet that is no base64 lasts no time", () => {
  expect(opusPacketDurationMs("?")).toBe(0);
});

/** Packets of 20 ms, of a tone that rises. */
function speak(hertz: number): string[] {
  const encoder = new OpusEncoder(24000);
  const pcm = Buffer.alloc(24_000);
  for (let at = 0; at < 12_000; at++)
    pcm.writeInt16LE(Math.round(9000 * Math.sin((at / 24_000) * 2 * Math.PI * (hertz + at / 50))), at * 2);
  const packets = encoder.encode(pcm).map((packet) => packet.toString("base64"));
  encoder.close();
  return packets;
}

test("a hundred and thirty voices that speak at once sound as each does alone", async () => {
  const texts = [speak(110), speak(220)];
  const alone = [await decodeAll(new OpusVoice(), texts[0]!), await decodeAll(new OpusVoice(), texts[1]!)];
  const voices = Array.from({ length: 130 }, () => new OpusVoice());
  const together = await Promise.all(voices.map((voice, index) => decodeAll(voice, texts[index % 2]!)));
  expect(together.every((samples, index) => samples.every((value, at) => value === alone[index % 2]![at]))).toBe(true);
  // Silence would also be equal everywhere, so the tone must be heard: its peak of 9000 is about
  // 0.27 of full scale.
  expect(Math.max(...alone[0]!)).toBeGreaterThan(0.2);
});

/** Other voices take their turn between any two packets. */
async function decodeAll(voice: OpusVoice, packets: string[]): Promise<number[]> {
  const samples: number[] = [];
  for (const packet of packets) samples.push(...(await voice.decode(packet)));
  return samples;
}

test("an empty packet is no sound", async () => {
  expect(await new OpusVoice().decode("")).toHaveLength(0);
});
