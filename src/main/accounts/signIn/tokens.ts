import { asString } from "../../../common/json";

export interface Tokens {
  /** Where they were issued, for an account that has several places. */
  environment: string | null;
  accessToken: string | null;
  refreshToken: string | null;
  idToken: string | null;
  /** Milliseconds since the epoch; 0 when unknown. */
  expiresAt: number;
  /** When they were last refreshed in this run; 0 when they weren't. */
  refreshedAt: number;
}

/** What a sign-in server answers to a request for tokens. */
export interface TokenAnswer {
  access_token: string;
  refresh_token: string | null;
  id_token: string | null;
  expires_in: unknown;
}

export const EMPTY_TOKENS: Tokens = {
  environment: null,
  accessToken: null,
  refreshToken: null,
  idToken: null,
  expiresAt: 0,
  refreshedAt: 0,
};
const DEFAULT_EXPIRES_IN_S = 3600;

/** Reads a token file, also one of an older version. */
export function parseTokens(text: string): Tokens {
  const { environment, accessToken, refreshToken, idToken, expiresAt } = JSON.parse(text);
  return {
    environment: asString(environment),
    accessToken: asString(accessToken),
    refreshToken: asString(refreshToken),
    idToken: asString(idToken),
    expiresAt: expiresAt ?? 0,
    refreshedAt: 0,
  };
}

/** What is known after an answer. It may leave out what stays as it was. */
export function fromAnswer(answer: TokenAnswer, previous: Tokens): Tokens {
  const { expires_in } = answer;
  const seconds = typeof expires_in === "number" && expires_in > 0 ? expires_in : DEFAULT_EXPIRES_IN_S;
  return {
    environment: previous.environment,
    accessToken: answer.access_token,
    refreshToken: answer.refresh_token || previous.refreshToken,
    idToken: answer.id_token || previous.idToken,
    expiresAt: Date.now() + seconds * 1000,
    refreshedAt: 0,
  };
}
