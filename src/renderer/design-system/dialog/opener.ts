import { useRef } from "react";

const DOUBLE_CLICK_MS = 500;

/** What had the focus when the dialog opened: as a rule the button that has opened it. */
export function useOpener() {
  const opener = useRef<{ element: Element | null; openedAt: number }>({ element: null, openedAt: 0 });

  /** The primitive knows only triggers of its own, and our dialogs have none. */
  const returnFocus = {
    onOpenAutoFocus() {
      opener.current = { element: document.activeElement, openedAt: performance.now() };
    },
    onCloseAutoFocus(event: Event) {
      event.preventDefault();
      if (opener.current.element instanceof HTMLElement) opener.current.element.focus();
    },
  };

  /** Otherwise a double click would open the dialog and close it again. */
  function isSecondClick({ clientX, clientY }: PointerEvent): boolean {
    const { element, openedAt } = opener.current;
    // Without the focus anywhere, the dialog has opened by itself.
    if (!element || element === document.body || performance.now() - openedAt > DOUBLE_CLICK_MS) return false;
    const { left, right, top, bottom } = element.getBoundingClientRect();
    return clientX >= left && clientX <= right && clientY >= top && clientY <= bottom;
  }

  return { returnFocus, isSecondClick };
}
