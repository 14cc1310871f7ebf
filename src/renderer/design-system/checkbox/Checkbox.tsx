import { Checkbox as Primitive } from "radix-ui";
import { type ReactNode, type Ref, useId } from "react";
import { cn, cva } from "../classNames";
import { Icon } from "../icon/Icon";
import { Spacer, type SpacerProps } from "../spacer/Spacer";
import { Caption } from "../text/Caption";

const checkboxVariants = cva("Checkbox", {
  variants: {
    size: { small: "as-small", medium: "as-medium" },
    disabled: { true: "is-disabled" },
    isError: { true: "is-error" },
  },
});

export interface CheckboxProps extends Pick<SpacerProps, "padding" | "debug"> {
  id?: string;
  name?: string;
  checked?: boolean;
  defaultChecked?: boolean;
  disabled?: boolean;
  required?: boolean;
  value?: string;
  label?: ReactNode;
  /** Keeps the label for assistive technology only. */
  labelHidden?: boolean;
  tabIndex?: number;
  description?: ReactNode;
  errorMessage?: ReactNode;
  size?: "small" | "medium";
  onCheckedChange?: (checked: boolean) => void;
  ref?: Ref<HTMLButtonElement>;
  "data-testid"?: string;
}

export function Checkbox(props: CheckboxProps) {
  const { label, labelHidden, description, errorMessage, size = "medium", padding, debug, ...inputProps } = props;
  const { disabled, required, onCheckedChange } = props;
  const generatedId = useId();
  const id = props.id ?? generatedId;
  const describedBy = [description && `${id}-desc`, errorMessage && `${id}-error`].filter(Boolean).join(" ");

  return (
    <Spacer data-oui-component="Checkbox" padding={padding} debug={debug}>
      <div className={checkboxVariants({ size, disabled, isError: Boolean(errorMessage) })}>
        <div className="__control">
          <Primitive.Root
            {...inputProps}
            id={id}
            className="__input"
            aria-describedby={describedBy || undefined}
            onCheckedChange={(checked) => onCheckedChange?.(checked === true)}
          >
            <Primitive.Indicator className="__indicator">
              <Icon name="Check" size="tiny" />
            </Primitive.Indicator>
          </Primitive.Root>
          <div className="__content">
            <label htmlFor={id} className={cn("__label", labelHidden && "sr-only")}>
              {label}
              {required && <span className="__required">*</span>}
            </label>
            {description && (
              <span id={`${id}-desc`} className="__description">
                {description}
              </span>
            )}
          </div>
        </div>
        {errorMessage && (
          <Caption variant="error" role="alert" id={`${id}-error`}>
            {errorMessage}
          </Caption>
        )}
      </div>
    </Spacer>
  );
}
