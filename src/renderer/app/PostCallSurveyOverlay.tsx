import { useTranslation } from "react-i18next";
import { Dialog, DialogContent, Text } from "../design-system";
import { dismissSurvey, openSurvey, useUiStore } from "../stores/uiStore";

export function PostCallSurveyOverlay() {
  const { t } = useTranslation();
  const address = useUiStore((state) => state.surveyUrl);
  if (address === null) return null;
  return (
    <Dialog open onOpenChange={dismissSurvey}>
      <DialogContent
        size="narrow"
        title={t("postCallSurvey.title")}
        ariaCloseLabel={t("postCallSurvey.dismissAria")}
        primaryAction={{
          label: t("postCallSurvey.takeSurvey"),
          variant: "primary",
          onClick: () => openSurvey(address),
        }}
        secondaryAction={{ label: t("postCallSurvey.maybeLater"), onClick: dismissSurvey }}
      >
        <Text>{t("postCallSurvey.body")}</Text>
        <Text variant="small" color="muted">
          {t("postCallSurvey.duration")}
        </Text>
      </DialogContent>
    </Dialog>
  );
}
