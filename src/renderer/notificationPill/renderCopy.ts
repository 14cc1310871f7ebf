import type { TFunction } from "i18next";
import type { NotificationPillState } from "../../common/ipcContract";

/** What a prompt says, in the interface's language. */
export function renderCopy(
  state: NotificationPillState,
  t: TFunction<"notificationPill">,
): { name: string; prompt: string; primary: string } {
  switch (state.kind) {
    case "teams-auto-detect":
      return {
        name: state.meetingTitle ?? t("teamsAutoDetect.name"),
        prompt: t("teamsAutoDetect.prompt"),
        primary: t("teamsAutoDetect.primary"),
      };
    case "mic-activity":
      return {
        name: t("micActivity.name", { app: state.appDisplayName }),
        prompt: t("micActivity.prompt"),
        primary: t(state.canJoin ? "micActivity.primary" : "micActivity.primaryPasteLink"),
      };
  }
}
