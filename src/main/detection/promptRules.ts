const POPUP_COOLDOWN_MS = 60_000;
const COOLDOWN_RETRY_MARGIN_MS = 500;

export interface PromptConditions {
  isAllowed: boolean;
  isConnected: boolean;
  isPending: boolean;
  isSilenced: boolean;
  cooldownMs: number;
}

/** Why a meeting may not be offered now, and when to try again, if ever. */
export interface PromptBlock {
  reason: "notifications-off" | "session-active" | "prompt-pending" | "silenced" | "cooldown";
  retryAfterMs?: number;
}

export function promptBlock(conditions: PromptConditions): PromptBlock | null {
  const { isAllowed, isConnected, isPending, isSilenced, cooldownMs } = conditions;
  if (!isAllowed) return { reason: "notifications-off" };
  if (isConnected) return { reason: "session-active" };
  if (isPending) return { reason: "prompt-pending" };
  if (isSilenced) return { reason: "silenced" };
  return cooldownMs > 0 ? { reason: "cooldown", retryAfterMs: cooldownMs + COOLDOWN_RETRY_MARGIN_MS } : null;
}

/** What the last offer means for the next one. */
export class PromptMemory {
  #shownAt = Number.NEGATIVE_INFINITY;
  #prompted: { bundleId: string; meetingKey: string | null } | null = null;
  #cooldownWaivedFor: string | null = null;
  #endedMeetingKey: string | null = null;

  /** The meeting whose holder has let the microphone go: its page may still be open. */
  get endedMeetingKey(): string | null {
    return this.#endedMeetingKey;
  }

  /** One wait for all applications: an offer for one delays those for every other. */
  cooldownMs(bundleId: string, now: number): number {
    return bundleId === this.#cooldownWaivedFor ? 0 : Math.max(0, POPUP_COOLDOWN_MS - (now - this.#shownAt));
  }

  /** `meetingKey` is known for meetings in a browser. */
  remember(bundleId: string, meetingKey: string | null, shownAt: number): void {
    this.#shownAt = shownAt;
    this.#prompted = { bundleId, meetingKey };
    this.#cooldownWaivedFor = null;
    if (meetingKey !== null && meetingKey === this.#endedMeetingKey) this.#endedMeetingKey = null;
  }

  /** Answers whether the application's meeting was the one offered last. Its next one then needs no wait. */
  release(bundleId: string): boolean {
    if (this.#prompted?.bundleId !== bundleId) return false;
    this.#cooldownWaivedFor = bundleId;
    this.#endedMeetingKey = this.#prompted.meetingKey;
    this.#prompted = null;
    return true;
  }
}
