import { useTranslation } from "react-i18next";
import { LineIcon } from "../design-system";

interface StepperProps {
  steps: { name: string; label: string }[];
  activeIndex: number;
}

/** Shows how far the user has come. Steps are reached one at a time, so nothing here can be pressed. */
export function OnboardingStepper({ steps, activeIndex }: StepperProps) {
  const { t } = useTranslation();
  return (
    <ol className="stepper" aria-label={t("onboarding.stepper.aria")}>
      {steps.map(({ name, label }, index) => {
        const state = index < activeIndex ? "done" : index === activeIndex ? "current" : "upcoming";
        return (
          <li key={name} data-state={state} aria-current={state === "current" ? "step" : undefined}>
            <span className="__mark" aria-hidden>
              {state === "done" ? <LineIcon name="Check" size={14} strokeWidth={3} /> : <span className="__dot" />}
            </span>
            {label}
          </li>
        );
      })}
    </ol>
  );
}
