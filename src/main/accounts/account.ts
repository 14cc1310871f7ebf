import { net } from "electron";
import { INITIAL_ORVEL_STATE, type OrvelAuthState } from "../../common/accounts";
import { log } from "../logging/log";
import { loginWithOrvel } from "./browserLogin";
import { getOrvelAccountId, getOrvelUserInfo } from "./claims";
import { fetchClientStateIdentity } from "./identityRequest";
import { getValidToken, setTokensRefreshedHandler } from "./tokenRequests";
import { clearTokens, hasTokens } from "./tokenStore";

/** The waits before each attempt to learn who the account is. */
const IDENTITY_RETRY_DELAYS_MS = [0, 2000, 10_000, 30_000];

export interface OrvelAuthCallbacks {
  onStateChanged(): void;
  /** A signed-in account lost its tokens. */
  onSessionInvalidated(): void;
}

let callbacks: OrvelAuthCallbacks | undefined;
let auth = { ...INITIAL_ORVEL_STATE, identityLoaded: false };

/** Grows with every sign-out and every fresh look-up: what was asked under an older number is dropped. */
let identityGeneration = 0;
let lookupRunningFor: number | null = null;
let wakeIdentityRetry: (() => void) | undefined;

export function initOrvelAuth(handlers: OrvelAuthCallbacks): void {
  callbacks = handlers;
  setTokensRefreshedHandler((environment) => void refreshIdentity(environment, true));
}

/** Whatever needs an account is open. */
export const isUnlocked = () => auth.signedIn;

export function getOrvelAuthState(): OrvelAuthState {
  const { identityLoaded: _, ...state } = auth;
  return state;
}

function publishAuthState(): void {
  try {
    callbacks?.onStateChanged();
  } catch (err) {
    log.error("Orvel", "identity state publication failed", { err });
  }
}

function resetAuthState(): void {
  auth = { ...INITIAL_ORVEL_STATE, identityLoaded: false };
  identityGeneration++;
  wakeIdentityRetry?.();
  lookupRunningFor = null;
}

/** Ends a signed-in state whose tokens are gone. */
function invalidateSession(): void {
  resetAuthState();
  log.warn("Orvel", "session invalidated, sign-in required again");
  publishAuthState();
  callbacks?.onSessionInvalidated();
}

const isCurrent = (generation: number) => auth.signedIn && generation === identityGeneration;

/** A wait that a newer look-up, a sign-out or an impatient caller can end. */
function waitForRetry(ms: number): Promise<void> {
  return new Promise((resolve) => {
    const timer = setTimeout(done, ms);
    wakeIdentityRetry = done;
    function done() {
      clearTimeout(timer);
      wakeIdentityRetry = undefined;
      resolve();
    }
  });
}

/**
 * Learns the account's ids and role. With `keep`, what is known stays until the answer comes; otherwise the organisation is
 * forgotten first, because another account may have signed in.
 */
export async function refreshIdentity(environment: string, keep = false): Promise<void> {
  if (!auth.signedIn) return;
  if (!keep) {
    identityGeneration++;
    wakeIdentityRetry?.();
    auth = { ...auth, accountId: getOrvelAccountId(), organizationId: null, identityLoaded: false };
  }
  const generation = identityGeneration;
  if (lookupRunningFor === generation) {
    wakeIdentityRetry?.();
    return;
  }
  lookupRunningFor = generation;
  try {
    await lookUpIdentity(environment, generation);
  } finally {
    if (lookupRunningFor === generation) lookupRunningFor = null;
  }
}

async function lookUpIdentity(environment: string, generation: number): Promise<void> {
  let err: unknown;
  for (const [index, delay] of IDENTITY_RETRY_DELAYS_MS.entries()) {
    const attempt = index + 1;
    if (!isCurrent(generation)) return;
    if (delay > 0) await waitForRetry(delay);
    if (!isCurrent(generation)) return;
    try {
      const identity = await fetchClientStateIdentity(environment);
      if (!isCurrent(generation)) return;
      if (!identity) throw new Error("getClientState returned nothing because no valid auth was provided");
      auth = {
        ...auth,
        isTeamAdmin: identity.isTeamAdmin,
        accountId: identity.accountId ?? auth.accountId,
        organizationId: identity.organizationId ?? auth.organizationId,
        identityLoaded: true,
      };
      log.info("Orvel", "identity resolved", { attempt });
      publishAuthState();
      return;
    } catch (failure) {
      if (!isCurrent(generation)) return;
      err = failure;
      if (!hasTokens(environment)) {
        invalidateSession();
        return;
      }
      log.warn("Orvel", "getClientState failed", { err, attempt });
    }
  }
  const level = !auth.identityLoaded && net.isOnline() ? "error" : "warn";
  log[level]("Orvel", "identity lookup exhausted retries", { attemptCount: IDENTITY_RETRY_DELAYS_MS.length, err });
}

/** Takes the account of the tokens as signed in and starts to learn who it is. */
function beginSession(environment: string): number {
  auth = { ...auth, signedIn: true, ...getOrvelUserInfo() };
  void refreshIdentity(environment);
  return identityGeneration;
}

export async function handleOrvelLogin(environment: string): Promise<void> {
  log.info("Orvel", "opening login in the browser");
  if (await loginWithOrvel(environment)) {
    const generation = beginSession(environment);
    await getValidToken(environment);
    if (!isCurrent(generation)) return;
    if (!hasTokens(environment)) {
      invalidateSession();
      return;
    }
    log.info("Orvel", "login successful");
  } else {
    log.info("Orvel", "login failed or cancelled");
  }
  publishAuthState();
}

export function handleOrvelLogout(): void {
  resetAuthState();
  clearTokens();
  publishAuthState();
  log.info("Orvel", "signed out");
}

/** A valid access token for the main window, or null. */
export async function getOrvelAccessToken(environment: string): Promise<string | null> {
  const generation = identityGeneration;
  const token = await getValidToken(environment);
  if (generation !== identityGeneration) return null;
  if (auth.signedIn && token && !auth.identityLoaded) void refreshIdentity(environment, true);
  if (auth.signedIn && !hasTokens(environment)) invalidateSession();
  return token;
}

/** At start: signed in with stored tokens at once, and checked against the server right after. */
export async function checkExistingOrvelSession(environment: string): Promise<void> {
  if (!hasTokens(environment)) return;
  const generation = beginSession(environment);
  publishAuthState();
  try {
    await getValidToken(environment);
    if (!isCurrent(generation)) return;
    if (!hasTokens(environment)) {
      invalidateSession();
      return;
    }
    auth = { ...auth, ...getOrvelUserInfo() };
    publishAuthState();
    log.info("Orvel", "session validated on startup", { signedIn: auth.signedIn });
  } catch (err) {
    if (generation === identityGeneration) log.warn("Orvel", "startup session check failed", { err });
  }
}
