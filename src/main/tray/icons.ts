import { readFileSync } from "node:fs";
import { join } from "node:path";
import { type NativeImage, nativeImage } from "electron";

const SCALE_FACTOR = 2;
const DISCONNECTED_OPACITY = 0.35;
const CONNECTING_MIN_OPACITY = 0.4;
const CONNECTING_FRAMES = 12;

export interface TrayIcons {
  disconnected: NativeImage | null;
  connected: NativeImage | null;
  connectingFrames: NativeImage[];
}

/** One pulse of the connecting icon, as the opacity of each frame. */
export function frameOpacity(frame: number): number {
  const wave = (Math.sin((2 * Math.PI * frame) / CONNECTING_FRAMES) + 1) / 2;
  return CONNECTING_MIN_OPACITY + (1 - CONNECTING_MIN_OPACITY) * wave;
}

/** Scales all four channels: the raw pixels carry their colours multiplied by their opacity already. */
export function dimBitmap(pixels: Uint8Array, opacity: number): Buffer {
  return Buffer.from(pixels.map((byte) => Math.round(byte * opacity)));
}

/** In multiplied pixels white has its opacity, the last of four bytes, in every channel. */
function whitenBitmap(pixels: Uint8Array): Buffer {
  return Buffer.from(pixels.map((_, i) => pixels[i | 3]!));
}

function readAsset(path: string): NativeImage | null {
  try {
    const image = nativeImage.createFromBuffer(readFileSync(path), { scaleFactor: SCALE_FACTOR });
    return image.isEmpty() ? null : image;
  } catch {
    return null;
  }
}

export function loadTrayIcons(resources: string, platform: string, isWhite: boolean): TrayIcons {
  const size = platform === "win32" ? 32 : 44;
  const asset = readAsset(join(resources, `tray-icon-${size}.png`));
  if (!asset) return { disconnected: null, connected: null, connectingFrames: [] };

  const black = asset.toBitmap({ scaleFactor: SCALE_FACTOR });
  const pixels = isWhite ? whitenBitmap(black) : black;
  const shape = { width: size, height: size, scaleFactor: SCALE_FACTOR };
  const atOpacity = (opacity: number) => {
    const image = nativeImage.createFromBitmap(dimBitmap(pixels, opacity), shape);
    image.setTemplateImage(true);
    return image;
  };
  return {
    disconnected: atOpacity(DISCONNECTED_OPACITY),
    connected: atOpacity(1),
    connectingFrames: Array.from({ length: CONNECTING_FRAMES }, (_, frame) => atOpacity(frameOpacity(frame))),
  };
}
