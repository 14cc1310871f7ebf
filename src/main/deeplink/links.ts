import { detectPlatformFromUrl, isUnsupportedTeamsHost, parseUrl } from "../../common/meetingLinks/hosts";

export const DEEPLINK_SCHEME = "orvel-voice";
export const LOOPBACK_HOST = "127.0.0.1";
const MAX_CID_LENGTH = 4096;

const GUID = /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i;
const NIL_GUID = "00000000-0000-0000-0000-000000000000";
const TEAMS_JOIN_PATH = /^\/l\/meetup-join\/19:[^/]+@thread\.(v2|tacv2|skype)\/\d+\/?$/i;

/** A meeting that a link asks the application to join. */
export interface JoinLink {
  meetingUrl: string;
  prefilledCode: string | null;
  /** The user's id in a Teams meeting; present only in links from the Teams side panel. */
  participantId?: string;
  cell: string | null;
}

export interface AuthCallbackParams {
  code: string | null;
  state: string | null;
  error: string | null;
}

export function findDeeplinkInArgv(argv: readonly unknown[]): string | null {
  const isLink = (arg: unknown): arg is string => typeof arg === "string" && arg.startsWith(`${DEEPLINK_SCHEME}://`);
  return argv.find(isLink) ?? null;
}

/** The link's parts after the scheme; "scheme:join/…" and "scheme://join/…" are the same link. */
function segments(link: URL): string[] {
  return `${link.host}/${link.pathname}`.split("/").filter(Boolean);
}

function parseOwnLink(text: string): URL | null {
  const link = parseUrl(text);
  return link?.protocol === `${DEEPLINK_SCHEME}:` ? link : null;
}

/** Decodes the meeting's address out of a join link. */
export function cidToJoinUrl(cid: string): string {
  if (cid.length > MAX_CID_LENGTH) throw new Error("cid too long");
  return Buffer.from(cid, "base64url").toString("utf8");
}

function decodeMeetingUrl(cid: string): string | null {
  if (!cid || cid.length > MAX_CID_LENGTH) return null;
  const address = cidToJoinUrl(cid);
  return parseUrl(address)?.protocol === "https:" ? address : null;
}

/** Whether a link may name the user's own seat: only in a Teams meeting that can be joined by its long address. */
function isTeamsSeat(meetingUrl: string, participantIds: string[]): boolean {
  const [participantId] = participantIds;
  if (participantIds.length !== 1 || !GUID.test(participantId!) || participantId === NIL_GUID) return false;
  if (detectPlatformFromUrl(meetingUrl) !== "teams" || isUnsupportedTeamsHost(meetingUrl)) return false;
  const { username, password, pathname } = new URL(meetingUrl);
  if (username || password) return false;
  try {
    return TEAMS_JOIN_PATH.test(decodeURIComponent(pathname));
  } catch {
    return false;
  }
}

/** Reads a join link, or answers null for anything that is not exactly one. */
export function parseDeeplink(text: string): JoinLink | null {
  const link = parseOwnLink(text);
  if (!link) return null;
  const [action, ...rest] = segments(link);
  if (action !== "join") return null;
  const joinId = rest.join("/");
  const meetingUrl = decodeMeetingUrl(joinId.slice(joinId.indexOf("_") + 1));
  if (!meetingUrl) return null;

  const query = link.searchParams;
  const cells = query.getAll("cell").map((cell) => cell.trim());
  if (cells.length > 1 || cells[0] === "") return null;
  const participantIds = query.getAll("participantId");
  if (participantIds.length > 0 && !isTeamsSeat(meetingUrl, participantIds)) return null;

  return {
    meetingUrl,
    prefilledCode: query.get("code")?.trim() || null,
    ...(participantIds.length > 0 && { participantId: participantIds[0]! }),
    cell: cells[0] ?? null,
  };
}

function callbackParams({ searchParams }: URL): AuthCallbackParams {
  return { code: searchParams.get("code"), state: searchParams.get("state"), error: searchParams.get("error") };
}

/** What a browser sign-in hands back through the application's own scheme. */
export function parseAuthCallback(text: string, action = "auth"): AuthCallbackParams | null {
  const link = parseOwnLink(text);
  return link && segments(link)[0] === action ? callbackParams(link) : null;
}

/** The same through the loopback listener. */
export function parseLoopbackAuthCallback(address: string, callbackPath: string): AuthCallbackParams | null {
  const url = parseUrl(address);
  const matches = url?.protocol === "http:" && url.hostname === LOOPBACK_HOST && url.pathname === callbackPath;
  return matches ? callbackParams(url) : null;
}
