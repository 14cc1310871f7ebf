import { useCallback, useMemo, useState } from "react";
import { useResizeObserver } from "../../design-system";
import { fittingNameCount } from "./fittingNames";

/** How many of the names have room in the line that `line` is attached to. */
export function useFittingNames(names: string[]) {
  const { refCallback, width = 0 } = useResizeObserver();
  const [font, setFont] = useState("");
  const line = useCallback(
    (element: HTMLElement | null) => {
      refCallback(element);
      if (element) setFont(getComputedStyle(element).font);
    },
    [refCallback],
  );
  const shown = useMemo(() => (names.length > 1 ? fittingNameCount(names, width, font) : 1), [names, width, font]);
  return { line, shown };
}
