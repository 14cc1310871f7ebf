import type { PaletteName } from "./palette.ts";
import { radii, spacingTokens, type Tokens } from "./scales.ts";
import { type Pair, type SemanticName, semanticColors } from "./semanticColors.ts";

export interface TokenTheme {
  colors: Partial<Record<SemanticName, Pair>>;
  tokens: Tokens;
}

const hueInSecondPalette: Record<string, string> = { purple: "indigo", yellow: "amber" };
const stepInSecondPalette: Record<string, number> = {
  50: 10,
  100: 15,
  200: 20,
  300: 30,
  400: 40,
  500: 60,
  600: 70,
  700: 80,
  800: 85,
  900: 90,
};

/** The colour of the second palette that stands for one of the first; translucent colours have none and stay. */
function rebranded(name: PaletteName): PaletteName {
  if (name === "white" || name === "gray-0") return "rebrand-gray-0";
  if (name === "black") return "rebrand-gray-100";
  if (name === "brand") return "rebrand-indigo-85";
  if (name === "transparent") return "rebrand-transparent";
  const [hue = "", step = ""] = name.split("-");
  if (hue === "opacity") return name;
  return `rebrand-${hueInSecondPalette[hue] ?? hue}-${stepInSecondPalette[step]}` as PaletteName;
}

function rebrandedColors(): TokenTheme["colors"] {
  const colors: Record<string, Pair> = {};
  for (const [role, names] of Object.entries(semanticColors)) {
    for (const [name, pair] of Object.entries<Pair>(names)) {
      colors[`${role}-${name}`] = typeof pair === "string" ? rebranded(pair) : [rebranded(pair[0]), rebranded(pair[1])];
    }
  }
  return colors;
}

/** Alternative token sets, chosen with `data-oui-theme` on the root element; each overrides part of the default one. */
export const themes: Record<string, TokenTheme> = {
  debug: {
    colors: {
      "background-app": "opacity-debug-25",
      "background-surface": ["purple-50", "purple-900"],
      "background-surface-raised": ["purple-100", "purple-800"],
      "background-action-primary": "purple-500",
      "background-action-primary-hover": "purple-600",
      "background-action-primary-pressed": "purple-700",
      "border-default": ["purple-300", "purple-500"],
      "border-action-basic-default": ["purple-400", "purple-400"],
    },
    tokens: Object.fromEntries(Object.keys(radii).map((key) => [`radius-${key}`, "0"])),
  },
  helix: {
    colors: {
      "background-surface-secondary": ["gray-0", "gray-900"],
      "background-surface-canvas-secondary": ["gray-0", "gray-900"],
      "background-surface-neutral": ["gray-100", "gray-700"],
      "background-surface-neutral-hover": ["gray-200", "gray-600"],
      "background-surface-neutral-pressed": ["gray-300", "gray-500"],
      "background-surface-neutral-muted": ["gray-50", "gray-800"],
      "background-surface-neutral-muted-hover": ["gray-100", "gray-700"],
      "background-surface-neutral-muted-pressed": ["gray-200", "gray-600"],
      "border-default": ["gray-100", "gray-800"],
    },
    tokens: {},
  },
  rebranding: {
    colors: rebrandedColors(),
    tokens: {
      ...spacingTokens({ xs: "0.25rem", l: "1rem", "2xl": "1.5rem", "4xl": "2.5rem", "8xl": "5rem" }),
      "radius-xs": "0.25rem",
      "radius-l": "1rem",
      "typography-font-family-default": "Inter",
    },
  },
};
