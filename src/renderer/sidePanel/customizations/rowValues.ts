import type { CustomizationOption, StyleProfileSummary } from "../../../common/customizations";
import { COUNTER_DASH, type CounterView, renderCounterView } from "../../customizations/counter";

/** The name of a single choice, or what stands for one that the account can't see. */
export function resolveSelectedCustomizationName(
  list: CustomizationOption[],
  selectedId: string | null,
  privateLabel: string,
): string | undefined {
  if (!selectedId) return undefined;
  return list.find(({ id }) => id === selectedId)?.name ?? privateLabel;
}

/** What a row says: the name of the only thing in it, else how many there are. */
export function resolveCustomizationRowValue(counter: CounterView, names: string[], noneSet: string): string {
  if (counter.kind !== "dash" && counter.value === 0) return noneSet;
  const [only] = names;
  const isNamed = counter.kind === "ratio" && counter.value === 1 && names.length === 1 && only;
  return isNamed ? only : renderCounterView(counter);
}

interface StyleProfileLabel {
  isSettled: boolean;
  activeName: string | null;
  profiles: StyleProfileSummary[];
  isListMissing: boolean;
  remoteId: string | null;
  privateLabel: string;
  noneSet: string;
}

/** The meeting's style profile for those who don't manage its translation. */
export function resolveStyleProfileRowLabel(row: StyleProfileLabel): string {
  if (!row.isSettled) return COUNTER_DASH;
  if (row.activeName) return row.activeName;
  if (!row.remoteId) return row.noneSet;
  if (row.isListMissing) return COUNTER_DASH;
  return row.profiles.find(({ id, shared }) => id === row.remoteId && shared)?.name ?? row.privateLabel;
}
