import { type AuthInfo, app, net } from "electron";
import { handleIpc, onIpc } from "../ipc";
import { focusMainWindow, sendToRenderer } from "../windows/mainWindow";
import { type LoginChallenge, ProxyKeeper } from "./proxyCredentials";

let keeper: ProxyKeeper | undefined;

type LoginAnswer = (username?: string, password?: string) => void;

/** Answers a login challenge. Only proxies get credentials; a web server's challenge is cancelled. */
async function answerChallenge(challenge: LoginChallenge, rejected: boolean, answer: LoginAnswer): Promise<void> {
  const credentials = challenge.isProxy && keeper ? await keeper.credentialsFor(challenge, rejected) : null;
  if (credentials) answer(credentials.username, credentials.password);
  else answer();
}

/** After this time a challenge is a new one; before, it says that the last answer was refused. */
const RETRY_WINDOW_MS = 5000;
let updaterAnsweredAt = Number.NEGATIVE_INFINITY;

/** Answers the update client's own challenges: it has a session of its own, which no page's sign-in reaches. */
export function proxyLogin(challenge: LoginChallenge, answer: LoginAnswer): void {
  const isRetry = performance.now() - updaterAnsweredAt < RETRY_WINDOW_MS;
  if (challenge.isProxy) updaterAnsweredAt = performance.now();
  void answerChallenge(challenge, isRetry, answer);
}

/** Registered before the first page or service can meet a proxy. */
export function registerProxyAuth(): void {
  const questions = new ProxyKeeper({
    show: (request) => sendToRenderer("proxy-auth-requested", request),
    focus: focusMainWindow,
  });
  keeper = questions;
  app.on("login", (event, _contents, details, authInfo: AuthInfo, answer) => {
    // A web server's challenge is not ours to answer.
    if (!authInfo.isProxy) return;
    event.preventDefault();
    const { firstAuthAttempt } = details as { firstAuthAttempt?: boolean };
    void answerChallenge(authInfo, firstAuthAttempt !== true, answer);
  });
  handleIpc("proxy-auth:get-request", () => questions.request);
  onIpc("proxy-auth:respond", (_, credentials) => questions.respond(credentials));
}

/** Lets the system's network stack learn the proxy's credentials: it keeps them for the requests that follow. */
function signInToProxy(address: string, signal: AbortSignal | null | undefined): Promise<void> {
  return new Promise((resolve) => {
    if (signal?.aborted) return resolve();
    const probe = net.request({ method: "HEAD", url: address });
    let challenged = false;
    probe.on("login", (authInfo, answer) => {
      void answerChallenge(authInfo, challenged, answer);
      challenged = true;
    });
    probe.on("response", (response) => {
      response.on("data", () => {});
      resolve();
    });
    probe.on("error", () => resolve());
    probe.on("abort", () => resolve());
    signal?.addEventListener("abort", () => probe.abort(), { once: true });
    probe.end();
  });
}

/** How the main process talks to every service: a plain request that also gets through an authenticating proxy. */
export async function proxyFetch(address: string, options?: RequestInit): Promise<Response> {
  const response = await net.fetch(address, options);
  if (response.status !== 407) return response;
  await signInToProxy(address, options?.signal);
  return net.fetch(address, options);
}
