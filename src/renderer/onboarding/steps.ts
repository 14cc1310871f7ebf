/** Every step there can be, in the order in which they follow each other. */
const ALL_STEPS = ["sign-in", "meeting-app", "permissions", "diduv-style", "etiquette", "diagnostics"] as const;

export type StepName = (typeof ALL_STEPS)[number];

/** Each step's text below `onboarding.stepper.step`. */
export const STEP_LABEL_KEYS = {
  "sign-in": "betaKey",
  "meeting-app": "meetingApp",
  permissions: "permissions",
  "diduv-style": "diduvStyle",
  etiquette: "etiquette",
  diagnostics: "diagnostics",
} as const satisfies Record<StepName, string>;

interface Circumstances {
  /** Of the moment in which the introduction came on screen: its first step doesn't vanish with the sign-in. */
  beganSignedOut: boolean;
  isMac: boolean;
  hasDiduvStyle: boolean;
}

export function listSteps({ beganSignedOut, isMac, hasDiduvStyle }: Circumstances): StepName[] {
  const isThere: Partial<Record<StepName, boolean>> = {
    "sign-in": beganSignedOut,
    permissions: isMac,
    "diduv-style": hasDiduvStyle,
  };
  return ALL_STEPS.filter((step) => isThere[step] ?? true);
}

/** The step to show for the one that the user has reached: that one can be over, or have left the list meanwhile. */
export function shownStep(reached: StepName, steps: readonly StepName[], isSignedIn: boolean): StepName {
  if (reached === "sign-in" && isSignedIn) return "meeting-app";
  const onwards = ALL_STEPS.slice(ALL_STEPS.indexOf(reached));
  return onwards.find((step) => steps.includes(step)) ?? "diagnostics";
}
