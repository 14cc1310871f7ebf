/** Tokens that are no colours: name after `--oui-` and value, in groups. */
export type Tokens = Record<string, string>;

const rem = (px: number) => `${Number((px / 16).toFixed(5))}rem`;
const reference = (name: string) => `var(--oui-${name})`;

export const namedSpacing = {
  none: "0",
  px: "0.0625rem",
  xs: "0.125rem",
  s: "0.25rem",
  m: "0.5rem",
  l: "0.75rem",
  xl: "1rem",
  "2xl": "1.25rem",
  "3xl": "1.5rem",
  "4xl": "2rem",
  "5xl": "2.5rem",
  "7xl": "5rem",
  "8xl": "6rem",
};

type SpacingKey = keyof typeof namedSpacing;

/** Pixel names refer to the named key, so that a theme which changes the key reaches them too. */
const numericSpacing = {
  0: "none",
  1: "px",
  2: "xs",
  4: "s",
  6: 6,
  8: "m",
  10: 10,
  12: "l",
  16: "xl",
  20: "2xl",
  24: "3xl",
  32: "4xl",
  36: 36,
  40: "5xl",
  80: "7xl",
  96: "8xl",
  300: 300,
  320: 320,
  560: 560,
  600: 600,
} satisfies Record<number, SpacingKey | number>;

/** The pixel sizes that have a spacing token. */
export type SpacingNumber = keyof typeof numericSpacing;

const withoutNegative: (SpacingKey | number)[] = ["none", "8xl", 0, 96, 300, 320, 560, 600];

export function spacingTokens(spacing: Partial<Record<SpacingKey, string>>): Tokens {
  const tokens: Tokens = {};
  for (const [key, value] of Object.entries(spacing)) {
    tokens[`spacing-${key}`] = value;
    if (!withoutNegative.includes(key as SpacingKey)) tokens[`spacing-negative-${key}`] = `-${value}`;
  }
  return tokens;
}

function numericSpacingTokens(): Tokens {
  const tokens: Tokens = {};
  for (const [n, target] of Object.entries<SpacingKey | number>(numericSpacing)) {
    const named = typeof target === "string";
    tokens[`spacing-${n}`] = named ? reference(`spacing-${target}`) : rem(target);
    if (withoutNegative.includes(Number(n))) continue;
    tokens[`spacing-negative-${n}`] = named ? reference(`spacing-negative-${target}`) : rem(-target);
  }
  return tokens;
}

function dimensionTokens(): Tokens {
  const pixels = [0, 1, 2, 4, 8, 12, 14, 16, 20, 24, 28, 32, 36, 40, 48, 64, 80, 96, 300, 320, 560, 600, 9999];
  const tokens: Tokens = { "dimension-0-06": rem(0.06) };
  for (const n of pixels) {
    tokens[`dimension-${n}`] = rem(n);
    tokens[`dimension-negative-${n}`] = rem(-n);
  }
  for (const n of [0.2, 0.36, 0.64]) tokens[`dimension-negative-${String(n).replace(".", "-")}`] = rem(-n);
  return tokens;
}

/** Step: font size, line height and letter spacing in rem. */
export const typeScale = {
  "heading-1": [2, 2.25, -0.04],
  "heading-2": [1.5, 1.75, -0.0225],
  "heading-3": [1.25, 1.5, -0.0125],
  "heading-4": [1, 1.5, 0],
  "heading-5": [0.875, 1.25, 0],
  "heading-6": [0.75, 1, 0.00375],
  "body-l": [1.25, 1.75, -0.0125],
  "body-m": [1, 1.5, 0],
  "body-s": [0.875, 1.25, 0],
  "body-xs": [0.75, 1, 0.00375],
} as const;

function typographyTokens(): Tokens {
  const tokens: Tokens = {
    "font-family-roboto": "Roboto",
    "font-family-inter": "Inter",
    "typography-font-family-default": "Roboto",
    "typography-font-weight-regular": "400",
    "typography-font-weight-semibold": "600",
    "weight-400": "400",
    "weight-600": "600",
  };
  for (const [step, [size, lineHeight, spacing]] of Object.entries(typeScale)) {
    tokens[`typography-${step}-font-size`] = `${size}rem`;
    tokens[`typography-${step}-line-height`] = `${lineHeight}rem`;
    tokens[`typography-${step}-letter-spacing`] = spacing ? `${spacing}rem` : "0";
  }
  return tokens;
}

export const radii = {
  none: "0",
  xs: "0.125rem",
  s: "0.25rem",
  m: "0.5rem",
  l: "0.75rem",
  xl: "1rem",
  full: "624.938rem",
};

function shapeTokens(): Tokens {
  const aliases = { 0: "none", 2: "xs", 4: "s", 6: "m", 8: "m", 12: "l", 16: "l", full: "full" };
  const tokens: Tokens = {};
  for (const [key, value] of Object.entries(radii)) tokens[`radius-${key}`] = value;
  for (const [n, key] of Object.entries(aliases)) tokens[`border-radius-${n}`] = reference(`radius-${key}`);
  return {
    ...tokens,
    "border-width-default": "0.0625rem",
    "border-width-thick": "0.125rem",
    "border-width-1": reference("border-width-default"),
    "border-width-2": reference("border-width-thick"),
  };
}

function shadowTokens(): Tokens {
  const shadows = {
    s: ["0", "0.0625rem", "0.25rem", "0", "rgb(0 0 0 / 10%)"],
    m: ["0", "0.125rem", "1rem", "0.0625rem", "rgb(0 0 0 / 10%)"],
    l: ["0", "0.5rem", "2rem", "0.0625rem", "rgb(0 0 0 / 15%)"],
  };
  const parts = ["offset-x", "offset-y", "blur", "spread", "color"];
  const tokens: Tokens = {};
  for (const [size, values] of Object.entries(shadows)) {
    for (const [i, value] of values.entries()) tokens[`drop-shadow-${size}-${parts[i]}`] = value;
  }
  return tokens;
}

export const scaleTokens: Tokens = {
  ...spacingTokens(namedSpacing),
  ...numericSpacingTokens(),
  ...dimensionTokens(),
  ...typographyTokens(),
  ...shapeTokens(),
  ...shadowTokens(),
  "z-index-base": "0",
  "z-index-sticky": "100",
  "z-index-dropdown": "1000",
  "z-index-modal": "1100",
  "z-index-popover-on-modal": "1200",
  "z-index-toast": "1300",
  "z-index-tooltip": "1400",
  "control-hover": reference("color-background-action-basic-hover"),
  "control-pressed": reference("color-background-action-basic-pressed"),
};
