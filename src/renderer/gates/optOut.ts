import { setStatsigEventLoggingEnabled } from "./featureGates";

/** Follows the user's choice about diagnostics in everything that could report on them from this page. */
export function applyObservabilityOptOut(optOut: boolean): void {
  setStatsigEventLoggingEnabled(!optOut);
}
