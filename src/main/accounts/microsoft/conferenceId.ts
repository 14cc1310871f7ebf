import { TEAMS_JOIN_HOST } from "../../../common/meetingLinks/hosts";
import { log } from "../../logging/log";
import { extractMeetingNumber } from "../../meetingLinks/meetingNumber";
import { fetchJoinMeetingId, type JoinMeetingIdLookup } from "./graph";
import { getValidToken } from "./tokens";

/** How long somebody who has clicked "join" may wait for the meeting's number. */
const JOIN_LOOKUP_TIMEOUT_MS = 3000;

interface ConferenceId {
  /** The number by which the voice backend knows the meeting. */
  meetingNumber: string | null;
  /** The short address under which the bot joins. */
  shortJoinUrl: string | null;
  /** "unknown" means that there is a number, but not for us; "fallback" that the link's own has to do. */
  status: "resolved" | "fallback" | "unknown";
}

interface Derived extends ConferenceId {
  joinUrl: string | null;
  /** Another look-up would find no more. */
  settled: boolean;
}

const initialDerived: Derived = {
  joinUrl: null,
  meetingNumber: null,
  shortJoinUrl: null,
  status: "fallback",
  settled: false,
};

/** The last link that was looked up: while the user stays in a meeting, no poll asks again. */
let derived = initialDerived;
let lastLogged: string | null = null;
let generation = 0;

/** Forgets what was found with an earlier sign-in, and what is still being looked up with it. */
export function forgetConferenceId(): void {
  derived = initialDerived;
  lastLogged = null;
  generation++;
}

function logConferenceId(source: "urlNumber" | "joinMeetingId" | "joinUrlBase64", conferenceId: string | null): void {
  const line = `${source}:${conferenceId}`;
  if (conferenceId === null || line === lastLogged) return;
  lastLogged = line;
  log.info("Teams", "conference id resolved", { source, conferenceId });
}

type ResolvedLookup = Extract<JoinMeetingIdLookup, { status: "resolved" }>;

function shortJoinUrl({ joinMeetingId, passcode, isPasscodeRequired }: ResolvedLookup): string | null {
  if (isPasscodeRequired && !passcode) return null;
  const query = passcode ? `?p=${encodeURIComponent(passcode)}` : "";
  return `https://${TEAMS_JOIN_HOST}/meet/${joinMeetingId}${query}`;
}

function conferenceIdOf(lookup: JoinMeetingIdLookup, numberInLink: string | null): ConferenceId {
  if (lookup.status !== "resolved") {
    const status = lookup.status === "absent" ? "fallback" : "unknown";
    return { meetingNumber: numberInLink, shortJoinUrl: null, status };
  }
  const address = shortJoinUrl(lookup);
  return {
    meetingNumber: lookup.joinMeetingId,
    shortJoinUrl: address,
    // Without its passcode the bot would stand before a closed door.
    status: address ? "resolved" : "unknown",
  };
}

/** The number of a meeting's link, asked of Graph when the link itself has none. */
export async function meetingNumberOf(token: string, joinUrl: string | null): Promise<ConferenceId> {
  if (joinUrl === null) return initialDerived;
  if (joinUrl === derived.joinUrl && derived.settled) return derived;
  const numberInLink = extractMeetingNumber(joinUrl, "teams");
  if (numberInLink && /^\d+$/.test(numberInLink)) {
    logConferenceId("urlNumber", numberInLink);
    derived = { joinUrl, meetingNumber: numberInLink, shortJoinUrl: joinUrl, status: "resolved", settled: true };
    return derived;
  }
  const asked = generation;
  const lookup = await fetchJoinMeetingId(token, joinUrl);
  const found = conferenceIdOf(lookup, numberInLink);
  if (asked !== generation) return found;
  logConferenceId(lookup.status === "resolved" ? "joinMeetingId" : "joinUrlBase64", found.meetingNumber);
  derived = { joinUrl, settled: lookup.status !== "failed", ...found };
  return found;
}

export type TeamsConferenceLookup =
  { status: "resolved"; conferenceId: string; joinUrl: string } | { status: "unknown" | "fallback" };

async function lookUp(joinUrl: string): Promise<TeamsConferenceLookup> {
  const token = await getValidToken();
  if (!token) return { status: "fallback" };
  const { status, meetingNumber, shortJoinUrl } = await meetingNumberOf(token, joinUrl);
  if (status === "resolved" && meetingNumber && shortJoinUrl) {
    return { status, conferenceId: meetingNumber, joinUrl: shortJoinUrl };
  }
  return { status: status === "unknown" ? status : "fallback" };
}

/** How a meeting that the user wants to join is known to the backend. Answers soon, and never fails. */
export async function resolveTeamsConferenceId(joinUrl: string): Promise<TeamsConferenceLookup> {
  let timer: NodeJS.Timeout | undefined;
  const tooLate = new Promise<null>((resolve) => {
    timer = setTimeout(resolve, JOIN_LOOKUP_TIMEOUT_MS, null);
  });
  try {
    const found = await Promise.race([lookUp(joinUrl), tooLate]);
    if (found) return found;
    log.warn("Teams", "conference id lookup timed out, asking for the link");
  } catch (err) {
    log.warn("Teams", "conference id lookup threw, asking for the link", { err });
  } finally {
    clearTimeout(timer);
  }
  return { status: "unknown" };
}
