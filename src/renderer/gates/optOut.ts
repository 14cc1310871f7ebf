import { setBreadcrumbsEnabled } from "../observability/pageReports";
import { startDiduvObservability, stopDiduvObservability } from "../observability/start";
import { setStatsigEventLoggingEnabled } from "./featureGates";

/** Follows the user's choice about diagnostics in everything that could report on them from this page. */
export function applyObservabilityOptOut(optOut: boolean): void {
  setBreadcrumbsEnabled(!optOut);
  setStatsigEventLoggingEnabled(!optOut);
  if (optOut) stopDiduvObservability();
  else startDiduvObservability();
}
