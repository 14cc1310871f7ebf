/*
 * Turns the responsive props of the layout box into what its style sheet reads: sizes become
 * custom properties, and the named choices become class names. Both ways go through perBreakpoint,
 * which brings a single value and an object of breakpoints to the same list of pairs. The names
 * built here must match those the style sheet registers and selects on.
 */
import type { SpacingNumber } from "../tokens/scales";

export const BREAKPOINTS = ["base", "xs", "sm", "md", "lg", "xl"] as const;
type Breakpoint = (typeof BREAKPOINTS)[number];

/** One value, or one for each breakpoint from which it holds. */
export type Responsive<T> = T | Partial<Record<Breakpoint, T>>;

/** Aliases of the layout box. They are larger than the spacing tokens of the same names. */
export const ALIAS_TO_PIXEL = { xs: 4, sm: 8, md: 16, lg: 24, xl: 32 } as const;

export type SpacingValue = SpacingNumber | keyof typeof ALIAS_TO_PIXEL;
export type DimensionValue = SpacingValue | "full";

export interface SpacerValues {
  padding?: Responsive<SpacingValue>;
  paddingInline?: Responsive<SpacingValue>;
  paddingBlock?: Responsive<SpacingValue>;
  gap?: Responsive<SpacingValue>;
  width?: Responsive<DimensionValue>;
  maxWidth?: Responsive<DimensionValue>;
  height?: Responsive<DimensionValue>;
}

const properties: Record<keyof SpacerValues, string> = {
  padding: "--spacer-p",
  paddingInline: "--spacer-pi",
  paddingBlock: "--spacer-pb",
  gap: "--spacer-gap",
  width: "--spacer-w",
  maxWidth: "--spacer-maxw",
  height: "--spacer-h",
};

/** The custom properties that carry the values to the style sheet. */
export function spacerProperties(values: SpacerValues): Record<string, string> {
  const style: Record<string, string> = {};
  for (const [prop, property] of Object.entries(properties)) {
    // A padding of { base: 4, xs: 8 } sets --spacer-p to var(--oui-spacing-4) and --spacer-p-xs to
    // var(--oui-spacing-8).
    for (const [breakpoint, value] of perBreakpoint(values[prop as keyof SpacerValues])) {
      style[breakpoint === "base" ? property : `${property}-${breakpoint}`] = cssValue(value);
    }
  }
  return style;
}

/** One class for each breakpoint given: `Spacer--direction-row`, `Spacer--direction-md-row`. */
export function responsiveClasses(prop: string, value: Responsive<string> | undefined): string[] {
  return perBreakpoint(value).map(([breakpoint, one]) =>
    breakpoint === "base" ? `Spacer--${prop}-${one}` : `Spacer--${prop}-${breakpoint}-${one}`,
  );
}

function perBreakpoint<T extends string | number>(value: Responsive<T> | undefined): [Breakpoint, T][] {
  // Null has the type "object" too, so without this check the lookup below would throw on it.
  if (value === undefined || value === null) return [];
  if (typeof value !== "object") return [["base", value]];
  // An entry that is undefined is left out, so the value of the next smaller breakpoint goes on
  // holding.
  return BREAKPOINTS.flatMap((breakpoint) => {
    const one = value[breakpoint];
    return one === undefined ? [] : [[breakpoint, one] as [Breakpoint, T]];
  });
}

function cssValue(value: DimensionValue): string {
  if (value === "full") return "100%";
  // An alias is looked up first, so "sm" and 8 both give var(--oui-spacing-8).
  return `var(--oui-spacing-${typeof value === "string" ? ALIAS_TO_PIXEL[value] : value})`;
}
