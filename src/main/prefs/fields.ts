import { asRecord } from "../../common/json";

/** How the fields of a stored record are read: a value of the wrong kind gives the field's default. */
export const booleanOr = (value: unknown, fallback: boolean) => (typeof value === "boolean" ? value : fallback);
export const numberOr = <T>(value: unknown, fallback: T) => (typeof value === "number" ? value : fallback);
export const trimmedText = (value: unknown) => (typeof value === "string" ? value.trim() : "");

/** A record whose named fields are all numbers, or null. */
export function numbersOrNull<K extends string>(value: unknown, keys: readonly K[]): Record<K, number> | null {
  const fields = asRecord(value);
  if (!fields || !keys.every((key) => typeof fields[key] === "number")) return null;
  return Object.fromEntries(keys.map((key) => [key, fields[key]])) as Record<K, number>;
}
