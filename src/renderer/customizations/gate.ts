import { areGatesSettled, checkGate, onGatesSettled, subscribeToGateValues } from "../gates/featureGates";

export { areGatesSettled } from "../gates/featureGates";

/** Opens the selection of several glossaries, and style profiles. */
export const CUSTOMIZATIONS_GATE = "diduv_enable_style_profiles";

export const isCustomizationsEnabled = () => checkGate(CUSTOMIZATIONS_GATE);

export const onCustomizationsGateSettled = (listener: () => void) => onGatesSettled(listener);

/** Tells when the gate opens after it was settled as closed, as it may when somebody signs in. */
export function onCustomizationsGateOpened(listener: () => void): () => void {
  const isClosed = () => areGatesSettled() && !isCustomizationsEnabled();
  let wasClosed = isClosed();
  return subscribeToGateValues(() => {
    const opens = wasClosed && !isClosed();
    wasClosed = isClosed();
    if (opens) listener();
  });
}
