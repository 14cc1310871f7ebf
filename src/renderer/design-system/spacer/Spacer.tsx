import { Slot } from "radix-ui";
import type { ElementType, ReactNode } from "react";
import { cn } from "../classNames";
import type { PropsWithElement } from "../elementProps";
import { useDesignSystem } from "../provider/context";
import { type Responsive, responsiveClasses, type SpacerValues, spacerProperties } from "./values";

interface OwnProps extends SpacerValues {
  /** Gives the box's looks to the one child element in place of an element of its own. */
  asChild?: boolean;
  direction?: Responsive<"row" | "column">;
  align?: Responsive<"start" | "center" | "end" | "stretch" | "baseline">;
  justify?: Responsive<"start" | "center" | "end" | "between" | "around" | "evenly">;
  wrap?: boolean;
  /** What breakpoints are measured on: the window, or the nearest enclosing component. */
  scope?: "page" | "component";
  debug?: boolean;
  debugColor?: string;
  children?: ReactNode;
  "data-testid"?: string;
  "data-oui-component"?: string;
}

export type SpacerProps<As extends ElementType = "div"> = PropsWithElement<OwnProps, As>;

/** The layout box: padding, sizes, and a flex column as soon as a flex prop is given. */
export function Spacer<As extends ElementType = "div">(props: SpacerProps<As>) {
  const design = useDesignSystem();
  const {
    as,
    asChild,
    className,
    style,
    padding,
    paddingInline,
    paddingBlock,
    gap,
    width,
    maxWidth,
    height,
    ...others
  } = props as SpacerProps;
  const { direction, align, justify, wrap, scope, debug = design.debug, debugColor, ...elementProps } = others;
  const Element = asChild ? Slot.Root : ((as as ElementType) ?? "div");
  const isFlex = [direction, align, justify, gap, wrap].some((value) => value !== undefined);

  return (
    <Element
      data-oui-component="Spacer"
      {...elementProps}
      className={cn(
        "Spacer",
        isFlex && "Spacer--flex",
        responsiveClasses("direction", direction),
        responsiveClasses("align", align),
        responsiveClasses("justify", justify),
        wrap && "Spacer--wrap",
        scope === "component" && "Spacer--scope-component",
        debug && "Spacer--debug",
        className,
      )}
      style={{
        ...spacerProperties({ padding, paddingInline, paddingBlock, gap, width, maxWidth, height }),
        ...(debugColor && { "--spacer-debug-color": debugColor }),
        ...style,
      }}
    />
  );
}
Spacer.displayName = "Spacer";
