import { isTransientNetError } from "../ipc";

/** The user has started the application where it was downloaded, and the system lets nobody write there. */
export function isReadOnlyVolumeError(message: string): boolean {
  return /read[- ]only volume|move the application out of the downloads directory/i.test(message);
}

/** The user has closed the system's question whether the application may replace itself. */
const AUTH_PROMPT_DISMISSED = /OSStatus[^)]*-6000[56]\.?\)/;

/** Why a failure needs no developer, or null when it is a real one. */
export function updaterErrorReason(message: string): string | null {
  if (isTransientNetError(message)) return "transient network";
  if (isReadOnlyVolumeError(message)) return "read-only volume";
  return AUTH_PROMPT_DISMISSED.test(message) ? "auth prompt dismissed" : null;
}
