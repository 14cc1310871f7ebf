/** Holds a join back until the page can carry it out. Only the latest one counts. */
export class JoinGate {
  #ready = false;
  #parked: (() => void) | null = null;

  request(join: () => void): void {
    this.#parked = null;
    if (this.#ready) join();
    else this.#parked = join;
  }

  /** The user took matters into their own hands. */
  drop(): void {
    this.#parked = null;
  }

  setReady(ready: boolean): void {
    this.#ready = ready;
    const join = this.#parked;
    if (!ready || !join) return;
    this.#parked = null;
    join();
  }
}
