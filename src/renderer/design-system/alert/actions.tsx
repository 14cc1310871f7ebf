import type { ReactElement, ReactNode } from "react";
import { Button, type ButtonProps } from "../button/Button";
import { cn } from "../classNames";
import type { IconName } from "../icon/artwork";
import { Icon } from "../icon/Icon";

/** A button as alerts and dialogs take it. */
export interface Action extends Omit<ButtonProps, "name" | "children"> {
  label?: ReactNode;
  /** An icon beside the label. */
  name?: IconName;
  accessibleName?: string;
  /** The icon's side of the label. */
  position?: "left" | "right";
  /** In a dialog's footer: the button closes the dialog as well. */
  isCloseAction?: boolean;
}

export function renderActionButton(action: Action): ReactElement {
  const { label, name, accessibleName, position = "left", isCloseAction, ...buttonProps } = action;
  const icon = name && <Icon name={name} size="small" accessibleName={accessibleName} />;
  return (
    <Button {...buttonProps}>
      {position === "left" && icon}
      {label}
      {position === "right" && icon}
    </Button>
  );
}

export interface ActionFooterProps extends Omit<React.ComponentPropsWithRef<"div">, "children"> {
  primaryAction?: Action;
  secondaryAction?: Action;
  tertiaryAction?: Action;
  /** Wraps the button of a close action. */
  renderClose?: (button: ReactElement) => ReactNode;
  "data-testid"?: string;
}

/** The row of up to three actions at the foot of a dialog. */
export function ActionFooter(props: ActionFooterProps) {
  const { primaryAction, secondaryAction, tertiaryAction, className, renderClose, ...elementProps } = props;
  const slots = Object.entries({ primary: primaryAction, secondary: secondaryAction, tertiary: tertiaryAction });
  if (!slots.some(([, action]) => action)) return null;
  return (
    <div {...elementProps} className={cn("ActionFooter", className)}>
      {slots.map(([slot, action]) => {
        if (!action) return null;
        const button = renderActionButton(action);
        return (
          <div key={slot} className={`__action ${slot}`}>
            {action.isCloseAction && renderClose ? renderClose(button) : button}
          </div>
        );
      })}
    </div>
  );
}
ActionFooter.displayName = "ActionFooter";
