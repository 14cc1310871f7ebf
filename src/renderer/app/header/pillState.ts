import type { BadgeProps } from "../../design-system";
import type { SessionState } from "../../session/sessionState";

interface PillState {
  variant: NonNullable<BadgeProps["variant"]>;
  label:
    | "error"
    | "paused"
    | "connected"
    | "waitingForCode"
    | "connecting"
    | "unavailable"
    | "ended"
    | "waitingForPermissions"
    | "joiningCall"
    | "waitingInLobby";
}

/** What the header says about the meeting bot, or null when there is nothing to say. The first condition that holds wins. */
export function statusPillState({ error, phase, vcaState, isConnectionGone }: SessionState): PillState | null {
  if (error) return { variant: "danger", label: "error" };
  if (phase === "idle") return null;
  if (isConnectionGone) return { variant: "warning", label: "connecting" };
  if (vcaState?.isTranslationPaused) return { variant: "neutral", label: "paused" };
  if (phase === "awaiting_code") return { variant: "warning", label: "waitingForCode" };
  switch (vcaState?.botStatus) {
    case "not_present":
      return { variant: "warning", label: "connecting" };
    case "pending":
      if (vcaState.conferenceStateStatus !== "stateWaitBot")
        return { variant: "warning", label: "waitingForPermissions" };
      return {
        variant: "warning",
        label: vcaState.botJoinPhase === "inWaitingRoom" ? "waitingInLobby" : "joiningCall",
      };
    case "connected":
      return { variant: "success", label: "connected" };
    case "paused":
      return { variant: "neutral", label: "paused" };
    case "unavailable":
      return { variant: "danger", label: "unavailable" };
    case "ended":
      return { variant: "danger", label: "ended" };
    default:
      return phase === "connecting" ? { variant: "warning", label: "connecting" } : null;
  }
}
