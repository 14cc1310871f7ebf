/*
 * Renders a small line of text, with an icon in front of it for the error and success variants.
 * The variant picks both the class and the icon, so a new one needs an entry in each of the two
 * tables.
 */
import type { ReactNode, Ref } from "react";
import { cva } from "../classNames";
import { Icon } from "../icon/Icon";

const captionVariants = cva("Caption as-body-small", {
  variants: { variant: { default: "as-default", error: "as-error", success: "as-success" } },
});

/**
 * Undefined means that no icon is drawn.
 */
const icons = { default: undefined, error: "ExclamationCircle", success: "CheckCircle" } as const;

export interface CaptionProps {
  variant?: keyof typeof icons;
  id?: string;
  role?: string;
  children?: ReactNode;
  ref?: Ref<HTMLSpanElement>;
  "data-testid"?: string;
}

/** A field's hint or error line. */
export function Caption({ variant = "default", children, ...props }: CaptionProps) {
  const icon = icons[variant];
  return (
    <span {...props} data-oui-component="Caption" className={captionVariants({ variant })}>
      {icon && <Icon name={icon} size="tiny" />}
      {children}
    </span>
  );
}
