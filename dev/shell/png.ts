import { crc32, deflateSync, inflateSync } from "node:zlib";

/** Straight RGBA, eight bits a channel. */
export interface Picture {
  width: number;
  height: number;
  pixels: Buffer;
}

const SIGNATURE = Buffer.from("\x89PNG\r\n\x1a\n", "latin1");
const CHANNELS: Record<number, number> = { 0: 1, 2: 3, 3: 1, 4: 2, 6: 4 };

/** Reads what icon tools write: eight bits a channel, not interlaced. Anything else is no picture. */
export function decodePng(file: Buffer): { width: number; height: number; pixels(): Buffer } | null {
  if (!file.subarray(0, 8).equals(SIGNATURE)) return null;
  const chunks: Record<string, Buffer> = {};
  const data: Buffer[] = [];
  for (let at = 8; at + 8 <= file.length; ) {
    const length = file.readUInt32BE(at);
    const type = file.toString("latin1", at + 4, at + 8);
    const body = file.subarray(at + 8, at + 8 + length);
    if (type === "IDAT") data.push(body);
    else chunks[type] = body;
    at += length + 12;
  }
  const { IHDR: header, PLTE: palette, tRNS: transparency } = chunks;
  const channels = header && CHANNELS[header[9]!];
  if (!header || !channels || header[8] !== 8 || header[12] !== 0) return null;
  const [width, height] = [header.readUInt32BE(0), header.readUInt32BE(4)];
  const pixels = () => {
    const raw = unfilter(inflateSync(Buffer.concat(data)), width * channels, height, channels);
    return toRgba(raw, channels, palette, transparency);
  };
  return { width, height, pixels };
}

function toRgba(raw: Buffer, channels: number, palette?: Buffer, transparency?: Buffer): Buffer {
  const count = raw.length / channels;
  const pixels = Buffer.alloc(count * 4);
  for (let i = 0; i < count; i++) {
    const from = raw.subarray(i * channels, (i + 1) * channels);
    if (palette && channels === 1) {
      palette.copy(pixels, i * 4, from[0]! * 3, from[0]! * 3 + 3);
      pixels[i * 4 + 3] = transparency?.[from[0]!] ?? 255;
    } else {
      const [red, green, blue] = channels < 3 ? [from[0], from[0], from[0]] : from;
      pixels.set([red!, green!, blue!, channels % 2 === 0 ? from[channels - 1]! : 255], i * 4);
    }
  }
  return pixels;
}

/** Each line says how its bytes were predicted from the left, the upper and the upper left one. */
function unfilter(lines: Buffer, stride: number, height: number, step: number): Buffer {
  const out = Buffer.alloc(stride * height);
  for (let y = 0; y < height; y++) {
    const filter = lines[y * (stride + 1)];
    for (let x = 0; x < stride; x++) {
      const at = y * stride + x;
      const left = x >= step ? out[at - step]! : 0;
      const up = y > 0 ? out[at - stride]! : 0;
      const corner = x >= step && y > 0 ? out[at - stride - step]! : 0;
      const guess = [0, left, up, (left + up) >> 1, paeth(left, up, corner)][filter!]!;
      out[at] = lines[y * (stride + 1) + 1 + x]! + guess;
    }
  }
  return out;
}

function paeth(left: number, up: number, corner: number): number {
  const [a, b, c] = [Math.abs(up - corner), Math.abs(left - corner), Math.abs(left + up - 2 * corner)];
  if (a <= b && a <= c) return left;
  return b <= c ? up : corner;
}

export function encodePng({ width, height, pixels }: Picture): Buffer {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 6], 8);
  const lines = Buffer.alloc(height * (width * 4 + 1));
  for (let y = 0; y < height; y++) pixels.copy(lines, y * (width * 4 + 1) + 1, y * width * 4, (y + 1) * width * 4);
  const chunk = (type: string, body: Buffer) => {
    const content = Buffer.concat([Buffer.from(type, "latin1"), body]);
    const frame = Buffer.alloc(8);
    frame.writeUInt32BE(body.length, 0);
    frame.writeUInt32BE(crc32(content), 4);
    return Buffer.concat([frame.subarray(0, 4), content, frame.subarray(4)]);
  };
  return Buffer.concat([
    SIGNATURE,
    chunk("IHDR", header),
    chunk("IDAT", deflateSync(lines)),
    chunk("IEND", Buffer.alloc(0)),
  ]);
}
