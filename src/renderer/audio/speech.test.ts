import { expect, test, vi } from "vitest";
import { base64ToUint8, int16leToFloat32, resampleLinear } from "./conversion";
import { createOpusDecoder, opusPacketDurationMs } from "./opus";

test("PCM becomes samples between -1 and 1", () => {
  expect([...int16leToFloat32(base64ToUint8(" AID/\nfwE= "))]).toEqual([-1, 0.999969482421875]);
});

test("resampling draws straight lines between the samples", () => {
  const resampled = resampleLinear(Float32Array.of(0, 1, 2), 16000, 48000);
  expect([...resampled].map((value) => Math.round(value * 3))).toEqual([0, 1, 2, 3, 4, 5, 6, 6, 6]);
  expect(resampleLinear(new Float32Array(960), 48000, 24000)).toHaveLength(480);
});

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

test("a decoder that never starts is given up", async () => {
  await createOpusDecoder();
  vi.useFakeTimers();
  vi.spyOn(WebAssembly, "instantiate").mockReturnValue(new Promise(() => {}));
  const refused = expect(createOpusDecoder()).rejects.toThrow("did not start");
  await vi.advanceTimersByTimeAsync(5000);
  await refused;
  vi.restoreAllMocks();
  vi.useRealTimers();
});
