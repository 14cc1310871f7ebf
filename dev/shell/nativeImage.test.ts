import { expect, test } from "vitest";
import { nativeImage } from "./nativeImage";

/** From another program: three rows, half transparent, red over purple to blue. */
const GRADIENT =
  "iVBORw0KGgoAAAANSUhEUgAAAAMAAAADCAYAAABWKLW/AAAAG0lEQVQI12P4z8DQAMMM9Qz1DTDMwMDwvwGGAQRGDXXFuR28AAAAAElFTkSuQmCC";

test("pictures are handed out premultiplied and written back as they were", () => {
  const image = nativeImage.createFromBuffer(Buffer.from(GRADIENT, "base64"), { scaleFactor: 2 });
  expect(image.getSize()).toEqual({ width: 1.5, height: 1.5 });
  const firstOfRows = [0, 12, 24].map((at) => [...image.toBitmap().subarray(at, at + 4)]);
  const blueGreenRedAlpha = [
    [0, 0, 128, 128],
    [64, 0, 64, 128],
    [128, 0, 0, 128],
  ];
  expect(firstOfRows).toEqual(blueGreenRedAlpha);
  expect(nativeImage.createFromBuffer(image.toPNG()).toBitmap()).toEqual(image.toBitmap());
});

test("a file that is no picture makes an empty one", () => {
  expect(nativeImage.createFromBuffer(Buffer.from("<svg/>")).isEmpty()).toBe(true);
  expect(nativeImage.createFromPath("missing.png").isEmpty()).toBe(true);
});
