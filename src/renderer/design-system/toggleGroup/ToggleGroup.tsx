import { ToggleGroup as Primitive } from "radix-ui";
import type { ReactNode, Ref } from "react";
import { SIZE_CLASSES } from "../button/Button";
import { cva } from "../classNames";
import { Icon, type IconProps } from "../icon/Icon";

const toggleGroupVariants = cva("ToggleGroup", { variants: { size: SIZE_CLASSES } });

export interface ToggleGroupOption {
  value: string;
  label: ReactNode;
  icon?: IconProps;
  disabled?: boolean;
  "data-testid"?: string;
}

export interface ToggleGroupProps {
  options: ToggleGroupOption[];
  value?: string;
  defaultValue?: string;
  onValueChange?: (value: string) => void;
  ariaLabel?: string;
  orientation?: "horizontal" | "vertical";
  loop?: boolean;
  size?: keyof typeof SIZE_CLASSES;
  ref?: Ref<HTMLDivElement>;
  "data-testid"?: string;
}

/** A segmented control with exactly one option selected. */
export function ToggleGroup(props: ToggleGroupProps) {
  const { options, value, defaultValue, onValueChange, ariaLabel, size = "medium", ...primitiveProps } = props;
  const { orientation = "horizontal" } = props;
  return (
    <Primitive.Root
      {...primitiveProps}
      type="single"
      data-oui-component="ToggleGroup"
      className={toggleGroupVariants({ size })}
      orientation={orientation}
      aria-label={ariaLabel}
      value={value}
      defaultValue={value === undefined ? (defaultValue ?? options[0]?.value) : undefined}
      // Pressing the selected option again reports an empty value: nothing was chosen.
      onValueChange={(chosen) => chosen && onValueChange?.(chosen)}
    >
      {options.map(({ label, icon, ...option }) => (
        <Primitive.Item key={option.value} {...option} className="__item">
          {icon && <Icon {...icon} />}
          {label}
        </Primitive.Item>
      ))}
    </Primitive.Root>
  );
}
