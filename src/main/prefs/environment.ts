import { type Environment, isVcaCellOverride, normalizeEnvironment, type VcaCell } from "../../common/environments";
import type { SaveResult } from "../../common/settings";
import { definePref } from "./definePref";

const DEFAULT_ENVIRONMENT: Environment = "prod";

const environment = definePref<{ environment: Environment }>(
  "environment-pref",
  (stored) => ({ environment: normalizeEnvironment(String(stored.environment ?? DEFAULT_ENVIRONMENT)) }),
  () => ({ environment: DEFAULT_ENVIRONMENT }),
);

export const loadEnvironmentPreference = () => environment.load().environment;
export const getEnvironmentPreference = () => environment.get().environment;
export const resetEnvironmentPreference = environment.reset;

export function saveEnvironmentPreference(name: string): SaveResult {
  return environment.save({ environment: normalizeEnvironment(name) });
}

/** A developer's choice of the backend's cell. Packaged builds ignore it. */
const cell = definePref<{ cellOverride: VcaCell | null }>(
  "vca-cell-pref",
  (stored) => ({ cellOverride: isVcaCellOverride(stored.cellOverride) ? stored.cellOverride : null }),
  () => ({ cellOverride: null }),
);

export const loadVcaCellPreference = () => cell.load().cellOverride;
export const getVcaCellPreference = () => cell.get().cellOverride;
export const saveVcaCellPreference = (cellOverride: VcaCell | null) => cell.save({ cellOverride });
export const resetVcaCellPreference = cell.reset;
