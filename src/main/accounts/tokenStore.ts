import { join } from "node:path";
import { app, safeStorage } from "electron";
import { normalizeEnvironment } from "../../common/environments";
import { messageOf } from "../../common/logging";
import type { SaveResult } from "../../common/settings";
import { log } from "../logging/log";
import { fsImpl, removeFile, writeFileAtomicSync } from "../store";

export interface OrvelTokens {
  /** Tokens only count in the environment they were issued for. */
  environment: string | null;
  accessToken: string | null;
  refreshToken: string | null;
  idToken: string | null;
  /** Milliseconds since the epoch; 0 when unknown. */
  expiresAt: number;
  /** When they were last refreshed in this run; 0 when they weren't. */
  refreshedAt: number;
}

/** What the account's server answers to a request for tokens. */
export interface TokenAnswer {
  access_token: string;
  refresh_token: string | null;
  id_token: string | null;
  expires_in: unknown;
}

const EMPTY_TOKENS: OrvelTokens = {
  environment: null,
  accessToken: null,
  refreshToken: null,
  idToken: null,
  expiresAt: 0,
  refreshedAt: 0,
};
const DEFAULT_EXPIRES_IN_S = 3600;

let tokens: OrvelTokens = EMPTY_TOKENS;

const getTokenPath = () => join(app.getPath("userData"), "orvel-tokens.json");

export const currentTokens = (): Readonly<OrvelTokens> => tokens;
export const getAccessToken = () => tokens.accessToken;
export const getIdToken = () => tokens.idToken;

export function hasTokens(environment?: string): boolean {
  if (!tokens.refreshToken) return false;
  return environment === undefined || tokens.environment === normalizeEnvironment(environment);
}

function decrypt(bytes: Buffer): string {
  if (safeStorage.isEncryptionAvailable()) {
    try {
      return safeStorage.decryptString(bytes);
    } catch {
      log.info("Orvel", "token file not encrypted, parsing as plaintext");
    }
  }
  return bytes.toString("utf8");
}

export const textOrNull = (value: unknown) => (typeof value === "string" ? value : null);

function parseTokens(text: string): OrvelTokens {
  const { environment, accessToken, refreshToken: refresh, idToken, expiresAt } = JSON.parse(text);
  const refreshToken = textOrNull(refresh);
  return {
    environment: refreshToken ? normalizeEnvironment(textOrNull(environment) ?? "prod") : null,
    accessToken: textOrNull(accessToken),
    refreshToken,
    idToken: textOrNull(idToken),
    expiresAt: expiresAt ?? 0,
    refreshedAt: 0,
  };
}

/** Called once at start, before any other use. */
export function loadTokens(): void {
  const path = getTokenPath();
  if (!fsImpl.existsSync(path)) return;
  try {
    tokens = parseTokens(decrypt(fsImpl.readFileSync(path)));
  } catch (err) {
    log.warn("Orvel", "token load failed, session cleared", { err });
    tokens = EMPTY_TOKENS;
  }
}

export function persistTokens(): SaveResult {
  try {
    if (safeStorage.isEncryptionAvailable()) {
      const { environment, accessToken, refreshToken, idToken, expiresAt } = tokens;
      const text = JSON.stringify({ environment, accessToken, refreshToken, idToken, expiresAt });
      writeFileAtomicSync(getTokenPath(), safeStorage.encryptString(text));
    } else {
      // An older copy must not come back at the next start.
      removeFile(getTokenPath());
      log.warn("Orvel", "system encryption unavailable, tokens kept in memory only");
    }
    return { ok: true };
  } catch (err) {
    log.error("Orvel", "token persist failed", { err });
    return { ok: false, error: messageOf(err) };
  }
}

function toExpiresAt(expiresIn: unknown): number {
  const seconds = typeof expiresIn === "number" && expiresIn > 0 ? expiresIn : DEFAULT_EXPIRES_IN_S;
  return Date.now() + seconds * 1000;
}

function fromAnswer(environment: string, answer: TokenAnswer, previous: OrvelTokens): OrvelTokens {
  return {
    environment: normalizeEnvironment(environment),
    accessToken: answer.access_token,
    refreshToken: answer.refresh_token || previous.refreshToken,
    idToken: answer.id_token || previous.idToken,
    expiresAt: toExpiresAt(answer.expires_in),
    refreshedAt: 0,
  };
}

/** Takes the tokens of a new sign-in. When they can't be saved, the old ones stay. */
export function storeTokens(environment: string, answer: TokenAnswer): SaveResult {
  const previous = tokens;
  tokens = fromAnswer(environment, answer, EMPTY_TOKENS);
  const result = persistTokens();
  if (!result.ok) tokens = previous;
  return result;
}

/** Takes refreshed tokens. They count for this run even when they can't be saved: the old ones are used up. */
export function renewTokens(environment: string, answer: TokenAnswer): SaveResult {
  tokens = { ...fromAnswer(environment, answer, tokens), refreshedAt: Date.now() };
  return persistTokens();
}

/** Forgets the tokens in any case, in memory and on disk. */
export function clearTokens(): SaveResult {
  tokens = EMPTY_TOKENS;
  const saved = persistTokens();
  if (saved.ok) return saved;
  log.warn("Orvel", "could not persist cleared tokens, removing token file", { reason: saved.error });
  try {
    removeFile(getTokenPath());
    return { ok: true };
  } catch (err) {
    log.error("Orvel", "token file delete failed", { err });
    return { ok: false, error: messageOf(err) };
  }
}
