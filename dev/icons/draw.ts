import { writeFileSync } from "node:fs";
import { resolve } from "node:path";
import { chromium } from "playwright-core";

/**
 * Draws the application's icons: `tsx dev/icons/draw.ts`. The pictures are committed; run it after a change of the drawing.
 * A voice goes in on the left and comes out on the right in another colour, inside a speech bubble.
 */
const BUBBLE =
  "M26 20h76a18 18 0 0 1 18 18v44a18 18 0 0 1-18 18H62L40 118a3 3 0 0 1-5-2.4V100h-9A18 18 0 0 1 8 82V38a18 18 0 0 1 18-18z";
const BARS = [16, 34, 50, 34, 16];

const bars = (fill: (index: number) => string) =>
  BARS.map((height, index) => {
    const x = 27 + index * 16;
    return `<rect x="${x}" y="${60 - height / 2}" width="10" height="${height}" rx="5" fill="${fill(index)}"/>`;
  }).join("");

/** `inset` leaves the margin that macOS expects around an icon's tile. */
const appIcon = (inset: number, [top, bottom] = ["#27306b", "#0d1533"]) => `
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="${-inset} ${-inset} ${160 + 2 * inset} ${160 + 2 * inset}">
    <title>Orvel Diduv</title>
    <defs>
      <linearGradient id="tile" x1="0" y1="0" x2="1" y2="1">
        <stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/>
      </linearGradient>
    </defs>
    <rect width="160" height="160" rx="36" fill="url(#tile)"/>
    <g transform="translate(16 15)">
      <path d="${BUBBLE}" fill="#f5f7ff"/>
      ${bars((index) => (index < 2 ? "#27306b" : index === 2 ? "#3f6fe0" : "#12a594"))}
    </g>
  </svg>`;

/** One colour with holes: the system tints it to match its menu bar, and the floating windows show it in white. */
const voiceIcon = (color: string) => `
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 12 128 116">
    <title>Orvel Diduv</title>
    <mask id="voice"><rect width="128" height="128" fill="#fff"/>${bars(() => "#000")}</mask>
    <path d="${BUBBLE}" mask="url(#voice)" fill="${color}"/>
  </svg>`;

const pictures: [file: string, size: number, svg: string][] = [
  ["icon.png", 512, appIcon(0)],
  ["icon-mac.png", 1024, appIcon(18)],
  ["tray-icon-32.png", 32, voiceIcon("#000")],
  ["tray-icon-44.png", 44, voiceIcon("#000")],
];

/** The main window shows the icon as a drawing, on a lighter tile where the page is dark. */
const inPage = (name: string) => resolve(import.meta.dirname, "../../src/renderer", name);
writeFileSync(inPage("app/icon/light.svg"), `${appIcon(0).trim()}\n`);
writeFileSync(inPage("app/icon/dark.svg"), `${appIcon(0, ["#4353b5", "#202b66"]).trim()}\n`);
writeFileSync(inPage("pictures/voice.svg"), `${voiceIcon("#fff").trim()}\n`);

/** The installers' own formats: a short head before one picture. */
const writeIco = (png: Buffer) => {
  const head = Buffer.alloc(22);
  // One icon of 256 × 256 pixels (written as 0) and 32 bits, with its length and place.
  head.set([0, 0, 1, 0, 1, 0, 0, 0, 0, 0, 1, 0, 32, 0]);
  head.writeUInt32LE(png.length, 14);
  head.writeUInt32LE(head.length, 18);
  writeFileSync(resolve(import.meta.dirname, "icon.ico"), Buffer.concat([head, png]));
};
const writeIcns = (png: Buffer) => {
  const head = Buffer.from("icns\0\0\0\0ic10\0\0\0\0", "latin1");
  head.writeUInt32BE(png.length + 16, 4);
  head.writeUInt32BE(png.length + 8, 12);
  writeFileSync(resolve(import.meta.dirname, "icon.icns"), Buffer.concat([head, png]));
};

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? "/usr/bin/chromium" });
const page = await browser.newPage();

async function draw(size: number, svg: string): Promise<Buffer> {
  await page.setViewportSize({ width: size, height: size });
  await page.setContent(`<style>body{margin:0}svg{display:block;width:${size}px;height:${size}px}</style>${svg}`);
  return page.screenshot({ omitBackground: true });
}

for (const [file, size, svg] of pictures) {
  writeFileSync(resolve(import.meta.dirname, "../../resources", file), await draw(size, svg));
}
writeIco(await draw(256, appIcon(0)));
writeIcns(await draw(1024, appIcon(18)));
await browser.close();
