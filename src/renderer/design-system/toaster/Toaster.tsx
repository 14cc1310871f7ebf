import { useEffect, useState } from "react";
import { createPortal } from "react-dom";
import { Toaster as Host, type ToasterProps as HostProps } from "sonner";
import { Icon } from "../icon/Icon";
import { useTheme } from "../provider/colorScheme";

export { toast } from "sonner";

const toastClasses = {
  toast: "Toast__toast",
  title: "Toast__title",
  description: "Toast__description",
  actionButton: "Toast__action-button",
  cancelButton: "Toast__cancel-button",
  closeButton: "Toast__close-button",
  icon: "Toast__icon",
};

const icons = {
  success: <Icon name="CheckCircle" size="small" />,
  error: <Icon name="ExclamationCircle" size="small" />,
  warning: <Icon name="ExclamationTriangle" size="small" />,
  info: <Icon name="InformationCircle" size="small" />,
  close: <Icon name="XMark" size="tiny" />,
};

export interface ToasterProps extends HostProps {
  /** Names the close buttons for a screen reader. */
  closeAriaLabel?: string;
  "data-testid"?: string;
}

/**
 * Shows the toasts raised with `toast`. It stands at the end of the document, because the page root is a stacking
 * context of its own, and dialogs would cover everything in it.
 */
export function Toaster({ "data-testid": testId, closeAriaLabel, ...props }: ToasterProps) {
  const { resolvedTheme = "light" } = useTheme();
  const setHost = useTestId(testId);
  return createPortal(
    <Host
      ref={setHost}
      className="Toast"
      style={{ zIndex: "var(--oui-z-index-toast)" }}
      theme={resolvedTheme}
      position="bottom-right"
      richColors
      icons={icons}
      toastOptions={{ classNames: toastClasses, closeButtonAriaLabel: closeAriaLabel }}
      {...props}
    />,
    document.body,
  );
}

/** The host passes no attributes on, so the test id is set on its element. */
function useTestId(testId: string | undefined) {
  const [host, setHost] = useState<HTMLElement | null>(null);
  useEffect(() => {
    if (testId) host?.setAttribute("data-testid", testId);
    else host?.removeAttribute("data-testid");
  }, [host, testId]);
  return setHost;
}
