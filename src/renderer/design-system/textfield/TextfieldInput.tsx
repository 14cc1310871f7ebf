/*
 * Draws the input of a text field with its icon, prefix, suffix and chevron, and with buttons that
 * clear the value or reveal a password. The id, size and states come from the field's context, and
 * the one state kept here is whether a password is visible. Clearing is left to the caller.
 */
import { type ComponentPropsWithRef, type ReactNode, useState } from "react";
import { SIZE_CLASSES } from "../button/Button";
import { cn, cva } from "../classNames";
import type { IconName } from "../icon/artwork";
import { Icon } from "../icon/Icon";
import { captionId, useTextfieldContext } from "./fieldContext";

const inputVariants = cva("TextfieldInput", {
  variants: {
    size: SIZE_CLASSES,
    isError: { true: "is-error" },
    isSuccess: { true: "is-success" },
    disabled: { true: "is-disabled" },
  },
  defaultVariants: { size: "medium" },
});

/**
 * The native prefix and size attributes are dropped, because here prefix is any node and the size
 * comes from the context.
 */
export interface TextfieldInputProps extends Omit<ComponentPropsWithRef<"input">, "prefix" | "size"> {
  /**
   * The clear button depends on this prop, so an input that has only a defaultValue never shows
   * it.
   */
  value?: string;
  icon?: { name: IconName; accessibleName?: string };
  prefix?: ReactNode;
  suffix?: ReactNode;
  withChevron?: boolean;
  /** Offers a button that clears the value while there is one; the caller empties it in `onClear`. */
  isClearable?: boolean;
  onClear?: () => void;
  clearButtonAriaLabel?: string;
  clearButtonTestId?: string;
  visibilityButtonAriaLabel?: string;
  visibilityButtonTestId?: string;
  "data-testid"?: string;
}

export function TextfieldInput(props: TextfieldInputProps) {
  const { type = "text", icon, prefix, suffix, withChevron, isClearable, onClear, ...others } = props;
  // The button props are taken out so that the rest can be spread on the input element.
  const { clearButtonAriaLabel, clearButtonTestId, visibilityButtonAriaLabel, visibilityButtonTestId, ...inputProps } =
    others;
  // The field's id, required flag and aria attributes are set before the caller's props are
  // spread, so props on the input win over them. The class, type and disabled state come after the
  // spread and cannot be replaced that way.
  const field = useTextfieldContext();
  const [isVisible, setVisible] = useState(false);
  // Looks at the type the caller asked for and not at the one rendered, so the visibility button
  // stays while the password is shown as text.
  const isPassword = type === "password";
  // Either side can disable the input, and neither can enable it against the other: a disabled
  // field with disabled={false} here stays disabled.
  const disabled = Boolean(field.disabled || props.disabled);

  return (
    <div className={inputVariants({ ...field, disabled })}>
      <div className="__container">
        {icon && (
          <span className="__icon-start">
            <Icon {...icon} size="tiny" />
          </span>
        )}
        {prefix && <span className="__prefix">{prefix}</span>}
        <input
          id={field.id}
          required={field.required}
          aria-describedby={captionId(field.id)}
          aria-invalid={field.isError || undefined}
          {...inputProps}
          className={cn("__input", props.className)}
          type={isPassword && isVisible ? "text" : type}
          disabled={disabled}
        />
        {isClearable && props.value && !isPassword && !disabled && (
          <FieldButton
            part="__clear-button"
            icon="XCircle"
            label={clearButtonAriaLabel}
            testId={clearButtonTestId}
            onPress={() => onClear?.()}
          />
        )}
        {suffix && <span className="__suffix">{suffix}</span>}
        {withChevron && (
          <span className="__chevron">
            <Icon name="ChevronDown" size="tiny" />
          </span>
        )}
        {isPassword && (
          <FieldButton
            part="__toggle-visibility"
            icon={isVisible ? "Eye" : "EyeSlash"}
            label={visibilityButtonAriaLabel}
            testId={visibilityButtonTestId}
            onPress={() => setVisible(!isVisible)}
          />
        )}
      </div>
    </div>
  );
}

interface FieldButtonProps {
  /**
   * Class name of the button.
   */
  part: string;
  icon: IconName;
  label?: string;
  testId?: string;
  onPress: () => void;
}

/** A button inside the field's box, outside the tab order. */
function FieldButton({ part, icon, label, testId, onPress }: FieldButtonProps) {
  return (
    <button
      type="button"
      className={part}
      tabIndex={-1}
      aria-label={label}
      // A button without a name helps only those who see it.
      aria-hidden={label ? undefined : true}
      data-testid={testId}
      // The focus stays in the field, so that typing can go on.
      onMouseDown={(event) => event.preventDefault()}
      onClick={(event) => {
        // Stops default actions such as following an enclosing link; the event itself still
        // reaches outer handlers.
        event.preventDefault();
        onPress();
      }}
    >
      <Icon name={icon} size="tiny" />
    </button>
  );
}
