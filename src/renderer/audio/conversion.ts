/** Fails on text that is not base64; white space is no fault. */
export function base64ToUint8(text: string): Uint8Array {
  const binary = atob(text);
  const bytes = new Uint8Array(binary.length);
  for (let i = 0; i < bytes.length; i++) bytes[i] = binary.charCodeAt(i);
  return bytes;
}

export function int16leToFloat32(bytes: Uint8Array): Float32Array<ArrayBuffer> {
  const samples = new Float32Array(Math.floor(bytes.length / 2));
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  for (let i = 0; i < samples.length; i++) samples[i] = view.getInt16(2 * i, true) / 32768;
  return samples;
}

/** Draws straight lines between the samples. Equal rates give back the samples themselves, not a copy. */
export function resampleLinear(
  samples: Float32Array<ArrayBuffer>,
  fromRate: number,
  toRate: number,
): Float32Array<ArrayBuffer> {
  if (fromRate === toRate) return samples;
  const ratio = toRate / fromRate;
  const last = samples.length - 1;
  const resampled = new Float32Array(Math.floor(samples.length * ratio));
  for (let i = 0; i < resampled.length; i++) {
    const x = i / ratio;
    const before = Math.floor(x);
    const t = x - before;
    resampled[i] = (1 - t) * samples[before]! + t * samples[Math.min(before + 1, last)]!;
  }
  return resampled;
}
