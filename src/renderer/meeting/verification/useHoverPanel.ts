import { useEffect, useRef, useState } from "react";

/** Long enough for the pointer's way from the badge to the panel. */
const LEAVE_MS = 300;

/** Opens a panel when the pointer or the focus comes to its badge, and closes it when the pointer has left both. */
export function useHoverPanel() {
  const [isOpen, setOpen] = useState(false);
  const element = useRef<HTMLButtonElement>(null);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isReturningFocus = useRef(false);
  useEffect(() => () => clearTimeout(leaving.current), []);

  const surroundings = {
    onPointerEnter: () => clearTimeout(leaving.current),
    onPointerLeave: ({ currentTarget }: React.PointerEvent) => {
      leaving.current = setTimeout(() => {
        // Whoever is in the panel with the keyboard stays there.
        if (!currentTarget.contains(document.activeElement)) setOpen(false);
      }, LEAVE_MS);
    },
  };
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

  return { isOpen, setOpen, surroundings, badge, panel };
}
