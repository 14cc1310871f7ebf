import { getEnvironmentConfig, normalizeEnvironment } from "../../common/environments";
import { asRecord } from "../../common/json";
import { log } from "../logging/log";
import { proxyFetch } from "../net/proxyAuth";
import {
  clearTokens,
  currentTokens,
  hasTokens,
  renewTokens,
  storeTokens,
  type TokenAnswer,
  textOrNull,
} from "./tokenStore";

export const ORVEL_CLIENT_ID = "talkBridgeClients";
const REFRESH_MARGIN_MS = 60_000;
const REFRESH_TIMEOUT_MS = 8000;
/** Where no token lives longer than the margin, each use would refresh it: one refreshed this lately is handed out. */
const JUST_REFRESHED_MS = 5000;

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
  const { error, access_token, refresh_token, id_token, expires_in } = asRecord(await response.json()) ?? {};
  if (error !== undefined) return { rejected: String(error) };
  if (typeof access_token !== "string" || access_token === "") return { rejected: "no access_token" };
  return {
    answer: { access_token, refresh_token: textOrNull(refresh_token), id_token: textOrNull(id_token), expires_in },
  };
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
  const { accessToken, expiresAt, refreshedAt } = currentTokens();
  const now = Date.now();
  const lasts = now < expiresAt - REFRESH_MARGIN_MS || now < refreshedAt + JUST_REFRESHED_MS;
  if (!forceRefresh && accessToken && lasts) return accessToken;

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
