import { log } from "../logging/log";
import { readBrowserAddresses } from "../nativeHelper/queries";
import { type JoinableMeeting, meetingsAmong, soleMeeting } from "./joinableMeeting";
import { findWindowsBrowserMeeting } from "./windowsBrowser";

/** The browsers of which the log knows that nobody may read their tabs. */
const untrustedWarned = new Set<string>();

/**
 * The one meeting that a browser shows, or null.
 * @param endedKey the meeting whose prompt has just ended: its page may still be open beside the new one
 */
export async function findBrowserMeeting(bundleId: string, endedKey: string | null): Promise<JoinableMeeting | null> {
  if (process.platform === "win32") return findWindowsBrowserMeeting(bundleId, endedKey);
  return process.platform === "darwin" ? findMacBrowserMeeting(bundleId, endedKey) : null;
}

async function findMacBrowserMeeting(bundleId: string, endedKey: string | null): Promise<JoinableMeeting | null> {
  const { status, addresses } = await readBrowserAddresses(bundleId);
  if (status !== "ok") {
    warnOfUnreadTabs(bundleId, status);
    return null;
  }
  const meetings = meetingsAmong(addresses);
  const meeting = soleMeeting(meetings, endedKey);
  if (!meeting) {
    const fields = { bundleId, candidates: meetings.length, tabUrls: addresses.length };
    log.debug("BrowserCapture", "no meeting page in browser", fields);
  }
  return meeting;
}

function warnOfUnreadTabs(bundleId: string, status: string): void {
  if (status !== "untrusted") {
    log.warn("BrowserCapture", "tab read failed", { bundleId, status });
  } else if (!untrustedWarned.has(bundleId)) {
    untrustedWarned.add(bundleId);
    const message = "accessibility permission missing, browser meetings cannot be detected";
    log.warn("BrowserCapture", message, { bundleId });
  }
}
