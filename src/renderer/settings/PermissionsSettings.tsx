/*
 * Lists three macOS permissions, each with a badge once granted or else a button that leads
 * towards granting it. The snapshot comes from a polling hook, so a change made in the system's
 * settings shows up here without a press. The buttons come from one hook that holds what has been
 * asked and whether a request is running, and which asks for a fresh snapshot after the audio
 * request. Until the first snapshot arrives, the rows stand without a control.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import type { PermissionsSnapshot } from "../../common/accounts";
import { Badge, Button, Text } from "../design-system";
import { desktop } from "../desktop";
import { useMacPermissions } from "../permissions/useMacPermissions";
import { SettingsGroup } from "./SettingsGroup";
import { SettingsRow } from "./SettingsRow";

/** What macOS has allowed the application, and a way to each permission that is missing. */
export function PermissionsSettings() {
  const { t } = useTranslation();
  const { permissions, refresh } = useMacPermissions({ poll: true });
  const controls = usePermissionControls(refresh);
  return (
    <div>
      <SettingsGroup title={t("permissions.group")}>
        {(["accessibility", "screenRecording", "fullDiskAccess"] as const).map((name) => (
          <SettingsRow
            key={name}
            label={t(`permissions.${name}.label`)}
            description={t(`permissions.${name}.description`)}
            control={permissions && (permissions[name] === "granted" ? <GrantedBadge /> : controls[name](permissions))}
          />
        ))}
      </SettingsGroup>
      <Text variant="small" color="muted" className="mt-2">
        {t("permissions.restartHint")}
      </Text>
    </div>
  );
}

/** One control for each permission that isn't granted. The system asks at most once; then only its settings help. */
function usePermissionControls(refresh: () => Promise<void>) {
  const { t } = useTranslation();
  // Shared by the accessibility and screen recording buttons: while the audio request runs, both
  // are disabled.
  const [busy, setBusy] = useState(false);
  // Kept for as long as this view is mounted. After that the button offers to ask again.
  const [askedAccessibility, setAskedAccessibility] = useState(false);

  function askAccessibility(): void {
    // The first press asks the system and the second opens its settings, since the label has
    // changed to match by then.
    if (askedAccessibility) desktop()?.openAccessibilitySettings();
    else desktop()?.requestAccessibility();
    setAskedAccessibility(true);
  }

  async function askAudioCapture(): Promise<void> {
    setBusy(true);
    try {
      const status = await desktop()?.requestAudioCapture();
      // Not awaited, so a denial opens the settings at once instead of after the next snapshot.
      void refresh();
      if (status === "denied") desktop()?.openScreenRecordingSettings();
    } catch {
      // The row goes on offering to ask.
    } finally {
      // Runs after a failed request too; otherwise both buttons would stay disabled.
      setBusy(false);
    }
  }

  const [allow, openSettings] = [t("permissions.allow"), t("permissions.openSettings")];
  return {
    accessibility: () => (
      <Action label={askedAccessibility ? openSettings : allow} busy={busy} onPress={askAccessibility} />
    ),
    // A known denial leads straight to the settings. Any other status that isn't granted still
    // offers to ask.
    screenRecording: ({ screenRecording }: PermissionsSnapshot) =>
      screenRecording === "denied" ? (
        <Action label={openSettings} onPress={() => desktop()?.openScreenRecordingSettings()} />
      ) : (
        <Action label={allow} busy={busy} onPress={() => void askAudioCapture()} />
      ),
    // There is no request to make for this one, so its button goes to the settings from the start.
    fullDiskAccess: () => <Action label={openSettings} onPress={() => desktop()?.openFullDiskAccessSettings()} />,
  };
}

function GrantedBadge() {
  const { t } = useTranslation();
  return (
    <Badge size="small" variant="success">
      {t("permissions.granted")}
    </Badge>
  );
}

const Action = ({ label, busy = false, onPress }: { label: string; busy?: boolean; onPress: () => void }) => (
  <Button variant="primary" size="small" disabled={busy} onClick={onPress}>
    {label}
  </Button>
);
