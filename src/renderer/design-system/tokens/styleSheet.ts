import { type Color, type PaletteName, palette } from "./palette.ts";
import { scaleTokens, type Tokens } from "./scales.ts";
import { type Pair, semanticColors } from "./semanticColors.ts";
import { themes } from "./themes.ts";

/**
 * The custom properties as a style sheet. Colours stay unregistered: `light-dark()` in them then resolves on the element
 * that uses them; a registered colour would be settled once, on the root element.
 */
export function tokenStyleSheet(): string {
  const colors = { ...paletteTokens(), ...colorTokens(semanticPairs()) };
  return [
    rule(":root", { ...colors, ...scaleTokens }),
    ...Object.entries(themes).map(([name, theme]) =>
      rule(`:root[data-oui-theme="${name}"]`, { ...colorTokens(theme.colors), ...theme.tokens }),
    ),
  ].join("\n");
}

/** Names the semantic colours for the utility classes of the pages: `bg-surface`, `text-muted`, `border-default`. */
export function utilityTheme(): string {
  const namespace = { background: "background-color", text: "text-color", border: "border-color" } as const;
  const lines = Object.keys(semanticPairs()).map((name) => {
    const [role = "", ...rest] = name.split("-");
    const variable =
      role in namespace ? `${namespace[role as keyof typeof namespace]}-${rest.join("-")}` : `color-${name}`;
    return `  --${variable}: var(--oui-color-${name});`;
  });
  const hues = (Object.keys(palette) as PaletteName[]).filter((name) =>
    /^(?!rebrand|opacity)[a-z]+(-\d+)?$/.test(name),
  );
  return `@theme inline {\n${[...hues.map((name) => `  --color-${name}: var(--oui-color-${name});`), ...lines].join("\n")}\n}`;
}

function rule(selector: string, tokens: Tokens): string {
  const lines = Object.entries(tokens).map(([name, value]) => `  --oui-${name}: ${value};`);
  return `${selector} {\n${lines.join("\n")}\n}`;
}

function semanticPairs(): Record<string, Pair> {
  const roles = Object.entries<Record<string, Pair>>(semanticColors);
  return Object.fromEntries(
    roles.flatMap(([role, names]) => Object.entries(names).map(([n, pair]) => [`${role}-${n}`, pair])),
  );
}

function paletteTokens(): Tokens {
  const tokens: Tokens = {};
  for (const [name, color] of Object.entries(palette)) {
    tokens[`color-${name}`] = color.alpha === undefined ? color.hex : `rgb(${channels(color)} / ${color.alpha}%)`;
    Object.assign(tokens, companions(name, color));
  }
  return tokens;
}

function colorTokens(pairs: Partial<Record<string, Pair>>): Tokens {
  const tokens: Tokens = {};
  for (const [name, pair] of Object.entries(pairs)) {
    if (!pair) continue;
    const [light, dark] = typeof pair === "string" ? [pair, pair] : pair;
    const value = (color: PaletteName) => `var(--oui-color-${color})`;
    tokens[`color-${name}`] = light === dark ? value(light) : `light-dark(${value(light)}, ${value(dark)})`;
    Object.assign(tokens, companions(name, palette[light]));
  }
  return tokens;
}

/** The light value without its alpha, for rules that set an alpha of their own. */
function companions(name: string, color: Color): Tokens {
  return { [`color-${name}-hex`]: color.hex, [`color-${name}-rgb-x`]: channels(color) };
}

function channels({ hex }: Color): string {
  const digits = hex.length === 4 ? hex.slice(1).replace(/./g, "$&$&") : hex.slice(1);
  return [0, 2, 4].map((i) => Number.parseInt(digits.slice(i, i + 2), 16)).join(" ");
}
