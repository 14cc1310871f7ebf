import { useTranslation } from "react-i18next";
import logo from "../pictures/wordmark.svg";
import { orvelLogin } from "../stores/authStore";
import { DiagnosticsStep } from "./DiagnosticsStep";
import { DiduvStyleStep } from "./DiduvStyleStep";
import { EtiquetteStep } from "./EtiquetteStep";
import { MeetingAppStep } from "./meetingApp/MeetingAppStep";
import { OnboardingStepper } from "./OnboardingStepper";
import { PermissionsStep } from "./permissions/PermissionsStep";
import { SignInStep } from "./SignInStep";
import type { StepMoves } from "./StepLayout";
import { STEP_LABEL_KEYS, type StepName } from "./steps";
import { handleFinish, useMeetingApp, useOnboarding } from "./useOnboarding";
import "./onboarding.css";

/** The first start, step by step, in place of the whole window. */
export function OnboardingView() {
  const { t } = useTranslation();
  const { steps, current, position, next, back } = useOnboarding();
  const labels = steps.map((name) => ({ name, label: t(`onboarding.stepper.step.${STEP_LABEL_KEYS[name]}`) }));
  return (
    <main className="onboarding">
      <div className="window-drag h-10 shrink-0" />
      <div className="__column">
        <img className="__logo" src={logo} alt={t("onboarding.logoAlt")} draggable={false} />
        <OnboardingStepper steps={labels} activeIndex={position} />
        <Step name={current} onContinue={next} onBack={back} />
      </div>
    </main>
  );
}

interface StepProps extends StepMoves {
  name: StepName;
}

function Step({ name, ...moves }: StepProps) {
  const app = useMeetingApp();
  switch (name) {
    case "sign-in":
      return <SignInStep onStartOrvelLogin={orvelLogin} />;
    case "meeting-app":
      return <MeetingAppStep {...moves} {...app} />;
    case "permissions":
      return <PermissionsStep {...moves} />;
    case "diduv-style":
      return <DiduvStyleStep {...moves} />;
    case "etiquette":
      return <EtiquetteStep {...moves} />;
    case "diagnostics":
      return <DiagnosticsStep {...moves} onContinue={handleFinish} />;
  }
}
