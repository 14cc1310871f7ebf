import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { LOOPBACK_HOST } from "./links";

const DEFAULT_TIMEOUT_MS = 5 * 60_000;

/** A listener for the one request with which a browser ends a sign-in. */
export interface LoopbackRedirect {
  redirectUri: string;
  /** The whole address of that request, or a failure when it didn't come. */
  waitForCallback(): Promise<string>;
  close(): void;
}

export async function createLoopbackRedirect(path: string, timeoutMs = DEFAULT_TIMEOUT_MS): Promise<LoopbackRedirect> {
  const callbackPath = path.startsWith("/") ? path : `/${path}`;
  const server = createServer((request, response) => answer(request, response));
  let resolve!: (address: string) => void;
  let reject!: (reason: Error) => void;
  const callback = new Promise<string>((...settle) => {
    [resolve, reject] = settle;
  });
  // Whoever asks hears of a failure; while nobody asks it must not count as unhandled.
  callback.catch(() => {});

  let origin: string | null = null;
  let timer: NodeJS.Timeout | undefined;

  function end(settle: () => void): void {
    if (origin === null) return;
    origin = null;
    clearTimeout(timer);
    server.close();
    settle();
  }

  const fail = (message: string) => end(() => reject(new Error(message)));

  function answer(request: IncomingMessage, response: ServerResponse): void {
    if (origin === null) return void response.writeHead(410).end();
    if (request.method !== "GET") return void response.writeHead(405, { Allow: "GET" }).end();
    const url = URL.canParse(request.url ?? "", origin) ? new URL(request.url ?? "", origin) : null;
    if (url?.pathname !== callbackPath) return void response.writeHead(404).end();
    response.writeHead(200, { "Cache-Control": "no-store", "Content-Type": "text/plain; charset=utf-8" });
    response.end(
      url.searchParams.has("error")
        ? "Sign-in was not completed. You can return to Orvel Diduv."
        : "Sign-in complete. You can return to Orvel Diduv.",
    );
    const address = `${origin}${url.pathname}${url.search}`;
    end(() => resolve(address));
  }

  await new Promise<void>((listening, failed) => {
    server.once("error", (err) => {
      server.close();
      failed(err);
    });
    server.listen(0, LOOPBACK_HOST, listening);
  });
  const address = server.address() as AddressInfo | null;
  if (!address?.port) {
    server.close();
    throw new Error("Loopback server did not expose a TCP address");
  }
  origin = `http://${LOOPBACK_HOST}:${address.port}`;
  timer = setTimeout(() => fail("Loopback redirect timed out"), timeoutMs);

  return {
    redirectUri: `${origin}${callbackPath}`,
    waitForCallback: () => callback,
    close: () => fail("Loopback redirect closed"),
  };
}
