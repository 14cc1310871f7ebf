import type { MeetingPlatform } from "../../common/meeting";
import {
  detectPlatformFromUrl as detectPlatform,
  isUnsupportedTeamsHost,
  parseUrl,
  urlHost,
} from "../../common/meetingLinks/hosts";
import {
  findMeetCode,
  findTeamsMeetingId,
  findZoomNumber,
  isLongTeamsPath,
} from "../../common/meetingLinks/meetingNumber";
import { log } from "../logging/log";

/** The platform of a link found on this computer. A text that is no address leaves a line in the log. */
export function detectPlatformFromUrl(address: string): MeetingPlatform | null {
  if (!parseUrl(address)) warn("platform detection failed", address, new TypeError("Invalid URL"));
  return detectPlatform(address);
}

/**
 * The number by which the voice backend knows the meeting, or null. Stricter than the join form, which takes whatever
 * a person pasted: a path with a broken escape names no meeting.
 */
export function extractMeetingNumber(address: string, platform: MeetingPlatform): string | null {
  if (platform === "teams") return isUnsupportedTeamsHost(address) ? null : deriveTeamsConferenceId(address);
  try {
    const url = new URL(address);
    return platform === "meet" ? findMeetCode(segments(url)) : findZoomNumber(url);
  } catch (err) {
    warn("meeting number extraction failed", address, err, { platform });
    return null;
  }
}

/** The backend knows meetings of long links by the base64 form of their thread id. */
export function deriveTeamsConferenceId(address: string): string | null {
  const id = deriveMeetingId(address);
  if (id === null) return null;
  const cid = isLongTeamsPath(new URL(address).pathname) ? Buffer.from(id).toString("base64") : id;
  log.debug("MeetingUrl", "derived teams conference id", { cid });
  return cid;
}

/** What a Teams link calls its meeting: a thread id or, in short links, a number. */
export function deriveMeetingId(address: string): string | null {
  try {
    return findTeamsMeetingId(segments(new URL(address)));
  } catch (err) {
    warn("meeting id derivation failed", address, err);
    return null;
  }
}

function segments({ pathname }: URL): string[] {
  return pathname.split("/").filter(Boolean).map(decodeURIComponent);
}

/** Names the link by its host only: the rest can hold passwords. */
function warn(message: string, address: string, err: unknown, fields = {}): void {
  log.warn("MeetingUrl", message, { err, host: urlHost(address), ...fields });
}
