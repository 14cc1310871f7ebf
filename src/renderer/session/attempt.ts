import type { VcaBackend } from "../../common/environments";
import type { ConnectionMode } from "./join";

/**
 * One attempt to connect, and what holds only for it. Every further attempt, the meeting's end and the session's own end
 * put a new record in its place: whoever still holds the old one is late, and must not touch the next meeting.
 */
export class Attempt {
  backend: VcaBackend | null = null;
  /** The raw meeting number and the participant's id, as the backend was told them. */
  conferenceId: string | null = null;
  participantId: string | null = null;
  /** The participant's id is that of the user's own account in the meeting application. */
  assertsLocalUser = false;

  /** What the user asked for that needs a proof of who they are. */
  diduvOptIn = false;
  codePromptOptIn = false;
  pendingSpokenLanguage = "";

  /** The connection has been gone for so long that the user would miss something. */
  isCutOff = false;

  /** The backend took its recognition back: no voice until the user asks for it again. */
  speechRefused = false;

  constructor(
    readonly generation: number,
    readonly mode: ConnectionMode = "manual",
  ) {}
}

/** A delayed action of the running attempt. Starting it again puts it off; it never acts on a later attempt. */
export class AttemptTimer {
  #id: ReturnType<typeof setTimeout> | undefined;
  #attempt: Attempt | undefined;

  constructor(private readonly session: { readonly attempt: Attempt }) {}

  get isRunning(): boolean {
    return this.#attempt === this.session.attempt;
  }

  start(delayMs: number, action: () => void): void {
    this.stop();
    this.#attempt = this.session.attempt;
    this.#id = setTimeout(() => {
      const isDue = this.isRunning;
      this.#attempt = undefined;
      if (isDue) action();
    }, delayMs);
  }

  stop(): void {
    clearTimeout(this.#id);
    this.#attempt = undefined;
  }
}
