import { normalizeEnvironment } from "../../common/environments";
import { DEEPLINK_SCHEME, parseAuthCallback, parseLoopbackAuthCallback } from "../deeplink/links";
import { createLoopbackRedirect, type LoopbackRedirect } from "../deeplink/loopbackRedirect";
import { log } from "../logging/log";
import { BrowserLogin, LOGIN_TIMEOUT_MS, type LoginProof, randomToken } from "./signIn/browserLogin";
import { getOrvelAuthUrl, ORVEL_CLIENT_ID, tokenClient } from "./tokenRequests";

const ORVEL_SCOPES = "openid offline_access email profile";
const ORVEL_REDIRECT_URI = `${DEEPLINK_SCHEME}://auth/callback`;
const LOOPBACK_CALLBACK_PATH = "/auth/callback";

const login = new BrowserLogin("Orvel");
let loginGeneration = 0;

function authorizeAddress(environment: string, redirectUri: string, { state, challenge }: LoginProof): string {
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
export async function loginWithOrvel(name: string): Promise<boolean> {
  const environment = normalizeEnvironment(name);
  const generation = ++loginGeneration;
  login.supersede();
  if (environment === "prod") return runLogin(environment);
  let loopback: LoopbackRedirect;
  try {
    loopback = await createLoopbackRedirect(LOOPBACK_CALLBACK_PATH, LOGIN_TIMEOUT_MS);
  } catch (err) {
    log.error("Orvel", "could not start the loopback callback listener", { err });
    return false;
  }
  if (generation === loginGeneration) return runLogin(environment, loopback);
  loopback.close();
  return false;
}

function runLogin(environment: string, loopback?: LoopbackRedirect): Promise<boolean> {
  const redirectUri = loopback?.redirectUri ?? ORVEL_REDIRECT_URI;
  return login.run({
    address: (proof) => authorizeAddress(environment, redirectUri, proof),
    exchange: (code, verifier, isWanted) =>
      tokenClient.exchangeCode({ code, verifier, redirectUri, environment }, isWanted),
    listen: async () => {
      if (!loopback) return;
      const callback = parseLoopbackAuthCallback(await loopback.waitForCallback(), LOOPBACK_CALLBACK_PATH);
      if (callback) login.take(callback);
    },
    end: () => loopback?.close(),
  });
}

/** Takes a link if it is the account's sign-in callback, whatever becomes of it. */
export function resolveOrvelAuthCallback(url: string): boolean {
  const callback = parseAuthCallback(url);
  if (callback) login.take(callback);
  return callback !== null;
}
