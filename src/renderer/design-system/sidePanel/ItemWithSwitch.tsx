/*
 * Sets a button and a switch side by side and lets a press on the button, or on the empty area
 * round the switch, toggle the switch. The row keeps no checked state: it finds the switch's
 * element and clicks it, so the change takes the switch's usual way to the caller.
 */
import { type MouseEvent, useRef } from "react";
import { Button } from "../button/Button";
import { cn } from "../classNames";
import { Switch, type SwitchProps } from "../switch/Switch";
import { useSidePanelContext } from "./context";
import { CollapsedRow, isShown, RowIcon, type RowProps, RowTexts } from "./Item";

export interface SidePanelItemWithSwitchProps extends RowProps {
  switchProps?: SwitchProps;
}

/** A row with a switch at its end. Without a press handler of its own the row toggles the switch. */
export function ItemWithSwitch(props: SidePanelItemWithSwitchProps) {
  const {
    iconName,
    title,
    description,
    isDisabled = false,
    content,
    switchProps = {},
    onClick,
    ...buttonProps
  } = props;
  const { expanded } = useSidePanelContext();
  const switchContainer = useRef<HTMLDivElement>(null);
  // With a press handler, or a switch that cannot change, nothing is forwarded. While presses are
  // forwarded the button also leaves the tab order, and the keyboard meets the switch alone.
  const rowToggles = !onClick && !isDisabled && !switchProps.disabled && !switchProps.readOnly;
  // Read here for the hover class; both still reach the button through `rowProps`.
  const { variant = "basic", isActive } = buttonProps;
  const rowProps = { size: "small", ...buttonProps, isDisabled, onClick } as const;

  // A collapsed row renders no switch, so only the caller's `onClick` answers a press.
  if (!expanded) return <CollapsedRow {...rowProps} className="SidePanelItemWithSwitch" iconName={iconName} />;

  const toggle = () => {
    // Depends on the switch rendering an element of this role; without one nothing happens. The
    // focus is set by hand because a scripted click does not move it.
    const element = switchContainer.current?.querySelector<HTMLElement>('[role="switch"]');
    element?.focus();
    element?.click();
  };
  // The click that `toggle` makes bubbles through here too. Its target is the switch and not the
  // empty area, so it does not toggle a second time.
  const toggleFromEmptyArea = (event: MouseEvent<HTMLElement>) => {
    // A press on the switch or its label comes by here as well, and has toggled it already.
    const isEmptyArea = event.target === event.currentTarget || isSwitchContainer(event.target);
    if (rowToggles && isEmptyArea) toggle();
  };
  const hasRowHover = rowToggles && variant === "basic" && !isActive;
  return (
    <div
      className={cn(
        "SidePanelItemWithSwitch",
        isShown(description) && "with-description",
        hasRowHover && "with-row-hover",
      )}
    >
      <Button {...rowProps} fullWidth justify="start" {...(rowToggles && { tabIndex: -1, onClick: toggle })}>
        <span className="__left-content">
          <RowIcon name={iconName} />
          <span className="__content-group">
            <RowTexts description={description}>
              <span className="__title oui-truncate">{title}</span>
            </RowTexts>
          </span>
        </span>
        {content}
      </Button>
      {/* biome-ignore lint/a11y/noStaticElementInteractions lint/a11y/useKeyWithClickEvents: the switch in it has both. */}
      <div ref={switchContainer} className="__switch-container" onClick={toggleFromEmptyArea}>
        <Switch
          disabled={isDisabled}
          {...switchProps}
          label={switchProps.label ?? title}
          showLabel={Boolean(switchProps.label) && (switchProps.showLabel ?? true)}
        />
      </div>
    </div>
  );
}

/**
 * Looks at the pressed element itself and not at its ancestors, so a press on something inside
 * that container does not count.
 */
const isSwitchContainer = (target: EventTarget) => target instanceof Element && target.matches(".Switch__container");
