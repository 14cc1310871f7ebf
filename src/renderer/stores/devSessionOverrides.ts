import { readLocalStorage, writeLocalStorage } from "../page/localStorage";
import { pageStore } from "./pageStore";

const STORAGE_KEY = "dev-session-config-overrides";

/** An option that a developer adds to the meeting's configuration, as typed. */
export interface SessionOverride {
  key: string;
  value: string;
}

function isOverride(row: unknown): row is SessionOverride {
  const { key, value } = (row ?? {}) as Record<string, unknown>;
  return typeof key === "string" && typeof value === "string";
}

function storedOverrides(): SessionOverride[] {
  try {
    const rows: unknown = JSON.parse(readLocalStorage(STORAGE_KEY) ?? "[]");
    return Array.isArray(rows) ? rows.filter(isOverride) : [];
  } catch {
    return [];
  }
}

const [store, patch] = pageStore<{ rows: SessionOverride[] }>({ rows: storedOverrides() });

export const useDevSessionOverridesStore = store;

export function setDevSessionOverrides(rows: SessionOverride[]): void {
  writeLocalStorage(STORAGE_KEY, JSON.stringify(rows));
  patch({ rows });
}

/** What the rows mean to the backend: trimmed, complete pairs, of which the last of a key holds. */
export function devSessionOverrideOptions(rows: readonly SessionOverride[]): Record<string, string> {
  return Object.fromEntries(
    rows.map(({ key, value }) => [key.trim(), value.trim()] as const).filter(([key, value]) => key && value),
  );
}
