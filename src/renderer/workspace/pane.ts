import type { SessionState } from "../session/sessionState";
import type { UiStoreState } from "../stores/uiStore";

export type Pane = "settings" | "help" | "error" | "connected" | "connecting" | "home";

/** What the workspace shows. Settings and help stay within reach during a meeting, and a failure is told before anything else. */
export function chosenPane({ view, openedMeeting }: UiStoreState, { error, phase }: SessionState): Pane {
  if (view !== "home") return view;
  if (error) return "error";
  if (phase === "connected" || openedMeeting) return "connected";
  return phase === "connecting" || phase === "awaiting_code" ? "connecting" : "home";
}
