import { type ReactNode, useId } from "react";
import { useTranslation } from "react-i18next";
import { Button, LineIcon, Switch, Text, ToggleGroup } from "../design-system";
import { setDiduvStylePreference, usePreferencesStore } from "../stores/preferencesStore";
import { StepHeading, StepLayout, type StepMoves } from "./StepLayout";

/** How others hear the user's translated voice. Each change is saved at once. */
export function DiduvStyleStep({ onBack, onContinue }: StepMoves) {
  const { t } = useTranslation();
  const next = (
    <Button variant="primary" onClick={onContinue}>
      {t("onboarding.diduvStyle.continue")}
    </Button>
  );
  return (
    <StepLayout onBack={onBack} nav={next}>
      <div className="flex items-center gap-3">
        <span className="round-icon size-10">
          <LineIcon name="AudioLines" size={20} />
        </span>
        <StepHeading>{t("onboarding.diduvStyle.title")}</StepHeading>
      </div>
      <div className="flex flex-col gap-4">
        <Text variant="small">{t("onboarding.diduvStyle.intro")}</Text>
        <VoiceChoice />
      </div>
    </StepLayout>
  );
}

function VoiceChoice() {
  const { t } = useTranslation();
  const { speakerMatch, fallbackDiduv } = usePreferencesStore(({ preferences }) => preferences.diduvStylePreference);
  const id = useId();
  const voices = (["female", "male"] as const).map((value) => ({ value, label: t(`onboarding.diduvStyle.${value}`) }));
  return (
    <>
      <Row label={<label htmlFor={id}>{t("onboarding.diduvStyle.speakerMatchLabel")}</label>}>
        <Switch id={id} checked={speakerMatch} onCheckedChange={(on) => setDiduvStylePreference(on, fallbackDiduv)} />
      </Row>
      <Row label={t("onboarding.diduvStyle.fallbackLabel")}>
        <ToggleGroup
          size="small"
          ariaLabel={t("onboarding.diduvStyle.fallbackLabel")}
          options={voices}
          value={fallbackDiduv}
          onValueChange={(voice) => setDiduvStylePreference(speakerMatch, voice === "female" ? "female" : "male")}
        />
      </Row>
      <Text variant="small" color="muted">
        {t(speakerMatch ? "onboarding.diduvStyle.fallbackExplainerOn" : "onboarding.diduvStyle.fallbackExplainerOff")}
      </Text>
    </>
  );
}

const Row = ({ label, children }: { label: ReactNode; children: ReactNode }) => (
  <div className="flex items-center justify-between gap-4">
    <Text as="span" variant="small">
      {label}
    </Text>
    {children}
  </div>
);
