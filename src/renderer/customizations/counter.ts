/** What stands beside a row: how many of how many, how many, or that the value isn't there yet. */
export type CounterView =
  { kind: "ratio"; value: number; max: number } | { kind: "countOnly"; value: number } | { kind: "dash" };

export const COUNTER_DASH = "–";

export const ratio = (value: number, max: number): CounterView => ({ kind: "ratio", value, max });
export const countOnly = (value: number): CounterView => ({ kind: "countOnly", value });
export const dash: CounterView = { kind: "dash" };

export function renderCounterView(counter: CounterView): string {
  switch (counter.kind) {
    case "ratio":
      return `${counter.value}/${counter.max}`;
    case "countOnly":
      return String(counter.value);
    case "dash":
      return COUNTER_DASH;
  }
}
