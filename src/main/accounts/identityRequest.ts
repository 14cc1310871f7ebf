import type { OrvelAuthState } from "../../common/accounts";
import { getEnvironmentConfig } from "../../common/environments";
import { proxyFetch } from "../net/proxyAuth";
import { getValidToken } from "./tokenRequests";

export type ClientStateIdentity = Pick<OrvelAuthState, "accountId" | "organizationId" | "isTeamAdmin">;

interface ClientState {
  loginState?: { accountId?: unknown; organizationId?: unknown };
  featureSet?: { subscription?: { teamManagement?: unknown } };
}

const idText = (value: unknown) => (value === null || value === undefined ? null : String(value));

/** Asks the web backend who the account is. Null when there is no token to ask with. */
export async function fetchClientStateIdentity(environment: string): Promise<ClientStateIdentity | null> {
  const token = await getValidToken(environment);
  if (!token) return null;
  const response = await proxyFetch(`${getEnvironmentConfig(environment).WEB_BACKEND_URL}/web`, {
    method: "POST",
    headers: { "Content-Type": "application/json; charset=utf-8", Authorization: `Bearer ${token}` },
    body: JSON.stringify({ jsonrpc: "2.0", method: "getClientState", params: { v: "20180814" }, id: 1 }),
    signal: AbortSignal.timeout(10_000),
  });
  if (!response.ok) throw new Error(`getClientState HTTP ${response.status}`);
  const { error, result } = (await response.json()) as { error?: unknown; result?: ClientState | null };
  if (error !== undefined || typeof result !== "object" || result === null) {
    throw new Error("getClientState returned no result");
  }
  return {
    accountId: idText(result.loginState?.accountId),
    organizationId: idText(result.loginState?.organizationId),
    isTeamAdmin: result.featureSet?.subscription?.teamManagement === true,
  };
}
