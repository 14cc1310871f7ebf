import { useTranslation } from "react-i18next";
import { Button, Text } from "../design-system";
import { setTelemetryOptOut } from "../stores/preferencesStore";
import { StepHeading, StepLayout, type StepMoves } from "./StepLayout";

/** Asks whether the application may report. Nothing is reported without a yes. */
export function DiagnosticsStep({ onBack, onContinue }: StepMoves) {
  const { t } = useTranslation();
  const answer = (optOut: boolean) => () => {
    setTelemetryOptOut(optOut);
    onContinue();
  };
  const answers = (
    <>
      <Button onClick={answer(true)}>{t("onboarding.diagnostics.no")}</Button>
      <Button variant="primary" onClick={answer(false)}>
        {t("onboarding.diagnostics.yes")}
      </Button>
    </>
  );
  return (
    <StepLayout onBack={onBack} nav={answers}>
      <StepHeading>{t("onboarding.diagnostics.title")}</StepHeading>
      <Text>{t("settings.privacy.diagnostics.description")}</Text>
    </StepLayout>
  );
}
