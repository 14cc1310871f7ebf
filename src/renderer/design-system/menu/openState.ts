import { createContext, useCallback, useContext, useState } from "react";

/** Whether the menu around a trigger is open. */
export const MenuOpenContext = createContext(false);

export const useMenuOpen = () => useContext(MenuOpenContext);

/** Open state that the caller holds when `open` is given, and the menu itself otherwise. */
export function useOpenState(
  controlled: boolean | undefined,
  initial: boolean,
  onOpenChange?: (open: boolean) => void,
) {
  const [own, setOwn] = useState(initial);
  const change = useCallback(
    (open: boolean) => {
      setOwn(open);
      onOpenChange?.(open);
    },
    [onOpenChange],
  );
  return [controlled ?? own, change] as const;
}
