import type { BotStatus, DiduvStatus, VcaStateSnapshot } from "../../common/meeting";

/** What floats above the other windows during a meeting. */
export type FloatingSurface = "none" | "overlay" | "pill";

const SHOWABLE_BOT_STATUSES: readonly BotStatus[] = ["connected", "paused"];

/** Whether a meeting is far enough along for subtitles: the bot is in it, and no access code is asked for. */
export function canShowTranscriptOverlay(isConnected: boolean, state: VcaStateSnapshot | null): boolean {
  if (!isConnected || !state || !SHOWABLE_BOT_STATUSES.includes(state.botStatus)) return false;
  return state.codeVerificationOptional || ["verified", "skipped"].includes(state.codeVerificationState);
}

/** Subtitles while the user looks at another window, and the pill for whoever has closed them. */
export function chooseFloatingSurface(ready: boolean, focused: boolean, wantSubtitles: boolean): FloatingSurface {
  if (!ready || focused) return "none";
  return wantSubtitles ? "overlay" : "pill";
}

export interface SurfaceActions {
  hideOverlay(): void;
  hidePill(): void;
  showOverlay(): void;
  showPill(playbackActive: boolean): void;
}

/** Applies the choice. One surface goes before the other comes. */
export function syncFloatingSurfaces(
  ready: boolean,
  focused: boolean,
  wantSubtitles: boolean,
  { playbackActive }: DiduvStatus,
  actions: SurfaceActions,
): void {
  switch (chooseFloatingSurface(ready, focused, wantSubtitles)) {
    case "overlay":
      actions.hidePill();
      actions.showOverlay();
      break;
    case "pill":
      actions.hideOverlay();
      actions.showPill(playbackActive);
      break;
    case "none":
      actions.hideOverlay();
      actions.hidePill();
  }
}
