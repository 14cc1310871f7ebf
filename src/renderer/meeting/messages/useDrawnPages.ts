import { useEffect, useState } from "react";

/** How many of the newest pages are drawn: one at first, and another whenever the page is idle. */
export function useDrawnPages(pageCount: number): number {
  const [drawn, setDrawn] = useState(1);
  useEffect(() => {
    if (drawn >= pageCount) return;
    const idle = requestIdleCallback(() => setDrawn(drawn + 1), { timeout: 100 });
    return () => cancelIdleCallback(idle);
  }, [drawn, pageCount]);
  return drawn;
}
