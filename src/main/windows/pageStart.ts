import type { WebContents } from "electron";

/** Whether the main window's page listens, and what it is to hear once it does. */
let isListening = false;
const waiting: (() => void)[] = [];

/** The page says that it listens by asking for its initial state, and stops when it is gone. */
export function setPageListening(listens: boolean): void {
  isListening = listens;
  if (listens) for (const run of waiting.splice(0)) run();
}

/** Runs what a page is to hear: at once, or when the page has loaded and had a moment to start listening. */
export function onceStarted(page: Pick<WebContents, "isLoading" | "once">, isNew: boolean, run: () => void): void {
  // A busy machine needs longer than that moment, and a meeting's link would be lost.
  const tell = () => {
    if (isListening) run();
    else waiting.push(run);
  };
  if (!isNew && !page.isLoading()) tell();
  else page.once("did-finish-load", () => setTimeout(tell, isNew ? 500 : 300));
}
