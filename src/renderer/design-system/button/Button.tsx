import type { ElementType, MouseEvent, ReactNode } from "react";
import { cva, type VariantProps } from "../classNames";
import type { PropsWithElement } from "../elementProps";
import { addTruncationWrapper, isOnlyIcon } from "./children";
import { LoadingIndicator } from "./LoadingIndicator";

/** Shared by the components that come in these two sizes. */
export const SIZE_CLASSES = { small: "as-small", medium: "as-medium" } as const;

const buttonVariants = cva("Button", {
  variants: {
    variant: { basic: "as-basic", primary: "as-primary", ghost: "as-ghost", danger: "as-danger", link: "as-link" },
    size: SIZE_CLASSES,
    fullWidth: { true: "as-full-width" },
    isActive: { true: "is-active" },
    isDisabled: { true: "is-disabled" },
    isLoading: { true: "is-loading" },
    isIconOnly: { true: "is-icon-only" },
    isTruncated: { true: "is-truncated" },
  },
  defaultVariants: { variant: "basic", size: "medium" },
});

const contentVariants = cva("__content", {
  variants: {
    justify: {
      start: "with-content-start",
      end: "with-content-end",
      spaceBetween: "with-content-space-between",
      center: "with-content-center",
    },
  },
  defaultVariants: { justify: "center" },
});

interface OwnProps {
  children?: ReactNode;
  variant?: VariantProps<typeof buttonVariants>["variant"];
  size?: keyof typeof SIZE_CLASSES;
  fullWidth?: boolean;
  isActive?: boolean;
  isDisabled?: boolean;
  isLoading?: boolean;
  isTruncated?: boolean;
  /** Seen from the children; set it for an icon that is not the design system's own. */
  isIconOnly?: boolean;
  justify?: VariantProps<typeof contentVariants>["justify"];
  "data-testid"?: string;
}

export type ButtonProps<As extends ElementType = "button"> = PropsWithElement<OwnProps, As>;

export function Button<As extends ElementType = "button">(props: ButtonProps<As>) {
  // Which props belong to the element depends on `as`; inside, they are handled as a button's.
  const { as, children, variant, size, fullWidth, isActive, isTruncated, justify, className, ...rest } =
    props as ButtonProps;
  const { isLoading, isDisabled, isIconOnly = isOnlyIcon(children), onClick, disabled, ...elementProps } = rest;
  const Element = (as as ElementType) ?? "button";
  const isUnavailable = Boolean(disabled || isDisabled || isLoading);

  const handleClick = (event: MouseEvent<HTMLButtonElement>) => {
    if (isUnavailable) event.preventDefault();
    else onClick?.(event);
  };

  const looks = { variant, size, fullWidth, isActive, isLoading, isIconOnly, isTruncated };
  return (
    <Element
      {...elementProps}
      {...(Element === "button" && { type: elementProps.type ?? "button", disabled: isUnavailable })}
      data-oui-component="Button"
      className={buttonVariants({ ...looks, isDisabled: isDisabled || disabled, className })}
      onClick={handleClick}
    >
      {isLoading && (
        <span className="__spinner" aria-live="polite">
          <LoadingIndicator />
        </span>
      )}
      <span className={contentVariants({ justify })}>{isTruncated ? addTruncationWrapper(children) : children}</span>
    </Element>
  );
}
Button.displayName = "Button";
