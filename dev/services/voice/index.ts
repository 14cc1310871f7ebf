import type { IncomingMessage } from "node:http";
import type { Duplex } from "node:stream";
import { type WebSocket, WebSocketServer } from "ws";
import type { Routes } from "../server";
import { Conference, type ConferenceObserver } from "./conference";
import { voiceRoutes } from "./http";
import { Participant } from "./participant";
import { type ConnectRequest, heldParticipantToken, readRequest, type VoiceRequest } from "./requests";

export type { Conference, ConferenceSettings, ConferenceState } from "./conference";
export type { VoiceRequest } from "./requests";

type JoinFault =
  | { kind: "refuse"; status: number; reason?: number; message: string }
  | { kind: "redirect"; cell: string }
  | { kind: "delay"; ms: number };

interface VoiceOptions extends ConferenceObserver {
  /** Told of every conference, before anyone joins it. */
  opened(conference: Conference): void;
}

const CLIENT_PLATFORMS = ["mac", "windows", "other"];

/** The voice backend: one WebSocket for every participant, and the conferences that they meet in. */
export class VoiceBackend {
  /** Every well-formed request of every connection, in order. */
  readonly requests: VoiceRequest[] = [];
  readonly routes: Routes;
  readonly #server = new WebSocketServer({ noServer: true });
  readonly #conferences = new Map<string, Conference>();
  readonly #members = new WeakMap<WebSocket, { conference: Conference; participant: Participant }>();
  readonly #faults: JoinFault[] = [];

  constructor(private readonly options: VoiceOptions) {
    this.routes = voiceRoutes(options.violation);
  }

  /** The conference of this platform and meeting number, also before anyone has joined it. */
  conference(type: ConnectRequest["type"], id: string): Conference {
    const key = `${type} ${id}`;
    let conference = this.#conferences.get(key);
    if (!conference) {
      conference = new Conference(this.options);
      this.#conferences.set(key, conference);
      this.options.opened(conference);
    }
    return conference;
  }

  /** The next join fails like this, and the backend hangs up. */
  refuseNextJoin(status: number, reason?: number, message = "refused"): void {
    this.#faults.push({ kind: "refuse", status, reason, message });
  }

  /** The next join is sent on to another cell. */
  redirectNextJoin(cell: string): void {
    this.#faults.push({ kind: "redirect", cell });
  }

  /** The next join is answered late; `Infinity` leaves the client without any answer. */
  delayNextJoin(ms: number): void {
    this.#faults.push({ kind: "delay", ms });
  }

  /** Begins anew: it knows no conference and no participant any more. */
  restart(): void {
    for (const conference of this.#conferences.values()) {
      conference.drop();
      conference.close();
    }
    this.#conferences.clear();
  }

  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void {
    const query = new URL(request.url ?? "/", "https://localhost").searchParams;
    if (query.get("clientType") !== "app" || !CLIENT_PLATFORMS.includes(query.get("clientPlatform") ?? ""))
      this.options.violation(`a voice client introduces itself as "${query}"`);
    this.#server.handleUpgrade(request, socket, head, (connection) => this.#serve(connection));
  }

  close(): void {
    for (const conference of this.#conferences.values()) conference.close();
  }

  #serve(socket: WebSocket): void {
    socket.on("error", (error) => this.options.violation(`voice: ${error.message}`));
    socket.on("message", (data, isBinary) => {
      const read = isBinary ? { problem: "a frame is binary" } : readRequest(String(data));
      if ("request" in read) {
        this.requests.push(read.request);
        this.#handle(socket, read.request);
        return;
      }
      this.options.violation(`voice: ${read.problem}`);
      if (read.action === "connectRequest") refuse(socket, { status: 400, message: read.problem });
    });
  }

  #handle(socket: WebSocket, request: VoiceRequest): void {
    const member = this.#members.get(socket);
    if (request.action === "connectRequest") this.#connect(socket, request.payload);
    else member?.conference.handle(member.participant, request);
  }

  #connect(socket: WebSocket, request: ConnectRequest): void {
    const fault = this.#faults.shift();
    if (!fault) this.#join(socket, request);
    else if (fault.kind === "refuse") refuse(socket, fault);
    else if (fault.kind === "redirect") socket.send(JSON.stringify({ cellRedirectResponse: { cell: fault.cell } }));
    // Whoever hangs doesn't answer a goodbye either.
    else if (fault.ms === Number.POSITIVE_INFINITY) socket.pause();
    else setTimeout(() => this.#join(socket, request), fault.ms);
  }

  #join(socket: WebSocket, request: ConnectRequest): void {
    const conference = this.conference(request.type, request.conferenceId);
    const token = heldParticipantToken(request);
    const known = conference.participants.find((participant) => participant.token === token);
    if (token && !known) {
      // Also what a client hears that outlived a restart of the services: it then joins anew.
      refuse(socket, { status: 403, reason: 4030000, message: "unknown participant" });
      return;
    }
    const participant = known ?? new Participant(request);
    this.#members.set(socket, { conference, participant });
    participant.connect(socket);
    participant.send({ connectResponse: { success: { participantToken: participant.token } } });
    conference.join(participant);
  }
}

function refuse(socket: WebSocket, error: { status: number; reason?: number; message: string }): void {
  const errorMessage = { statusCode: error.status, reasonCode: error.reason ?? 0, message: error.message };
  socket.send(JSON.stringify({ connectResponse: { failure: { errorMessage } } }));
  socket.close();
}
