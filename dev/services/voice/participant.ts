import { WebSocket } from "ws";
import type { ConnectRequest } from "./requests";
import { type Frame, ListenerStreams, newId } from "./streams";

/** Somebody who uses the application in a meeting. It outlives its connection: who returns with its token goes on. */
export class Participant {
  readonly token = newId("tok");
  readonly id: string;
  readonly signedIn: boolean;
  readonly streams = new ListenerStreams((frame) => this.send(frame));
  /** The backend's last word on who this is, repeated to a client that returns. */
  verification: Frame | undefined;
  /** The access code that the bot posted for this participant; it works once. */
  accessCode: string | undefined;
  /** The voice that reads translations to this participant; absent for one like the speaker's own. */
  diduvType: "defaultMale" | "defaultFemale" | undefined;
  #socket: WebSocket | undefined;

  constructor(request: ConnectRequest) {
    this.id = request.participantId;
    this.signedIn = Boolean(request.orvelToken);
  }

  get connected(): boolean {
    return this.#socket?.readyState === WebSocket.OPEN;
  }

  connect(socket: WebSocket): void {
    this.#socket = socket;
    this.streams.connected();
  }

  /** Sends one frame; text and bytes go out as they are, so that a test can send what no backend should. */
  send(frame: Frame | string | Buffer): void {
    if (!this.connected) return;
    this.#socket?.send(typeof frame === "string" || Buffer.isBuffer(frame) ? frame : JSON.stringify(frame));
  }

  verify(verification: Frame): void {
    this.verification = verification;
    this.send(verification);
  }

  /** Breaks the connection off without a closing word, as a lost network does. */
  drop(): void {
    this.#socket?.terminate();
  }
}
