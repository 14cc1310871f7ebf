import {
  type CustomizationAddresses,
  getEnvironmentConfig,
  TERMBASE_CELL_TEMPLATES,
} from "../../../common/environments";
import { asRecord } from "../../../common/json";
import { getAssignedCell } from "../../accounts/claims";
import { proxyFetch } from "../../net/proxyAuth";

const CELL_PLACEHOLDER = "{cell}";
/** A cell's name becomes part of a host name; anything else in it could name another host. */
const SAFE_CELL = /^[a-z0-9-]+$/;
/** The cell that the environment's own addresses stand for. */
const DEFAULT_CELL = "fal";
/** Until it is answered, a request keeps the panel's switches and lists waiting. */
const TIMEOUT_MS = 30_000;

interface JsonRpcRequest {
  jsonrpc: "2.0";
  method: string;
  params?: Record<string, unknown>;
  id: 1;
}

export interface RpcCall {
  service: keyof CustomizationAddresses;
  method: string;
  params?: Record<string, unknown>;
}

/** Whom a service is asked for, and where. */
export interface RpcCaller {
  environment: string;
  token: string;
}

function resolveCellUrl(template: string, defaultUrl: string, assignedCell: string | null): string {
  const cell = assignedCell?.trim().toLowerCase() ?? "";
  if (cell === DEFAULT_CELL || !SAFE_CELL.test(cell)) return defaultUrl;
  return template.replaceAll(CELL_PLACEHOLDER, cell);
}

/** The address of a customization service for the signed-in account. */
export function termbaseUrl(service: RpcCall["service"], environment: string, cell = getAssignedCell()): string {
  return resolveCellUrl(TERMBASE_CELL_TEMPLATES[service], getEnvironmentConfig(environment)[service], cell);
}

/** Asks a customization service. `failure` makes the error of an answer that is none; its status is null for a success. */
export async function postJsonRpc(
  { service, method, params }: RpcCall,
  { environment, token }: RpcCaller,
  failure: (status: number | null) => Error,
): Promise<unknown> {
  const url = new URL(termbaseUrl(service, environment));
  url.search = String(new URLSearchParams({ request_type: "jsonrpc", il: "en", method }));
  const body: JsonRpcRequest = { jsonrpc: "2.0", method, params, id: 1 };
  const response = await proxyFetch(url.href, {
    method: "POST",
    headers: {
      Accept: "application/json",
      Authorization: `Bearer ${token}`,
      "Content-Type": "application/json; charset=utf-8",
    },
    body: JSON.stringify(body),
    timeoutMs: TIMEOUT_MS,
  });
  if (!response.ok) throw failure(response.status);
  const answer = asRecord(await response.json().catch(() => null));
  if (!answer || answer.error) throw failure(null);
  return answer.result;
}

export const failureMessage = (subject: string, status: number | null) =>
  `${subject} request failed${status === null ? "" : ` (${status})`}.`;
