import { createContext, useContext, useLayoutEffect } from "react";

/** Where menus and popovers of a dialog stack: above its panel, below toasts. */
export const MODAL_FLOATING_Z_INDEX = "var(--oui-z-index-popover-on-modal)";

interface DialogLayers {
  floatingZIndex?: string;
  floatingLayer: HTMLElement | null;
}

export const DialogLayerContext = createContext<DialogLayers>({ floatingLayer: null });

/** The stacking order of floating panels; nothing outside a dialog. */
export const useFloatingZIndex = () => useContext(DialogLayerContext).floatingZIndex;

/** The element of the enclosing dialog into which select menus open; null outside a dialog. */
export const useDialogFloatingLayer = () => useContext(DialogLayerContext).floatingLayer;

/** Shows an element above everything else in the window for as long as it is there. */
export function useDialogTopLayer(element: HTMLElement | null) {
  useLayoutEffect(() => {
    if (!element?.showPopover) return;
    // An element that is not attached can't be shown; it then stays an ordinary one.
    attempt(() => element.showPopover());
    return () => attempt(() => element.hidePopover());
  }, [element]);
}

function attempt(call: () => void) {
  try {
    call();
  } catch {
    // See the caller.
  }
}

/** Puts the dialog's stacking order on a floating panel. */
export function floatingStyle(zIndex: string | undefined) {
  return zIndex ? ({ "--oui-floating-z-index": zIndex } as React.CSSProperties) : undefined;
}
