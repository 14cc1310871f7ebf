import { useTranslation } from "react-i18next";
import { Dialog, DialogContent, Text } from "../../design-system";

interface ConfirmDialogProps {
  open: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

/** Asks before the user goes on without a permission that translating needs. */
export function ConfirmDialog({ open, onClose, onConfirm }: ConfirmDialogProps) {
  const { t } = useTranslation();
  const cancel = t("common:action.cancel");
  return (
    <Dialog open={open} onOpenChange={onClose}>
      <DialogContent
        size="narrow"
        title={t("onboarding.permissions.confirmTitle")}
        ariaCloseLabel={cancel}
        primaryAction={{ label: t("onboarding.permissions.confirmContinue"), variant: "primary", onClick: onConfirm }}
        secondaryAction={{ label: cancel, onClick: onClose }}
      >
        <Text>{t("onboarding.permissions.confirmBody")}</Text>
      </DialogContent>
    </Dialog>
  );
}
