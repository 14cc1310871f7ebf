import { join } from "node:path";
import { app, safeStorage } from "electron";
import { messageOf } from "../../../common/logging";
import type { SaveResult } from "../../../common/settings";
import { log } from "../../logging/log";
import { fsImpl, removeFile, writeFileAtomicSync } from "../../store";
import { EMPTY_TOKENS, fromAnswer, parseTokens, type TokenAnswer, type Tokens } from "./tokens";

interface TokenFile {
  name: string;
  keys: readonly Exclude<keyof Tokens, "refreshedAt">[];
}

/** One account's tokens, in memory and in an encrypted file. */
export class TokenStore {
  #tokens = EMPTY_TOKENS;

  constructor(
    /** Whose lines these are in the log. */
    readonly source: string,
    private readonly file: TokenFile,
  ) {}

  get current(): Readonly<Tokens> {
    return this.#tokens;
  }

  /** Called once at start, before any other use. */
  load(): void {
    const path = this.#path();
    if (!fsImpl.existsSync(path)) return;
    try {
      this.#tokens = parseTokens(this.#decrypt(fsImpl.readFileSync(path)));
    } catch (err) {
      log.warn(this.source, "token load failed, session cleared", { err });
      this.#tokens = EMPTY_TOKENS;
    }
  }

  /** Takes the tokens of a new sign-in. When they can't be saved, the old ones stay. */
  store(answer: TokenAnswer, environment: string | null): SaveResult {
    const previous = this.#tokens;
    this.#tokens = fromAnswer(answer, { ...EMPTY_TOKENS, environment });
    const result = this.#persist();
    if (!result.ok) this.#tokens = previous;
    return result;
  }

  /** Takes refreshed tokens. They count for this run even when they can't be saved: the old ones are used up. */
  renew(answer: TokenAnswer): SaveResult {
    this.#tokens = { ...fromAnswer(answer, this.#tokens), refreshedAt: Date.now() };
    return this.#persist();
  }

  /** Forgets the tokens in any case, in memory and on disk. */
  clear(): SaveResult {
    this.#tokens = EMPTY_TOKENS;
    const saved = this.#persist();
    if (saved.ok) return saved;
    log.warn(this.source, "could not persist cleared tokens, removing token file", { reason: saved.error });
    try {
      removeFile(this.#path());
      return { ok: true };
    } catch (err) {
      log.error(this.source, "token file delete failed", { err });
      return { ok: false, error: messageOf(err) };
    }
  }

  #path(): string {
    return join(app.getPath("userData"), this.file.name);
  }

  #persist(): SaveResult {
    try {
      if (safeStorage.isEncryptionAvailable()) {
        const text = JSON.stringify(this.#tokens, [...this.file.keys]);
        writeFileAtomicSync(this.#path(), safeStorage.encryptString(text));
      } else {
        // An older copy must not come back at the next start.
        removeFile(this.#path());
        log.warn(this.source, "system encryption unavailable, tokens kept in memory only");
      }
      return { ok: true };
    } catch (err) {
      log.error(this.source, "token persist failed", { err });
      return { ok: false, error: messageOf(err) };
    }
  }

  #decrypt(bytes: Buffer): string {
    if (safeStorage.isEncryptionAvailable()) {
      try {
        return safeStorage.decryptString(bytes);
      } catch {
        log.info(this.source, "token file not encrypted, parsing as plaintext");
      }
    }
    return bytes.toString("utf8");
  }
}
