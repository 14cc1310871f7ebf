import { useTranslation } from "react-i18next";
import { Button } from "../../design-system";
import { desktop } from "../../desktop";
import { setMeetingNotifications, setShowStatusPill, usePreferencesStore } from "../../stores/preferencesStore";
import { SettingsGroup } from "../SettingsGroup";
import { SettingsRow } from "../SettingsRow";
import { SettingsSwitch } from "../SettingsSwitch";

export function NotificationsGroup() {
  const { t } = useTranslation();
  const { meetingNotifications, showStatusPill } = usePreferencesStore((state) => state.preferences);
  return (
    <SettingsGroup title={t("settings.notifications.group")}>
      <SettingsSwitch
        label={t("settings.notifications.meetingDetected.label")}
        description={t("settings.notifications.meetingDetected.description")}
        checked={meetingNotifications}
        onChange={setMeetingNotifications}
      />
      <TestNotificationRow disabled={!meetingNotifications} />
      <SettingsSwitch
        label={t("settings.notifications.statusPill.label")}
        description={t("settings.notifications.statusPill.description")}
        checked={showStatusPill}
        onChange={setShowStatusPill}
      />
    </SettingsGroup>
  );
}

function TestNotificationRow({ disabled }: { disabled: boolean }) {
  const { t } = useTranslation();
  const send = (
    <Button size="small" disabled={disabled} onClick={() => desktop()?.previewNotification("teams-auto-detect")}>
      {t("settings.notifications.test.action")}
    </Button>
  );
  return (
    <SettingsRow
      label={t("settings.notifications.test.label")}
      description={t("settings.notifications.test.description")}
      control={send}
    />
  );
}
