import i18next from "i18next";
import { type MuteResult, safeMuteCode } from "../../common/meeting";

/** The meeting application may still begin to play: asking again helps. */
export const isMuteTargetUnavailable = (code: string | undefined): boolean =>
  code === "audio_session_idle" || code === "app_not_found";

export const muteOutcome = (result: MuteResult): string => (result.success ? result.kind : safeMuteCode(result.code));

export function muteFailureMessage(code: string | undefined, app: string): string {
  if (code === "permission_required") return i18next.t("notifications.audioPermissionRequiredBody");
  if (code === "helper_unavailable") return i18next.t("notifications.audioHelperBlockedBody");
  return i18next.t("notifications.audioMuteFailedBody", { app });
}
