import { areGatesSettled, checkGate, onGatesSettled, subscribeToGateValues } from "../gates/featureGates";

export { areGatesSettled } from "../gates/featureGates";

/** Opens the selection of several glossaries, and style profiles. */
export const CUSTOMIZATIONS_GATE = "diduv_enable_style_profiles";

export const isCustomizationsEnabled = () => checkGate(CUSTOMIZATIONS_GATE);

export const onCustomizationsGateSettled = (listener: () => void) => onGatesSettled(listener);

/** Tells when the gate opens or closes after it was settled, as it may when somebody signs in. */
export function onCustomizationsGateChanged(listener: (isOpen: boolean) => void): () => void {
  const settledValue = () => (areGatesSettled() ? isCustomizationsEnabled() : null);
  let last = settledValue();
  return subscribeToGateValues(() => {
    const previous = last;
    last = settledValue();
    if (previous !== null && last !== null && previous !== last) listener(last);
  });
}
