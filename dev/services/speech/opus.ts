import OpusScript from "opusscript";

export const PACKET_MS = 20;

/** Makes Opus packets of one stream's speech. */
export class OpusEncoder {
  readonly #encoder: OpusScript;
  readonly #packetBytes: number;

  constructor(private readonly sampleRate: 16000 | 24000) {
    this.#encoder = new OpusScript(sampleRate, 1, OpusScript.Application.VOIP);
    this.#packetBytes = (sampleRate / 1000) * PACKET_MS * 2;
  }

  /** The end is filled up with silence, because packets have one length only. */
  encode(pcm: Buffer): Buffer[] {
    const count = Math.ceil(pcm.length / this.#packetBytes);
    const padded = Buffer.concat([pcm], count * this.#packetBytes);
    return Array.from({ length: count }, (_, index) => {
      const packet = padded.subarray(index * this.#packetBytes, (index + 1) * this.#packetBytes);
      return this.#encoder.encode(packet, (this.sampleRate / 1000) * PACKET_MS);
    });
  }

  close(): void {
    this.#encoder.delete();
  }
}
