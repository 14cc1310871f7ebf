/*
 * Asks for confirmation before all settings are reset, and warns about a running meeting. Its
 * owner holds the open state; cancelling, dismissing and confirming all report back through
 * onClose.
 */
import { useTranslation } from "react-i18next";
import { Dialog, DialogContent, Text } from "../../design-system";
import { resetAllSettings } from "../../stores/preferencesStore";

/** The main process asks once more before it forgets anything. */
export function ResetDialog({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { t } = useTranslation();
  const cancel = t("common:action.cancel");
  // Closes this dialog before asking for the reset, so that it doesn't linger while the next
  // question is up.
  const reset = () => {
    onClose();
    resetAllSettings();
  };
  return (
    <Dialog open={open} onOpenChange={onClose}>
      <DialogContent
        title={t("settings.resetDialog.title")}
        a11yDescription={t("settings.resetDialog.a11yDescription")}
        ariaCloseLabel={cancel}
        primaryAction={{ label: t("settings.resetDialog.confirm"), variant: "danger", onClick: reset }}
        secondaryAction={{ label: cancel, onClick: onClose }}
      >
        <Text>{t("settings.resetDialog.body")}</Text>
        <Text color="muted">{t("settings.resetDialog.activeMeetingWarning")}</Text>
      </DialogContent>
    </Dialog>
  );
}
