import type { UpdateStatus } from "../../common/initialState";
import { log } from "../logging/log";

let status: UpdateStatus = { kind: "idle" };
/** The version that the user doesn't want to hear of again in this run. */
let dismissedVersion: string | null = null;
const listeners = new Set<() => void>();

export const getUpdateStatus = (): UpdateStatus => status;

export function followUpdateStatus(listener: () => void): void {
  listeners.add(listener);
}

const tellListeners = () => {
  for (const listener of listeners) listener();
};

/** Answers false when nothing has changed. Only another kind of status is worth a line in the log. */
export function setStatus(next: UpdateStatus): boolean {
  if (JSON.stringify(next) === JSON.stringify(status)) return false;
  const isNewKind = next.kind !== status.kind;
  status = next;
  if (isNewKind) {
    const version = "version" in next ? next.version : undefined;
    const reason = next.kind === "error" ? next.message : undefined;
    log.info("Updater", "status changed", { status: next.kind, version, reason });
  }
  tellListeners();
  return true;
}

/** The version that is on offer, whatever has become of its download. */
function offeredVersion(): string | null {
  const { kind } = status;
  return kind === "available" || kind === "downloading" || kind === "downloaded" ? status.version : null;
}

export const isUpdateDismissed = (): boolean => dismissedVersion !== null && dismissedVersion === offeredVersion();

export function dismissUpdate(): void {
  const version = offeredVersion();
  if (version === null) return;
  dismissedVersion = version;
  tellListeners();
}

/** A newer version than the one that was skipped is offered again. */
export function offerVersion(version: string): void {
  if (dismissedVersion !== version) dismissedVersion = null;
  setStatus({ kind: "available", version });
}
