import { WindowSlot } from "./floatingWindow";

/** What the log calls the subtitles' window. */
export const WINDOW_NAME = "transcriptOverlay";

/** The window with the subtitles, which the other modules of its name look after. */
export const overlay = new WindowSlot();

/** Whether the subtitles may show. Whoever closes them gets the playback pill instead, until the meeting ends. */
export type OverlayIntent = "auto" | "hidden";

let overlayIntent: OverlayIntent = "auto";

export const getOverlayIntent = () => overlayIntent;

export function setOverlayIntent(intent: OverlayIntent): void {
  overlayIntent = intent;
}
