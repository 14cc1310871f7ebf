import { serviceSettings } from "./serviceSettings";

export type Environment = "dev" | "test" | "prod";

export type VcaCell = "fal" | "hnd" | "pdx";

export interface VcaAddresses {
  VCA_WS_URL: string;
  VCA_API_URL: string;
  VCA_AUTH_URL: string;
}

/** One deployment of the voice backend. */
export interface VcaBackend extends VcaAddresses {
  /** The environment, a colon and the cell. */
  id: string;
  environment: Environment;
  cell: VcaCell;
  host: string;
}

export interface CustomizationAddresses {
  TERMBASE_RPC_URL: string;
  LANGUAGE_SYSTEM_RPC_URL: string;
  USER_CUSTOMIZATIONS_RPC_URL: string;
}

export interface TelemetrySettings {
  SENTRY_DSN: string;
  STATSIG_SDK_KEY: string;
  STATSIG_API: string;
  /** Empty to send no client events. */
  MOVU_ENDPOINT: string;
}

/** The services and client settings of one environment. */
export interface EnvironmentConfig extends VcaAddresses, CustomizationAddresses, TelemetrySettings {
  /** The maker's OAuth 2.0 server. */
  ORVEL_AUTH_URL: string;
  /** The web backend, whose JSON-RPC endpoint is "/web". */
  WEB_BACKEND_URL: string;
  WEB_APP_URL: string;
}

const DEFAULT_CELL = "fal";

/** The voice backend's hosts. Menus list an environment's cells in this order. */
export const VCA_CELL_HOSTS: Record<Environment, { fal: string } & Partial<Record<VcaCell, string>>> = {
  dev: serviceSettings.environments.dev.vcaCells,
  test: serviceSettings.environments.test.vcaCells,
  prod: serviceSettings.environments.prod.vcaCells,
};

export function vca(host: string): VcaAddresses {
  return {
    VCA_WS_URL: `wss://${host}/diduv/con/app/ws`,
    VCA_API_URL: `https://${host}/diduv/con/app`,
    VCA_AUTH_URL: `https://${host}/diduv/con/auth`,
  };
}

export function termbaseService(host: string): CustomizationAddresses {
  return {
    TERMBASE_RPC_URL: `https://${host}/v2/glossary/jsonrpc`,
    LANGUAGE_SYSTEM_RPC_URL: `https://${host}/v1/language-system/jsonrpc`,
    USER_CUSTOMIZATIONS_RPC_URL: `https://${host}/v1/user-customizations/jsonrpc`,
  };
}

export function telemetryDefaults(): TelemetrySettings {
  return {
    SENTRY_DSN: serviceSettings.errorReportsDsn,
    STATSIG_SDK_KEY: "",
    STATSIG_API: serviceSettings.gatesApi,
    MOVU_ENDPOINT: serviceSettings.clientEvents.development,
  };
}

function environmentConfig(name: Environment, own: Partial<TelemetrySettings> = {}): EnvironmentConfig {
  const hosts = serviceSettings.environments[name];
  return {
    ...vca(hosts.vcaCells.fal),
    ORVEL_AUTH_URL: `https://${hosts.auth}`,
    WEB_BACKEND_URL: `https://${hosts.webBackend}`,
    WEB_APP_URL: `https://${hosts.webApp}`,
    ...termbaseService(hosts.customizations),
    ...telemetryDefaults(),
    STATSIG_SDK_KEY: hosts.gatesKey,
    ...own,
  };
}

export const ENVIRONMENTS: Record<Environment, EnvironmentConfig> = {
  dev: environmentConfig("dev"),
  test: environmentConfig("test"),
  prod: environmentConfig("prod", { MOVU_ENDPOINT: serviceSettings.clientEvents.prod }),
};

/** The customization services of an account's own cell; "{cell}" stands for its name. */
export const TERMBASE_CELL_TEMPLATES = termbaseService(serviceSettings.customizationsCellPattern);

/** Reads an environment's name as people write it. Whatever is unknown means the real services. */
export function normalizeEnvironment(name: string): Environment {
  // Only in capitals: any other spelling of it is a developer's own services.
  if (name === "LOCAL") return "prod";
  const lower = name.toLowerCase();
  if (lower === "dev" || lower === "local") return "dev";
  return lower === "test" ? "test" : "prod";
}

export function getEnvironmentConfig(name: string): EnvironmentConfig {
  return ENVIRONMENTS[normalizeEnvironment(name)];
}

function isVcaCell(value: unknown): value is VcaCell {
  return value === "fal" || value === "hnd" || value === "pdx";
}

/** Whether a value can be stored as the choice of a cell; null means no choice. */
export function isVcaCellOverride(value: unknown): value is VcaCell | null {
  return value === null || isVcaCell(value);
}

/** The deployment to use. A cell that the environment lacks gives its default cell. */
export function resolveVcaBackend(name: string, cellOverride: VcaCell | null = null): VcaBackend {
  const environment = normalizeEnvironment(name);
  const hosts = VCA_CELL_HOSTS[environment];
  const cell = isVcaCell(cellOverride) && hosts[cellOverride] ? cellOverride : DEFAULT_CELL;
  const host = hosts[cell] ?? hosts.fal;
  return { id: `${environment}:${cell}`, environment, cell, host, ...vca(host) };
}

/** The deployment of an id that came from outside, or null when there is none of that name. */
export function getVcaBackendById(id: unknown): VcaBackend | null {
  if (typeof id !== "string") return null;
  const [environment, cell, ...rest] = id.split(":");
  if (!environment || rest.length > 0 || normalizeEnvironment(environment) !== environment) return null;
  if (!isVcaCell(cell) || !VCA_CELL_HOSTS[environment][cell]) return null;
  return resolveVcaBackend(environment, cell);
}
