export type JsonRecord = Record<string, unknown>;

/** The value when it is an object with keys; lists and null are none. */
export function asRecord(value: unknown): JsonRecord | undefined {
  return typeof value === "object" && value !== null && !Array.isArray(value) ? (value as JsonRecord) : undefined;
}

export function asString(value: unknown): string | null {
  return typeof value === "string" ? value : null;
}
