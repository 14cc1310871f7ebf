/** Holds the latest link back until the application can follow it. */
export class DeeplinkQueue {
  #pendingDeeplinkUrl: string | null = null;
  #handle: ((link: string) => void) | undefined;

  receive(link: string): void {
    if (this.#handle) this.#handle(link);
    else this.#pendingDeeplinkUrl = link;
  }

  /** From now on links are followed at once, beginning with the one that waits, or else with the one given. */
  open(handle: (link: string) => void, startLink: string | null): void {
    this.#handle = handle;
    const link = this.#pendingDeeplinkUrl ?? startLink;
    this.#pendingDeeplinkUrl = null;
    if (link) handle(link);
  }
}

export const deeplinks = new DeeplinkQueue();
