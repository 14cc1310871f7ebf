import type { SVGProps } from "react";
import { cva } from "../classNames";

const loadingIndicatorVariants = cva("LoadingIndicator", {
  variants: {
    size: { tiny: "as-tiny", small: "as-small", medium: "as-medium", large: "as-large" },
    isInline: { true: "is-inline" },
  },
  defaultVariants: { size: "small" },
});

const LOADING_INDICATOR_VIEWBOX = "0 0 24 24";

/** A full ring, and the quarter of it that runs round. */
const LOADING_INDICATOR_PATHS = {
  track: "M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20Zm0 2a8 8 0 1 1 0 16 8 8 0 0 1 0-16Z",
  arc: "M12 2a10 10 0 0 1 10 10h-2a8 8 0 0 0-8-8Z",
};

export interface LoadingIndicatorProps extends SVGProps<SVGSVGElement> {
  isInline?: boolean;
  size?: "tiny" | "small" | "medium" | "large";
  "data-testid"?: string;
}

export function LoadingIndicator({ isInline, size, className, ...props }: LoadingIndicatorProps) {
  return (
    // biome-ignore lint/a11y/noSvgWithoutTitle: the caller names it, or it is decoration.
    <svg
      data-oui-component="LoadingIndicator"
      aria-hidden={props["aria-label"] ? undefined : true}
      role={props["aria-label"] ? "img" : undefined}
      className={loadingIndicatorVariants({ size, isInline, className })}
      viewBox={LOADING_INDICATOR_VIEWBOX}
      width={24}
      height={24}
      {...props}
    >
      <path className="__stroke-light" d={LOADING_INDICATOR_PATHS.track} />
      <path className="__stroke-dark" d={LOADING_INDICATOR_PATHS.arc} />
    </svg>
  );
}
