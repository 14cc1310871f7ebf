import type { WebContents } from "electron";

/** Runs what a page is to hear: at once, or when the page has loaded and had a moment to start listening. */
export function onceStarted(page: Pick<WebContents, "isLoading" | "once">, isNew: boolean, run: () => void): void {
  if (!isNew && !page.isLoading()) run();
  else page.once("did-finish-load", () => setTimeout(run, isNew ? 500 : 300));
}
