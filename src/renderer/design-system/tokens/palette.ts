/** A colour as it stands in the source: opaque `hex`, and an alpha in percent when it is translucent. */
export interface Color {
  hex: string;
  alpha?: number;
}

const steps = [50, 100, 200, 300, 400, 500, 600, 700, 800, 900] as const;
const rebrandSteps = [10, 15, 20, 30, 40, 50, 60, 70, 80, 85, 90, 95] as const;
const opacities = [0, 3, 5, 10, 15, 25, 35, 50] as const;

type Hue = "blue" | "purple" | "green" | "red" | "yellow" | "gray";
type RebrandHue = "gray" | "cyan" | "indigo" | "ice" | "mushroom" | "blue" | "amber" | "green" | "red";

/** The name of a palette colour, as it follows `--oui-color-`. */
export type PaletteName =
  | `${Hue}-${(typeof steps)[number]}`
  | "gray-0"
  | "white"
  | "black"
  | "brand"
  | "transparent"
  | `opacity-${"light" | "dark"}-${(typeof opacities)[number]}`
  | "opacity-debug-25"
  | "opacity-debug-100"
  | `rebrand-${RebrandHue}-${(typeof rebrandSteps)[number]}`
  | "rebrand-gray-0"
  | "rebrand-gray-100"
  | "rebrand-transparent";

/** Equal steps are equally dark in every hue, so a pair that is legible in one hue is legible in all. */
const hues: Record<Hue, string> = {
  blue: "#e0f0ff #cfe7ff #9accff #60afff #3b90e4 #0070c9 #0053a9 #00398d #001f73 #10263f",
  purple: "#f4f4ff #e3e3ff #c4c3ff #a7a4f1 #8982e4 #6d5cd8 #5445aa #3d3182 #292258 #211d45",
  green: "#defdee #9cf7d1 #7bdab3 #5dbc96 #3a9e77 #007f59 #006143 #004730 #042e1f #0b2a1e",
  red: "#ffe9e5 #ffd6cf #ffb2a6 #ff8978 #e26756 #c34331 #963426 #6f261c #4b1a13 #3b1a15",
  yellow: "#fff6c5 #ffe55e #e4c73c #c9a800 #a58b00 #826e00 #645400 #493d00 #302803 #2c2408",
  gray: "#f5f5f5 #e5e5e5 #c8c8c8 #ababab #8d8d8d #6f6f6f #555555 #3e3e3e #292929 #191919",
};

const rebrandHues: Record<RebrandHue, string> = {
  gray: "#e2e2e2 #d4d4d4 #c6c6c6 #ababab #919191 #777777 #5e5e5e #474747 #303030 #262626 #1b1b1b #111111",
  cyan: "#bcecf8 #a6dfee #90d3e4 #60bacf #1ca1bb #03859c #026a7c #00505e #003742 #002b34 #002027 #00141a",
  indigo: "#dce1fe #cad1ff #b9c2fe #98a2ff #7b82f6 #6161e9 #4c4cbc #393891 #262569 #1d1c56 #141343 #0b0930",
  ice: "#d8e5ed #c8d7e1 #b8cad5 #99afbd #7b95a5 #5d7c8e #496271 #364a56 #23333c #1b282f #121d24 #0a1217",
  mushroom: "#e7e1dd #d9d3ce #ccc5c0 #b2a9a3 #998f87 #80756c #665c55 #4d453f #352f2b #2a2521 #1f1b17 #13100e",
  blue: "#d0e5ff #b9d7ff #a1cafe #6faefd #4391f1 #0074e2 #005cb5 #00458b #002f63 #002450 #001a3e #00102c",
  amber: "#fcddb4 #f2ce9d #e8bf85 #d5a155 #c0830a #a06b00 #7f5401 #613f00 #442a00 #362100 #291700 #1b0d00",
  green: "#c2efd4 #aee3c3 #99d7b2 #6ec092 #3ca872 #008e58 #007145 #005533 #003b22 #002f19 #002311 #001609",
  red: "#ffd8d3 #ffc4bc #ffafa5 #f7867a #e65f55 #d3302d #aa2321 #831615 #5e0a0a #4c0506 #3b0203 #2a0001",
};

function scale(prefix: string, keys: readonly number[], hexes: string): [string, Color][] {
  return hexes.split(" ").map((hex, i) => [`${prefix}-${keys[i]}`, { hex }]);
}

export const palette = Object.fromEntries<Color>([
  ...Object.entries(hues).flatMap(([hue, hexes]) => scale(hue, steps, hexes)),
  ["gray-0", { hex: "#fafafa" }],
  ["white", { hex: "#fff" }],
  ["black", { hex: "#000" }],
  ["brand", { hex: "#0f2b46" }],
  ["transparent", { hex: "#fff", alpha: 0 }],
  ...opacities.map((alpha): [string, Color] => [`opacity-light-${alpha}`, { hex: "#000", alpha }]),
  ...opacities.map((alpha): [string, Color] => [`opacity-dark-${alpha}`, { hex: "#fff", alpha }]),
  ["opacity-debug-25", { hex: "#6d5cd8", alpha: 25 }],
  ["opacity-debug-100", { hex: "#6d5cd8" }],
  ...Object.entries(rebrandHues).flatMap(([hue, hexes]) => scale(`rebrand-${hue}`, rebrandSteps, hexes)),
  ["rebrand-gray-0", { hex: "#fff" }],
  ["rebrand-gray-100", { hex: "#000" }],
  ["rebrand-transparent", { hex: "#fff", alpha: 0 }],
]) as Record<PaletteName, Color>;
