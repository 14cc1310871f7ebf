import type { MeetingPlatform } from "../meeting";

export const PLATFORM_LABELS: Record<MeetingPlatform, string> = { zoom: "Zoom", teams: "Teams", meet: "Meet" };
export const PLATFORM_DISPLAY_NAMES: Record<MeetingPlatform, string> = {
  zoom: "Zoom",
  teams: "Microsoft Teams",
  meet: "Google Meet",
};

/** Teams' web host under any top-level domain. */
const TEAMS_MAIN_HOST = /^teams\.microsoft\.[^.]+$/;
const TEAMS_OTHER_HOSTS = ["teams.live.com", "teams.cloud.microsoft"];
/** Clouds that the meeting bot cannot enter: China, the US government and the US defence department. */
export const UNSUPPORTED_TEAMS_HOSTS = ["teams.microsoftonline.cn", "gov.teams.microsoft.us", "dod.teams.microsoft.us"];
const ZOOM_DOMAINS = ["zoom.us", "zoom.com", "zoomgov.com"];
export const ZOOM_JOIN_HOST = "zoom.us";
export const TEAMS_JOIN_HOST = "teams.microsoft.com";
export const MEET_HOST = "meet.google.com";

export function parseUrl(address: string): URL | null {
  return URL.canParse(address) ? new URL(address) : null;
}

/** The part of a link that may stand in the log. */
export function urlHost(address: string): string {
  return parseUrl(address)?.hostname ?? "unparsable";
}

export function isWithinDomain(host: string, domain: string): boolean {
  return host === domain || host.endsWith(`.${domain}`);
}

/** A host as the platform rules compare it; null for text that is no address. */
function comparableHost(address: string): string | null {
  return parseUrl(address)?.hostname.toLowerCase().replace(/\.$/, "") ?? null;
}

function isUnsupportedHost(host: string): boolean {
  return UNSUPPORTED_TEAMS_HOSTS.some((domain) => isWithinDomain(host, domain));
}

export function isUnsupportedTeamsHost(address: string): boolean {
  const host = comparableHost(address);
  return host !== null && isUnsupportedHost(host);
}

/** The platform of a meeting link. Teams' unsupported clouds are Teams too. */
export function detectPlatformFromUrl(address: string): MeetingPlatform | null {
  const host = comparableHost(address);
  if (host === null) return null;
  if (TEAMS_MAIN_HOST.test(host) || isUnsupportedHost(host) || TEAMS_OTHER_HOSTS.includes(host)) return "teams";
  if (ZOOM_DOMAINS.some((domain) => isWithinDomain(host, domain))) return "zoom";
  return host === MEET_HOST ? "meet" : null;
}
