/*
 * Renders text in an element of the caller's choice, a p by default, with its looks chosen by
 * variants. Looks and element are independent: the variant "heading-2" alone still gives a p, so a
 * real heading also needs `as`.
 */
import type { ElementType, ReactNode } from "react";
import { cva, type VariantProps } from "../classNames";
import type { PropsWithElement } from "../elementProps";

const textVariants = cva("Text", {
  variants: {
    variant: {
      "heading-1": "as-heading-1",
      "heading-2": "as-heading-2",
      "heading-3": "as-heading-3",
      "heading-4": "as-heading-4",
      "heading-5": "as-heading-5",
      "heading-6": "as-heading-6",
      large: "as-body-large",
      body: "as-body-default",
      small: "as-body-small",
      xsmall: "as-body-xsmall",
    },
    color: {
      default: "with-color-default",
      muted: "with-color-muted",
      danger: "with-color-danger",
      success: "with-color-success",
    },
    truncate: { true: "is-truncated oui-truncate" },
    center: { true: "is-centered" },
  },
  defaultVariants: { variant: "body", color: "default" },
});

interface OwnProps extends VariantProps<typeof textVariants> {
  children?: ReactNode;
  "data-testid"?: string;
}

export type TextProps<As extends ElementType = "p"> = PropsWithElement<OwnProps, As>;

export function Text<As extends ElementType = "p">(props: TextProps<As>) {
  // The cast sets the type parameter to its default so that the props can be taken apart; it does
  // nothing at run time. The variant props are removed here so that they do not land on the
  // element as attributes.
  const { as, variant, color, truncate, center, className, ...elementProps } = props as TextProps;
  const Element = (as as ElementType) ?? "p";
  return (
    <Element
      {...elementProps}
      data-oui-component="Text"
      className={textVariants({ variant, color, truncate, center, className })}
    />
  );
}
