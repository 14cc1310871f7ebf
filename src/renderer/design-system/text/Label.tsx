/*
 * Renders a label element with an optional asterisk and an optional information button with a
 * tooltip. The button stands beside the label element and not in it, so pressing it does not
 * activate the bound field, and its name does not become part of the field's name.
 */
import { Tooltip as TooltipPrimitive } from "radix-ui";
import type { ComponentPropsWithRef, ReactNode } from "react";
import { cn, cva } from "../classNames";
import { Icon } from "../icon/Icon";
import { Tooltip } from "../tooltip/Tooltip";

const labelVariants = cva("Label", {
  variants: { size: { small: "as-body-small", medium: "as-body-default" } },
  defaultVariants: { size: "medium" },
});

export interface LabelProps extends ComponentPropsWithRef<"label"> {
  size?: "small" | "medium";
  /**
   * Draws the asterisk only; it sets nothing on the field itself.
   */
  required?: boolean;
  /** An explanation behind an information button; shown only when the button has a name. */
  tooltipContent?: ReactNode;
  tooltipTriggerAriaLabel?: string;
  "data-testid"?: string;
}

export function Label(props: LabelProps) {
  // The test id goes to the outer span. The caller's className and the other attributes, such as
  // htmlFor and ref, go to the label element inside it.
  const {
    children,
    size,
    required,
    tooltipContent,
    tooltipTriggerAriaLabel,
    className,
    "data-testid": testId,
    ...labelProps
  } = props;
  return (
    <span data-oui-component="Label" data-testid={testId} className={labelVariants({ size })}>
      {/* biome-ignore lint/a11y/noLabelWithoutControl: bound through the caller's htmlFor. */}
      <label {...labelProps} className={cn("__label-text", className)}>
        {children}
        {required && <span className="__required">*</span>}
      </label>
      {tooltipContent && tooltipTriggerAriaLabel && (
        <TooltipPrimitive.Provider>
          <Tooltip content={tooltipContent} side="right">
            <button type="button" className="__tooltip-button" aria-label={tooltipTriggerAriaLabel}>
              <Icon name="InformationCircle" size="tiny" />
            </button>
          </Tooltip>
        </TooltipPrimitive.Provider>
      )}
    </span>
  );
}
