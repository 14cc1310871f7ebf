/*
 * Translates sides that depend on the writing direction into the physical sides that positioning
 * works with.
 */
import { Direction } from "radix-ui";

export type PhysicalSide = "top" | "right" | "bottom" | "left";
export type Side = PhysicalSide | "block-start" | "block-end" | "inline-start" | "inline-end";

const PHYSICAL_SIDES: ReadonlySet<string> = new Set(["top", "right", "bottom", "left"]);

export function logicalSideToPhysical(
  side: Side | undefined,
  direction: "ltr" | "rtl" = "ltr",
): PhysicalSide | undefined {
  // Physical sides pass through unchanged in both directions: "left" stays left in rtl.
  if (side && PHYSICAL_SIDES.has(side)) return side as PhysicalSide;
  switch (side) {
    case "block-start":
      return "top";
    case "block-end":
      return "bottom";
    case "inline-start":
      // In rtl a line starts at the right, so `inline-start` becomes "right".
      return direction === "ltr" ? "left" : "right";
    case "inline-end":
      return direction === "ltr" ? "right" : "left";
    // An absent side stays absent, leaving the default to the caller.
    default:
      return undefined;
  }
}

/** The physical side in the page's writing direction. */
export function usePhysicalSide(side: Side | undefined): PhysicalSide | undefined {
  // The direction comes from the nearest direction provider, so the rules of hooks apply to
  // callers.
  return logicalSideToPhysical(side, Direction.useDirection());
}
