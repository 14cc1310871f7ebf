import type { IncomingMessage } from "node:http";
import type { Duplex } from "node:stream";
import type { Handler, Routes, Upgrade } from "./server";
import { webAppPage } from "./webApp";

/** Finds who answers a request, and writes down what was asked and what nobody answers. */
export class Dispatcher {
  readonly requests: string[] = [];
  readonly #answersInPlace = new Map<string, Handler[]>();

  constructor(
    private readonly routes: Routes,
    private readonly upgrades: Record<string, Upgrade>,
    private readonly violation: (text: string) => void,
  ) {}

  answerNext(route: string, handler: Handler): void {
    this.#answersInPlace.set(route, [...(this.#answersInPlace.get(route) ?? []), handler]);
  }

  answer(request: Request): Response | Promise<Response> {
    const route = `${request.method} ${new URL(request.url).pathname}`;
    this.requests.push(route);
    const handler = this.#answersInPlace.get(route)?.shift() ?? this.routes[route];
    if (handler) return handler(request);
    const page = request.method === "GET" ? webAppPage(request) : undefined;
    if (page) return page;
    this.violation(`no service answers ${route}`);
    return new Response("Not found", { status: 404 });
  }

  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void {
    const { pathname } = new URL(request.url ?? "/", "https://localhost");
    const upgrade = this.upgrades[pathname];
    if (upgrade) {
      upgrade(request, socket, head);
      return;
    }
    this.violation(`no service takes a WebSocket at ${pathname}`);
    socket.end("HTTP/1.1 404 Not Found\r\n\r\n");
  }
}
