/**
 * How a request's outcome travels. A rejected request would reach the page with the shell's own words before the
 * handler's message, and callers read that message.
 */
export type Envelope<T = unknown> = { ok: true; value: T } | { ok: false; message: string };

/** Questions that a bridge script waits for, because its page expects the answer at once. */
export interface SyncRequests {
  "clipboard:read-text"(): string;
  "clipboard:clear"(): void;
}
