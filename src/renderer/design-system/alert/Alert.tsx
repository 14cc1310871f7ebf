import { type ReactNode, useEffect } from "react";
import { Button } from "../button/Button";
import { cn, cva } from "../classNames";
import type { IconName } from "../icon/artwork";
import { Icon } from "../icon/Icon";
import { type Action, renderActionButton } from "./actions";

const alertVariants = cva("Alert as-body-small", {
  variants: { type: { info: "as-info", success: "as-success", warning: "as-warning", error: "as-error" } },
});

const ALERT_ICONS = {
  info: "InformationCircle",
  success: "CheckCircle",
  warning: "ExclamationTriangle",
  error: "ExclamationCircle",
} as const;

export interface AlertProps {
  type?: keyof typeof ALERT_ICONS;
  message?: ReactNode;
  iconName?: IconName;
  hideIcon?: boolean;
  /** Puts the actions beside the message instead of under it. */
  inline?: boolean;
  primaryAction?: Action;
  secondaryAction?: Action;
  closeAction?: Action;
  "data-testid"?: string;
}

export function Alert(props: AlertProps) {
  const { type = "info", message, iconName, hideIcon, inline, primaryAction, secondaryAction, closeAction } = props;
  useEscape(closeAction?.onClick as (() => void) | undefined);

  const actions = (primaryAction || secondaryAction) && (
    <div className={cn("__actions", inline && "is-inline")}>
      {secondaryAction && renderActionButton({ variant: "ghost", size: "small", ...secondaryAction })}
      {primaryAction && renderActionButton({ variant: "ghost", size: "small", ...primaryAction })}
    </div>
  );
  return (
    <div
      data-oui-component="Alert"
      data-testid={props["data-testid"]}
      className={alertVariants({ type })}
      role={type === "error" ? "alert" : "status"}
    >
      {!hideIcon && (
        <div className="__icon">
          <Icon name={iconName ?? ALERT_ICONS[type]} size="small" />
        </div>
      )}
      <div className="__message">
        {message}
        {!inline && actions}
      </div>
      {inline && actions}
      {closeAction?.["aria-label"] && <CloseButton {...closeAction} />}
    </div>
  );
}

function CloseButton({ label, name, accessibleName, position, isCloseAction, ...props }: Action) {
  return (
    <div className="__close">
      <Button {...props} variant="ghost" size="small">
        <Icon name="XMark" size="small" />
      </Button>
    </div>
  );
}

/** Escape closes the alert wherever the focus is, unless something nearer has used the key. */
function useEscape(close: ((event: KeyboardEvent) => void) | undefined) {
  useEffect(() => {
    if (!close) return;
    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key === "Escape" && !event.defaultPrevented) close(event);
    };
    document.addEventListener("keydown", onKeyDown);
    return () => document.removeEventListener("keydown", onKeyDown);
  }, [close]);
}
