import { createHash, randomBytes } from "node:crypto";
import { normalizeEnvironment } from "../../common/environments";
import {
  type AuthCallbackParams,
  DEEPLINK_SCHEME,
  parseAuthCallback,
  parseLoopbackAuthCallback,
} from "../deeplink/links";
import { createLoopbackRedirect, type LoopbackRedirect } from "../deeplink/loopbackRedirect";
import { log } from "../logging/log";
import { openExternal } from "../windows/openExternal";
import { exchangeCode, getOrvelAuthUrl, ORVEL_CLIENT_ID } from "./tokenRequests";

const ORVEL_SCOPES = "openid offline_access email profile";
const ORVEL_REDIRECT_URI = `${DEEPLINK_SCHEME}://auth/callback`;
const LOOPBACK_CALLBACK_PATH = "/auth/callback";
const LOGIN_TIMEOUT_MS = 5 * 60_000;

interface PendingLogin {
  env: string;
  state: string;
  verifier: string;
  redirectUri: string;
  loopback: LoopbackRedirect | undefined;
  /** A callback for it has been taken up; later ones don't count. */
  handling: boolean;
  timer: NodeJS.Timeout;
  resolve(success: boolean): void;
}

/** One sign-in at a time: a newer one ends the older. */
let pending: PendingLogin | undefined;
let loginGeneration = 0;

const randomToken = (bytes: number) => randomBytes(bytes).toString("base64url");

function generatePkce() {
  const verifier = randomToken(32);
  return { verifier, challenge: createHash("sha256").update(verifier).digest("base64url") };
}

function settle(login: PendingLogin | undefined, success: boolean): void {
  if (!login || login !== pending) return;
  pending = undefined;
  clearTimeout(login.timer);
  login.loopback?.close();
  login.resolve(success);
}

function authorizeAddress(environment: string, redirectUri: string, challenge: string, state: string): string {
  const query = new URLSearchParams({
    client_id: ORVEL_CLIENT_ID,
    response_type: "code",
    redirect_uri: redirectUri,
    scope: ORVEL_SCOPES,
    code_challenge: challenge,
    code_challenge_method: "S256",
    state,
    nonce: randomToken(16),
  });
  return `${getOrvelAuthUrl(environment)}/authorize?${query}`;
}

/** Signs in through the system's browser. Answers whether the account's tokens are there and saved. */
export async function loginWithOrvel(environment: string): Promise<boolean> {
  const generation = ++loginGeneration;
  if (pending) {
    log.info("Orvel", "superseding a previous in-flight login");
    settle(pending, false);
  }
  let loopback: LoopbackRedirect | undefined;
  if (normalizeEnvironment(environment) !== "prod") {
    try {
      loopback = await createLoopbackRedirect(LOOPBACK_CALLBACK_PATH, LOGIN_TIMEOUT_MS);
    } catch (err) {
      log.error("Orvel", "could not start the loopback callback listener", { err });
      return false;
    }
    if (generation !== loginGeneration) {
      loopback.close();
      return false;
    }
  }
  return waitForLogin(environment, loopback);
}

function waitForLogin(environment: string, loopback: LoopbackRedirect | undefined): Promise<boolean> {
  const { verifier, challenge } = generatePkce();
  const state = randomToken(32);
  const redirectUri = loopback?.redirectUri ?? ORVEL_REDIRECT_URI;
  return new Promise((resolve) => {
    const timer = setTimeout(() => {
      log.info("Orvel", "login timed out waiting for the browser callback");
      settle(login, false);
    }, LOGIN_TIMEOUT_MS);
    const login: PendingLogin = {
      env: environment,
      state,
      verifier,
      redirectUri,
      loopback,
      handling: false,
      timer,
      resolve,
    };
    settle(pending, false);
    pending = login;
    loopback?.waitForCallback().then(resolveOrvelAuthCallback, (err) => {
      log.info("Orvel", "loopback callback was not received", { err });
      settle(login, false);
    });
    openExternal(authorizeAddress(environment, redirectUri, challenge, state)).catch((err) => {
      log.error("Orvel", "could not open the browser for login", { err });
      settle(login, false);
    });
  });
}

function rejection({ code, state, error }: AuthCallbackParams, login: PendingLogin): string | null {
  if (error) return error;
  if (state !== login.state) return "state mismatch";
  return code ? null : "no code returned";
}

/** Takes a link if it is the account's sign-in callback, whatever becomes of it. */
export function resolveOrvelAuthCallback(url: string): boolean {
  const callback =
    parseAuthCallback(url, "auth") ??
    (pending?.loopback ? parseLoopbackAuthCallback(url, LOOPBACK_CALLBACK_PATH) : null);
  if (!callback) return false;
  const login = pending;
  if (!login) {
    log.info("Orvel", "auth callback arrived with no login in progress");
    return true;
  }
  if (login.handling) {
    log.info("Orvel", "duplicate auth callback ignored");
    return true;
  }
  login.handling = true;
  const reason = rejection(callback, login);
  if (reason !== null) {
    log.warn("Orvel", "auth callback rejected", { reason });
    settle(login, false);
    return true;
  }
  exchangeCode(login.env, { ...login, code: callback.code! }, () => pending === login).then(
    (success) => settle(login, success),
    (err) => {
      log.error("Orvel", "code exchange failed", { err });
      settle(login, false);
    },
  );
  return true;
}
