import { useRef, useState } from "react";

/** Opens a panel when the pointer or the focus comes to its badge. It stays until it is closed. */
export function useHoverPanel() {
  const [isOpen, setOpen] = useState(false);
  const element = useRef<HTMLButtonElement>(null);
  const isReturningFocus = useRef(false);

  const badge = {
    ref: element,
    onPointerEnter: () => setOpen(true),
    onFocus: () => {
      if (!isReturningFocus.current) setOpen(true);
    },
  };

  /** The panel takes a focus inside it away when it closes. Back on the badge, that must not open it again. */
  function returnFocus(event: Event): void {
    event.preventDefault();
    if (document.activeElement !== document.body) return;
    isReturningFocus.current = true;
    element.current?.focus();
    isReturningFocus.current = false;
  }

  const panel = {
    // The pointer that opens the panel must not take the focus from where the user is.
    onOpenAutoFocus: (event: Event) => event.preventDefault(),
    onCloseAutoFocus: returnFocus,
    // The badge is outside the panel, and the very focus that opens it would close it again.
    onInteractOutside: (event: Event) => {
      if (element.current?.contains(event.target as Node)) event.preventDefault();
    },
  };

  return { isOpen, setOpen, badge, panel };
}
