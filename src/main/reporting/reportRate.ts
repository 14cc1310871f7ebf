import type { ErrorEvent } from "@sentry/core";

const MAX_PER_MINUTE = 5;
/** Stands in a fingerprint for what the service makes of the report itself. */
const OWN_GROUPING = "{{ default }}";

let lastMinute: { group: string; at: number }[] = [];

/** Whether enough reports of the same kind have left: an error in a loop would send hundreds that tell nothing new. */
export function isRepeated(event: ErrorEvent): boolean {
  const now = performance.now();
  lastMinute = lastMinute.filter(({ at }) => now - at < 60_000);
  const group = groupOf(event);
  if (lastMinute.filter((earlier) => earlier.group === group).length >= MAX_PER_MINUTE) return true;
  lastMinute.push({ group, at: now });
  return false;
}

function groupOf({ fingerprint = [OWN_GROUPING], message, exception }: ErrorEvent): string {
  if (!fingerprint.includes(OWN_GROUPING)) return JSON.stringify(fingerprint);
  const thrown = exception?.values?.map(({ type, value, stacktrace }) => [type, stacktrace?.frames?.at(-1) ?? value]);
  return JSON.stringify([fingerprint, thrown ?? message]);
}
