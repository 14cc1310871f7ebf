import { createHash, randomBytes } from "node:crypto";
import type { AuthCallbackParams } from "../../deeplink/links";
import { log } from "../../logging/log";
import { openExternal } from "../../windows/openExternal";

export const LOGIN_TIMEOUT_MS = 5 * 60_000;

export const randomToken = (bytes: number) => randomBytes(bytes).toString("base64url");

/** What a sign-in page is given, and what has to come back from it. */
export interface LoginProof {
  state: string;
  challenge: string;
}

/** What one sign-in asks of the browser and does with the answer. */
interface LoginSteps {
  address(proof: LoginProof): string;
  /** Trades the browser's code for tokens, unless the sign-in is no longer wanted once they are there. */
  exchange(code: string, verifier: string, isWanted: () => boolean): Promise<boolean>;
  /** Another road than links for the browser's answer. The sign-in fails with it. */
  listen?(): Promise<void>;
  /** Run once, whatever came of it. */
  end?(): void;
}

interface PendingLogin extends LoginSteps {
  state: string;
  verifier: string;
  /** A callback for it has been taken up; later ones don't count. */
  handling: boolean;
  timer: NodeJS.Timeout;
  resolve(success: boolean): void;
}

/** The sign-ins of one account through the system's browser. One at a time: a newer one ends the older. */
export class BrowserLogin {
  #pending: PendingLogin | undefined;

  constructor(
    /** Whose lines these are in the log. */
    private readonly source: string,
  ) {}

  /** Makes room for a new sign-in. */
  supersede(): void {
    if (!this.#pending) return;
    log.info(this.source, "superseding a previous in-flight login");
    this.cancel();
  }

  /** Ends the sign-in under way as failed: its tokens won't count any more. */
  cancel(): void {
    this.#settle(this.#pending, false);
  }

  /** Opens the sign-in page. Answers whether the account's tokens are there and saved. */
  run(steps: LoginSteps): Promise<boolean> {
    const verifier = randomToken(32);
    const challenge = createHash("sha256").update(verifier).digest("base64url");
    const state = randomToken(32);
    this.cancel();
    return new Promise((resolve) => {
      const timer = setTimeout(() => {
        log.info(this.source, "login timed out waiting for the browser callback");
        this.#settle(login, false);
      }, LOGIN_TIMEOUT_MS);
      const login: PendingLogin = { ...steps, state, verifier, handling: false, timer, resolve };
      this.#pending = login;
      steps.listen?.().catch((err) => {
        log.info(this.source, "loopback callback was not received", { err });
        this.#settle(login, false);
      });
      openExternal(steps.address({ state, challenge })).catch((err) => {
        log.error(this.source, "could not open the browser for login", { err });
        this.#settle(login, false);
      });
    });
  }

  /** Takes what the browser brought back, whatever becomes of it. */
  take(callback: AuthCallbackParams): void {
    const login = this.#pending;
    if (!login) {
      log.info(this.source, "auth callback arrived with no login in progress");
      return;
    }
    if (login.handling) {
      log.info(this.source, "duplicate auth callback ignored");
      return;
    }
    login.handling = true;
    const reason = rejection(callback, login.state);
    if (reason !== null) {
      log.warn(this.source, "auth callback rejected", { reason });
      this.#settle(login, false);
      return;
    }
    login
      .exchange(callback.code!, login.verifier, () => this.#pending === login)
      .then(
        (success) => this.#settle(login, success),
        (err) => {
          log.error(this.source, "code exchange failed", { err });
          this.#settle(login, false);
        },
      );
  }

  #settle(login: PendingLogin | undefined, success: boolean): void {
    if (!login || login !== this.#pending) return;
    this.#pending = undefined;
    clearTimeout(login.timer);
    login.end?.();
    login.resolve(success);
  }
}

function rejection({ code, state, error }: AuthCallbackParams, expected: string): string | null {
  if (error) return error;
  if (state !== expected) return "state mismatch";
  return code ? null : "no code returned";
}
