import { readFileSync } from "node:fs";
import type { Size } from "electron";
import { decodePng, encodePng } from "./png";

/** A picture as premultiplied BGRA pixels, which is what Electron hands out too. */
export class NativeImage {
  #template = false;
  #pixels: Buffer | undefined;

  /** The pixels are worked out when somebody asks for them; most pictures are only handed on. */
  constructor(
    private readonly read: () => Buffer = () => Buffer.alloc(0),
    private readonly size: Size = { width: 0, height: 0 },
    private readonly scaleFactor = 1,
  ) {}

  isEmpty = (): boolean => this.size.width * this.size.height === 0;
  toBitmap(): Buffer {
    this.#pixels ??= this.read();
    return Buffer.from(this.#pixels);
  }
  toPNG(): Buffer {
    return this.isEmpty() ? Buffer.alloc(0) : encodePng({ ...this.size, pixels: swap(this.toBitmap(), false) });
  }
  toDataURL = (): string => `data:image/png;base64,${this.toPNG().toString("base64")}`;

  getSize(): Size {
    return { width: this.size.width / this.scaleFactor, height: this.size.height / this.scaleFactor };
  }

  setTemplateImage(template: boolean): void {
    this.#template = template;
  }
  isTemplateImage = (): boolean => this.#template;
}

/** Between the file's straight RGBA and premultiplied BGRA. */
function swap(from: Buffer, premultiply: boolean): Buffer {
  const to = Buffer.alloc(from.length);
  for (let i = 0; i < from.length; i += 4) {
    const alpha = from[i + 3]!;
    const scale = premultiply ? alpha / 255 : 255 / (alpha || 255);
    to[i] = Math.min(255, Math.round(from[i + 2]! * scale));
    to[i + 1] = Math.min(255, Math.round(from[i + 1]! * scale));
    to[i + 2] = Math.min(255, Math.round(from[i]! * scale));
    to[i + 3] = alpha;
  }
  return to;
}

interface Shape {
  width?: number;
  height?: number;
  scaleFactor?: number;
}

export const nativeImage = {
  createEmpty: (): NativeImage => new NativeImage(),
  createFromPath(path: string): NativeImage {
    try {
      return nativeImage.createFromBuffer(readFileSync(path));
    } catch {
      return new NativeImage();
    }
  },
  createFromBuffer(file: Buffer, { scaleFactor = 1 }: Shape = {}): NativeImage {
    const picture = decodePng(file);
    return picture ? new NativeImage(() => swap(picture.pixels(), true), picture, scaleFactor) : new NativeImage();
  },
  createFromBitmap(pixels: Buffer, { width = 0, height = 0, scaleFactor = 1 }: Shape): NativeImage {
    if (pixels.length !== width * height * 4) throw new Error("invalid buffer size");
    const copy = Buffer.from(pixels);
    return new NativeImage(() => copy, { width, height }, scaleFactor);
  },
};
