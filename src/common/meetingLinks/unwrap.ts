import { serviceSettings } from "../serviceSettings";
import { isWithinDomain, parseUrl } from "./hosts";
import { decode } from "./meetingNumber";

const OWN_MEETING_PATH =
  /\/diduv\/(?:meetings|meetings-web|meetings-demo-v2e|c)\/[A-Za-z0-9-]+_(?<meeting>[A-Za-z0-9_-]+)\/?$/;

const SEARCH_HOSTS = ["google.com", "www.google.com"];
const SAFE_LINKS_DOMAIN = "safelinks.protection.outlook.com";
const REDIRECT_HOST_PATTERN = /redirect|safelink|click|tracking/;
/** Where redirecting services keep the address they lead to. */
const WRAPPER_URL_PARAMS = ["url", "q", "u", "destination", "redirect", "target"];

/** The backend cell that one of the maker's own meeting links asks for. */
export type CellHint = { kind: "absent" } | { kind: "explicit"; value: string } | { kind: "invalid" };

export function looksLikeHttpUrl(text: string): boolean {
  return /^https?:\/\//i.test(text);
}

export function extractEmbeddedUrl(address: string): string | null {
  const query = parseUrl(address)?.searchParams;
  const values = WRAPPER_URL_PARAMS.flatMap((key) => query?.get(key) ?? []);
  return values.flatMap((value) => [value, decode(value)]).find(looksLikeHttpUrl) ?? null;
}

function isWrapperUrl(address: string): boolean {
  const url = parseUrl(address);
  if (!url) return false;
  const host = url.hostname.toLowerCase();
  if (SEARCH_HOSTS.includes(host) && url.pathname.toLowerCase() === "/url") return true;
  if (host.endsWith(`.${SAFE_LINKS_DOMAIN}`)) return true;
  return REDIRECT_HOST_PATTERN.test(host) && extractEmbeddedUrl(address) !== null;
}

/** The address that a mail scanner or a search engine wrapped, or the input itself. */
export function unwrapUrlOnce(address: string): string {
  return isWrapperUrl(address) ? (extractEmbeddedUrl(address) ?? address) : address;
}

function cellHintFromOrvelUrl(url: URL): CellHint {
  const [value, ...more] = url.searchParams.getAll("cell").map((cell) => cell.trim());
  if (value === undefined) return { kind: "absent" };
  return value === "" || more.length > 0 ? { kind: "invalid" } : { kind: "explicit", value };
}

/** The meeting link inside one of the maker's own, or null for any other address. */
export function unwrapOrvelMeetingUrl(address: string): { meetingUrl: string; cellHint: CellHint } | null {
  const url = parseUrl(address);
  if (!url || !serviceSettings.meetingLinkDomains.some((domain) => isWithinDomain(url.hostname, domain))) return null;
  const encoded = OWN_MEETING_PATH.exec(url.pathname)?.groups?.meeting;
  const meetingUrl = encoded && decodeBase64Url(encoded);
  return meetingUrl ? { meetingUrl, cellHint: cellHintFromOrvelUrl(url) } : null;
}

function decodeBase64Url(text: string): string | null {
  try {
    return atob(text.replaceAll("-", "+").replaceAll("_", "/"));
  } catch {
    return null;
  }
}
