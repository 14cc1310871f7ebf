/** Time that passes only when the benchmark says so, for everything that asks `Date.now` or waits with `setTimeout`. */
export class SimulatedClock {
  #now = 1_000_000;
  #lastId = 0;
  readonly #timers = new Map<number, { at: number; run: () => void }>();

  install(): void {
    Date.now = () => this.#now;
    Object.assign(globalThis, {
      setTimeout: (run: () => void, ms = 0) => {
        this.#timers.set(++this.#lastId, { at: this.#now + ms, run });
        return this.#lastId;
      },
      clearTimeout: (id: number) => this.#timers.delete(id),
    });
  }

  advance(ms: number): void {
    this.#now += ms;
    for (const [id, { at, run }] of this.#timers) {
      if (at > this.#now) continue;
      this.#timers.delete(id);
      run();
    }
  }
}
