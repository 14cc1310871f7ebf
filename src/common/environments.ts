export type Environment = "dev" | "test" | "prod";

export type VcaCell = "fal" | "hnd" | "pdx";

/** One deployment of the voice backend. */
export interface VcaBackend {
  /** The environment, a colon and the cell. */
  id: string;
  environment: Environment;
  cell: VcaCell;
  host: string;
  VCA_WS_URL: string;
  VCA_API_URL: string;
  VCA_AUTH_URL: string;
}
