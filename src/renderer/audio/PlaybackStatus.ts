const PLAYBACK_STATUS_IDLE_DELAY_MS = 1000;
const PLAYBACK_STATUS_POLL_MS = 500;

/** Whether translated speech sounds: from the first chunk that is played until all voices have fallen silent. */
export class PlaybackStatus {
  #active = false;
  #timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly isSounding: () => boolean,
    private readonly onChange: ((playing: boolean) => void) | undefined,
  ) {}

  /** A translated chunk went to its player. */
  markTranslatedPlayback(): void {
    this.#scheduleCheck(PLAYBACK_STATUS_IDLE_DELAY_MS);
    this.#set(true);
  }

  stop(): void {
    clearTimeout(this.#timer);
    this.#set(false);
  }

  #scheduleCheck(delayMs: number): void {
    clearTimeout(this.#timer);
    this.#timer = setTimeout(() => {
      if (this.isSounding()) this.#scheduleCheck(PLAYBACK_STATUS_POLL_MS);
      else this.#set(false);
    }, delayMs);
  }

  #set(active: boolean): void {
    if (active === this.#active) return;
    this.#active = active;
    this.onChange?.(active);
  }
}
