import { getEnvironmentConfig } from "../../common/environments";
import { TokenClient } from "./signIn/tokenClient";
import { hasTokens, tokenStore } from "./tokenStore";

export const ORVEL_CLIENT_ID = "talkBridgeClients";
const REFRESH_TIMEOUT_MS = 8000;

export const getOrvelAuthUrl = (environment: string) => getEnvironmentConfig(environment).ORVEL_AUTH_URL;

let onRefreshed: ((environment: string) => void) | undefined;

export function setTokensRefreshedHandler(handler: (environment: string) => void): void {
  onRefreshed = handler;
}

export const tokenClient = new TokenClient(tokenStore, {
  address: (environment) => `${getOrvelAuthUrl(environment ?? "prod")}/token`,
  clientId: ORVEL_CLIENT_ID,
  refreshLimit: () => ({ signal: AbortSignal.timeout(REFRESH_TIMEOUT_MS) }),
  onRefreshed: (environment) => onRefreshed?.(environment ?? "prod"),
});

/** An access token that lasts for the request at hand, or null when the account has none there. */
export async function getValidToken(environment: string, forceRefresh = false): Promise<string | null> {
  return hasTokens(environment) ? tokenClient.getValidToken(forceRefresh) : null;
}
