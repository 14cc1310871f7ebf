import type { ComponentPropsWithRef } from "react";
import { cva, type VariantProps } from "../classNames";
import type { IconName } from "../icon/artwork";
import { Icon } from "../icon/Icon";

const badgeVariants = cva("Badge", {
  variants: {
    variant: {
      success: "as-success",
      danger: "as-danger",
      warning: "as-warning",
      info: "as-info",
      neutral: "as-neutral",
      beta: "as-beta",
    },
    size: { small: "as-small", medium: "as-medium", large: "as-large" },
  },
  defaultVariants: { variant: "success", size: "large" },
});

export interface BadgeProps extends VariantProps<typeof badgeVariants>, ComponentPropsWithRef<"span"> {
  /** Shows this icon alone, without the children. */
  iconName?: IconName;
  "data-testid"?: string;
}

export function Badge({ variant, size, iconName, children, className, ...props }: BadgeProps) {
  return (
    <span {...props} data-oui-component="Badge" className={badgeVariants({ variant, size, className })}>
      {iconName ? (
        <span className="is-icon-only">
          <Icon name={iconName} size="tiny" />
        </span>
      ) : (
        children
      )}
    </span>
  );
}
