import { timingSafeEqual } from "node:crypto";
import { createServer, type IncomingMessage, type Server, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { text } from "node:stream/consumers";
import { isUnlocked } from "../accounts/account";
import { log } from "../logging/log";
import { getUpdateChannel } from "../updater/channel";
import { answerRpc } from "./rpc";
import { loadToken } from "./token";

const TRANSCRIPT_MCP_PORT = 47823;
const HOST = "127.0.0.1";
const MAX_BODY_BYTES = 1_000_000;

let server: Server | null = null;
let boundPort: number | null = null;
let expectedAuth = Buffer.alloc(0);

export function disabledReason(): string | null {
  if (getUpdateChannel() !== "beta") return "beta channel off";
  return isUnlocked() ? null : "signed out";
}

/** Lets local assistants read the user's meetings, or ends that, as the update channel and the account want it now. */
export function syncTranscriptMcp(): void {
  const reason = disabledReason();
  if (reason) stopTranscriptMcp(reason);
  // From its first moment on a starting server is the current one, so that a second call doesn't start another.
  else if (!server) void start(TRANSCRIPT_MCP_PORT);
}

/** Answers the port, or null when there is no server after all. */
export async function start(port: number): Promise<number | null> {
  try {
    expectedAuth = Buffer.from(`Bearer ${loadToken()}`);
  } catch (err) {
    log.error("TranscriptMcp", "token unavailable, server not started", { err });
    return null;
  }
  const created = createServer((request, response) => void answer(request, response));
  server = created;
  return new Promise((resolve) => {
    created.on("error", (err) => giveUp(created, port, err));
    // Also of a server that was stopped before it could begin: that one never says that it listens.
    created.on("close", () => resolve(null));
    created.listen(port, HOST, () => resolve(welcome(created)));
  });
}

function welcome(created: Server): number {
  boundPort = (created.address() as AddressInfo).port;
  log.info("TranscriptMcp", "server started", { port: boundPort });
  return boundPort;
}

function giveUp(failed: Server, port: number, err: NodeJS.ErrnoException): void {
  if (server === failed) {
    server = null;
    boundPort = null;
  }
  failed.close();
  if (err.code === "EADDRINUSE") log.warn("TranscriptMcp", "port in use, server not started", { port });
  else log.error("TranscriptMcp", "server error", { err });
}

export function stopTranscriptMcp(reason = "app quitting"): void {
  if (!server) return;
  server.close();
  server.closeAllConnections();
  server = null;
  boundPort = null;
  log.info("TranscriptMcp", "server stopped", { reason });
}

async function answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
  if (!isLocal(request) || !isAuthorized(request) || disabledReason()) return void response.writeHead(403).end();
  if (request.url !== "/mcp") return void response.writeHead(404).end();
  if (request.method !== "POST") return void response.writeHead(405, { Allow: "POST" }).end();
  const body = await text(beginningOf(request)).catch(() => null);
  // Nobody reads what is left of it, so no other request could follow.
  if (body === null) response.shouldKeepAlive = false;
  const reply = answerRpc(body);
  if (!reply) return void response.writeHead(202).end();
  response.writeHead(200, { "Content-Type": "application/json", "Cache-Control": "no-store" });
  response.end(JSON.stringify(reply));
}

/** A body of hundreds of megabytes would hold up the whole application: one that is too long fails unread. */
async function* beginningOf(request: IncomingMessage): AsyncGenerator<Buffer> {
  let left = MAX_BODY_BYTES;
  for await (const part of request.iterator({ destroyOnReturn: false })) {
    left -= part.length;
    if (left < 0) throw new Error("too long");
    yield part;
  }
}

/** A web page can reach this port, too, also under a name of its own that it has pointed here. */
function isLocal({ headers: { host, origin } }: IncomingMessage): boolean {
  const own = [`127.0.0.1:${boundPort}`, `localhost:${boundPort}`];
  return own.includes(host ?? "") && (origin === undefined || own.some((name) => origin === `http://${name}`));
}

function isAuthorized({ headers }: IncomingMessage): boolean {
  const given = Buffer.from(headers.authorization ?? "");
  return given.length === expectedAuth.length && timingSafeEqual(given, expectedAuth);
}
