import { normalizeEnvironment } from "../../common/environments";
import { TokenStore } from "./signIn/tokenStore";

export const tokenStore = new TokenStore("Orvel", {
  name: "orvel-tokens.json",
  keys: ["environment", "accessToken", "refreshToken", "idToken", "expiresAt"],
});

/** Called once at start, before any other use. */
export const loadTokens = () => tokenStore.load();
export const clearTokens = () => tokenStore.clear();
export const getAccessToken = () => tokenStore.current.accessToken;
export const getIdToken = () => tokenStore.current.idToken;

/** Tokens only count in the environment they were issued for. */
export function hasTokens(environment?: string): boolean {
  const { refreshToken, environment: issuedFor } = tokenStore.current;
  if (!refreshToken) return false;
  return environment === undefined || normalizeEnvironment(issuedFor ?? "prod") === normalizeEnvironment(environment);
}
