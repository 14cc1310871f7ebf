import type { VcaStateSnapshot } from "../../common/meeting";
import type { DesktopTextKey } from "../i18n/mainText";

type StatusKey = Extract<DesktopTextKey, `tray.status.${string}`>;

/** An access code that the meeting insists on has not been given yet. */
function waitsForAccessCode({ codeVerificationState, codeVerificationOptional }: VcaStateSnapshot): boolean {
  return !codeVerificationOptional && (codeVerificationState === "unverified" || codeVerificationState === "pending");
}

/** Which text the menu's header shows. */
export function getStatusLabel(isConnected: boolean, vca: VcaStateSnapshot | null): StatusKey {
  if (!vca) return isConnected ? "tray.status.connecting" : "tray.status.disconnected";
  if (waitsForAccessCode(vca)) return "tray.status.waitingForAccessCode";
  if (vca.isTranslationPaused) return "tray.status.paused";
  switch (vca.botStatus) {
    case "pending":
      return "tray.status.waitingForBot";
    case "connected":
      return vca.conferenceStateStatus === "stateProcessingAudioNoHost"
        ? "tray.status.connectedNoHost"
        : "tray.status.connected";
    case "paused":
      return "tray.status.paused";
    case "unavailable":
      return "tray.status.botUnavailable";
    case "ended":
      return "tray.status.ended";
    default:
      return "tray.status.disconnected";
  }
}

export type TrayIconState = "disconnected" | "connecting" | "connected";

/** The icon for a meeting's new state, or null to leave it as it is. */
export function trayIconStateFor(vca: VcaStateSnapshot, isConnected: boolean): TrayIconState | null {
  const { botStatus, conferenceStateStatus } = vca;
  if (botStatus === "connected" && conferenceStateStatus === "stateProcessingAudio") return "connected";
  if (botStatus === "not_present" && !isConnected) return "disconnected";
  if (botStatus === "pending" || botStatus === "not_present" || waitsForAccessCode(vca)) return "connecting";
  if (botStatus === "connected") return "connected";
  if (botStatus === "ended" || botStatus === "unavailable") return "disconnected";
  return null;
}
