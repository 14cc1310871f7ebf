import i18next from "i18next";
import type { MuteResult } from "../../common/meeting";

const MUTE_CODES = ["permission_required", "helper_unavailable", "app_not_found", "audio_session_idle"];

/** The meeting application may still begin to play: asking again helps. */
export const isMuteTargetUnavailable = (code: string | undefined): boolean =>
  code === "audio_session_idle" || code === "app_not_found";

/** The log holds only codes of our own. */
export const safeMuteCode = (code: string | undefined): string =>
  code !== undefined && MUTE_CODES.includes(code) ? code : "unknown";

export const muteOutcome = (result: MuteResult): string => (result.success ? result.kind : safeMuteCode(result.code));

export function muteFailureMessage(code: string | undefined, app: string): string {
  if (code === "permission_required") return i18next.t("notifications.audioPermissionRequiredBody");
  if (code === "helper_unavailable") return i18next.t("notifications.audioHelperBlockedBody");
  return i18next.t("notifications.audioMuteFailedBody", { app });
}
