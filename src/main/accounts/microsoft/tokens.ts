import { serviceSettings } from "../../../common/serviceSettings";
import { DEEPLINK_SCHEME, parseAuthCallback } from "../../deeplink/links";
import { BrowserLogin, type LoginProof } from "../signIn/browserLogin";
import { TokenClient } from "../signIn/tokenClient";
import { TokenStore } from "../signIn/tokenStore";

const { clientId: MS_CLIENT_ID, signIn } = serviceSettings.microsoft;
const MS_AUTH_URL = `https://${signIn}/common/oauth2/v2.0/authorize`;
const MS_TOKEN_URL = `https://${signIn}/common/oauth2/v2.0/token`;
const MS_SCOPES = "User.Read Calendars.Read Presence.Read Chat.Read OnlineMeetings.Read offline_access";
const AUTH_ACTION = "teams-auth";
const REDIRECT_URI = `${DEEPLINK_SCHEME}://${AUTH_ACTION}/callback`;
/** A request that hangs would end the detection of meetings without a word, or hold up a join. */
export const MICROSOFT_TIMEOUT_MS = 30_000;

const store = new TokenStore("Teams", {
  name: "teams-tokens.json",
  keys: ["accessToken", "refreshToken", "expiresAt"],
});
const client = new TokenClient(store, {
  address: () => MS_TOKEN_URL,
  clientId: MS_CLIENT_ID,
  fields: { scope: MS_SCOPES },
  refreshLimit: () => ({ timeoutMs: MICROSOFT_TIMEOUT_MS }),
  isPolled: true,
});
const login = new BrowserLogin("Teams");

/** Called once at start, before any other use. */
export const loadTokens = () => store.load();
export const clearTokens = () => store.clear();
export const hasTokens = () => store.current.refreshToken !== null;
export const getValidToken = (forceRefresh = false) => client.getValidToken(forceRefresh);

function authorizeAddress({ state, challenge }: LoginProof): string {
  const query = new URLSearchParams({
    client_id: MS_CLIENT_ID,
    response_type: "code",
    redirect_uri: REDIRECT_URI,
    scope: MS_SCOPES,
    code_challenge: challenge,
    code_challenge_method: "S256",
    state,
    prompt: "select_account",
  });
  return `${MS_AUTH_URL}?${query}`;
}

/** Signs in through the system's browser. Answers whether the tokens are there and saved. */
export function loginWithMicrosoft(): Promise<boolean> {
  login.supersede();
  return login.run({
    address: authorizeAddress,
    exchange: (code, verifier, isWanted) =>
      client.exchangeCode({ code, verifier, redirectUri: REDIRECT_URI, environment: null }, isWanted),
  });
}

/** Ends a sign-in under way: its tokens would arrive later. */
export const cancelLogin = () => login.cancel();

/** Takes a link if it is Microsoft's sign-in callback, whatever becomes of it. */
export function resolveTeamsAuthCallback(url: string): boolean {
  const callback = parseAuthCallback(url, AUTH_ACTION);
  if (callback) login.take(callback);
  return callback !== null;
}
