import { getEnvironmentConfig, normalizeEnvironment } from "../../common/environments";
import { log } from "../logging/log";
import { proxyFetch } from "../net/proxyAuth";
import { clearTokens, currentTokens, hasTokens, renewTokens, storeTokens, type TokenAnswer } from "./tokenStore";

export const ORVEL_CLIENT_ID = "talkBridgeClients";
const REFRESH_MARGIN_MS = 60_000;
const REFRESH_TIMEOUT_MS = 8000;

export const getOrvelAuthUrl = (environment: string) => getEnvironmentConfig(environment).ORVEL_AUTH_URL;

/** One refresh per environment, whoever asks: the server accepts a refresh token once. */
const refreshInFlight = new Map<string, Promise<string | null>>();

let onRefreshed: ((environment: string) => void) | undefined;

export function setTokensRefreshedHandler(handler: (environment: string) => void): void {
  onRefreshed = handler;
}

/** The server tells success and failure apart in its body, not by the status. */
async function requestTokens(
  environment: string,
  fields: Record<string, string>,
  signal?: AbortSignal,
): Promise<{ answer: TokenAnswer } | { rejected: string }> {
  const response = await proxyFetch(`${getOrvelAuthUrl(environment)}/token`, {
    method: "POST",
    headers: { "Content-Type": "application/x-www-form-urlencoded" },
    body: new URLSearchParams({ client_id: ORVEL_CLIENT_ID, ...fields }).toString(),
    signal,
  });
  const body = (await response.json()) as Partial<TokenAnswer> & { error?: unknown };
  if (body.error !== undefined) return { rejected: String(body.error) };
  if (!body.access_token) return { rejected: "no access_token" };
  return { answer: body as TokenAnswer };
}

async function refreshTokens(environment: string): Promise<string | null> {
  const { refreshToken } = currentTokens();
  if (!refreshToken || !hasTokens(environment)) return null;
  try {
    const fields = { grant_type: "refresh_token", refresh_token: refreshToken };
    const result = await requestTokens(environment, fields, AbortSignal.timeout(REFRESH_TIMEOUT_MS));
    if (!hasTokens(environment) || currentTokens().refreshToken !== refreshToken) {
      log.info("Orvel", "refresh result ignored, token scope changed");
      return null;
    }
    if ("rejected" in result) {
      log.warn("Orvel", "token refresh rejected, signing out", { reason: result.rejected });
      clearTokens();
      return null;
    }
    const saved = renewTokens(environment, result.answer);
    if (saved.ok) log.info("Orvel", "token refreshed");
    else log.warn("Orvel", "token refreshed but not persisted", { reason: saved.error });
    onRefreshed?.(environment);
    return result.answer.access_token;
  } catch (err) {
    log.warn("Orvel", "token refresh request failed", { err });
    return null;
  }
}

/** An access token that lasts for the request at hand, or null when the account has none there. */
export async function getValidToken(name: string, forceRefresh = false): Promise<string | null> {
  const environment = normalizeEnvironment(name);
  if (!hasTokens(environment)) return null;
  const { accessToken, expiresAt } = currentTokens();
  if (!forceRefresh && accessToken && Date.now() < expiresAt - REFRESH_MARGIN_MS) return accessToken;

  let refresh = refreshInFlight.get(environment);
  if (!refresh) {
    refresh = refreshTokens(environment).finally(() => refreshInFlight.delete(environment));
    refreshInFlight.set(environment, refresh);
  }
  return refresh;
}

export interface CodeExchange {
  code: string;
  verifier: string;
  redirectUri: string;
}

/** Trades the browser's code for tokens. `isWanted` is asked once they are there: a sign-in may be given up meanwhile. */
export async function exchangeCode(
  environment: string,
  { code, verifier, redirectUri }: CodeExchange,
  isWanted: () => boolean,
): Promise<boolean> {
  const result = await requestTokens(environment, {
    grant_type: "authorization_code",
    code,
    code_verifier: verifier,
    redirect_uri: redirectUri,
  });
  if (!isWanted()) {
    log.info("Orvel", "token answer dropped, the login is no longer wanted");
    return false;
  }
  if ("rejected" in result) {
    log.error("Orvel", "token exchange rejected", { reason: result.rejected });
    return false;
  }
  const saved = storeTokens(environment, result.answer);
  if (!saved.ok) {
    log.error("Orvel", "login succeeded but tokens could not be saved", { reason: saved.error });
    return false;
  }
  log.info("Orvel", "token exchange complete");
  return true;
}
