import type { MeetingPlatform } from "../../common/meeting";
import { detectPlatformFromUrl, parseUrl } from "../../common/meetingLinks/hosts";
import { isLongTeamsPath } from "../../common/meetingLinks/meetingNumber";
import { canonicalJoinUrl } from "../../common/meetingLinks/parse";
import { extractMeetingNumber } from "../meetingLinks/meetingNumber";

/** A meeting that a browser shows and that can be joined. */
export interface JoinableMeeting {
  platform: MeetingPlatform;
  meetingUrl: string | null;
  /** Tells two meetings apart. */
  key: string;
}

/** Browsers leave the scheme out where they show an address. */
export function withScheme(address: string): string {
  return /^[a-z][a-z\d+.-]*:/i.test(address) ? address : `https://${address}`;
}

/** Each meeting once, among the addresses of a browser's tabs. */
export function meetingsAmong(addresses: readonly string[]): JoinableMeeting[] {
  const found = addresses.map(withScheme).flatMap((address) => asJoinableMeeting(address) ?? []);
  return distinct(found);
}

export function asJoinableMeeting(address: string): JoinableMeeting | null {
  const url = parseUrl(address);
  const platform = detectPlatformFromUrl(address);
  if (url?.protocol !== "https:" || !platform || !isLiveMeetingPage(url, platform)) return null;
  const number = extractMeetingNumber(address, platform);
  return number ? { platform, meetingUrl: canonicalJoinUrl(address), key: `${platform}:${number}` } : null;
}

/** Whether the page is the meeting itself and not its invitation, the platform's home or the like. */
function isLiveMeetingPage({ pathname }: URL, platform: MeetingPlatform): boolean {
  let path: string;
  try {
    path = decodeURIComponent(pathname);
  } catch {
    return false;
  }
  if (platform === "teams") return isLongTeamsPath(path);
  const parts = path.split("/").filter(Boolean);
  return platform === "meet" ? parts.length === 1 : parts[0] === "wc";
}

export function distinct(meetings: readonly JoinableMeeting[]): JoinableMeeting[] {
  return meetings.filter(({ key }, index) => meetings.findIndex((other) => other.key === key) === index);
}

/** The one meeting that is certainly meant: among several, the one whose prompt hasn't just ended. */
export function soleMeeting(meetings: readonly JoinableMeeting[], endedKey: string | null): JoinableMeeting | null {
  const candidates = meetings.length > 1 ? meetings.filter(({ key }) => key !== endedKey) : meetings;
  return candidates.length === 1 ? candidates[0]! : null;
}
