import { checkGate, onGatesSettled } from "../gates/featureGates";

export { areGatesSettled } from "../gates/featureGates";

/** Opens the selection of several glossaries, and style profiles. */
export const CUSTOMIZATIONS_GATE = "diduv_enable_style_profiles";

export const isCustomizationsEnabled = () => checkGate(CUSTOMIZATIONS_GATE);

export const onCustomizationsGateSettled = (listener: () => void) => onGatesSettled(listener);
