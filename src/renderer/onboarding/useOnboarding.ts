import { useState } from "react";
import type { MeetingPlatform } from "../../common/meeting";
import { desktop } from "../desktop";
import { DIDUV_STYLE_GATE, useGate } from "../gates/featureGates";
import { useAuthStore } from "../stores/authStore";
import { finishOnboarding, useUiStore } from "../stores/uiStore";
import { listSteps, type StepName, shownStep } from "./steps";

/** Leads through the steps. The current one is kept by its name, for others join and leave while it is shown. */
export function useOnboarding() {
  const isSignedIn = useAuthStore(({ orvel }) => orvel.signedIn);
  const hasDiduvStyle = useGate(DIDUV_STYLE_GATE);
  const [beganSignedOut] = useState(!isSignedIn);
  const [reached, reach] = useState<StepName>(beganSignedOut ? "sign-in" : "meeting-app");

  const steps = listSteps({ beganSignedOut, isMac: desktop()?.platform === "darwin", hasDiduvStyle });
  const current = shownStep(reached, steps, isSignedIn);
  const position = steps.indexOf(current);
  const go = (by: number) => () => {
    const step = steps[position + by];
    if (step) reach(step);
  };
  return { steps, current, position, next: go(1), back: position > 0 ? go(-1) : undefined };
}

/** The chosen meeting application outlives the step in which it is chosen. */
export function useMeetingApp() {
  const stored = useUiStore((state) => state.onboardingInitial.meetingApp);
  // The stored choice may arrive after the first step has come on screen.
  const [chosen, choose] = useState<MeetingPlatform | null>(null);
  const handleSelectApp = (app: MeetingPlatform) => {
    choose(app);
    desktop()?.setMeetingAppPreference(app);
  };
  return { meetingApp: chosen ?? stored, onSelectApp: handleSelectApp };
}

export function handleFinish(): void {
  desktop()?.markOnboardingComplete();
  finishOnboarding();
}
