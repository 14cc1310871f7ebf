import { log } from "../observability/log";

/** Notes controls that are set again and again to the value they have: somewhere, an echo goes in circles. */
export class ControlRequests {
  readonly #repeats = new Map<string, number>();

  reset(): void {
    this.#repeats.clear();
  }

  noteControlRequest(control: string, requested: boolean, previous: boolean): void {
    const repeats = requested === previous ? (this.#repeats.get(control) ?? 0) + 1 : 0;
    this.#repeats.set(control, repeats);
    if (repeats < 2) return;
    log.warn("Session", "Control set to the value it already had", { control, value: String(requested), repeats });
  }
}
