import { asRecord } from "../../common/json";

/** Readers for values that the backend writes in more than one way. */

export function nonEmptyString(value: unknown): value is string {
  return typeof value === "string" && value.length > 0;
}

/** A sequence number; the backend may send it as text. */
export function toNumber(value: unknown): number {
  return typeof value === "number" ? value : Number(value) || 0;
}

export function toFiniteNumber(value: unknown): number | undefined {
  if (value === undefined || value === null || value === "") return undefined;
  const number = Number(value);
  return Number.isFinite(number) ? number : undefined;
}

/** The milliseconds of a point in time or a duration, written as seconds and nanoseconds. */
export function protoTimestampToMs(value: unknown): number | undefined {
  const { seconds, nanos } = asRecord(value) ?? {};
  const wholeSeconds = toFiniteNumber(seconds);
  return wholeSeconds === undefined ? undefined : wholeSeconds * 1000 + (toFiniteNumber(nanos) ?? 0) / 1_000_000;
}
