import type { MeetingPlatform } from "../../common/meeting";
import { isUnsupportedTeamsHost, urlHost } from "../../common/meetingLinks/hosts";
import { hashMeetingUrl } from "../../common/meetingLinks/meetingNumber";
import { resolveTeamsConferenceId } from "../accounts/microsoft/conferenceId";
import { log } from "../logging/log";
import { detectPlatformFromUrl, extractMeetingNumber } from "../meetingLinks/meetingNumber";
import { sendToStartedRenderer } from "../windows/mainWindow";

export type JoinTrigger = "deeplink" | "teams-sidebar" | "pill-teams" | "pill-mic" | "onboarding";

export interface JoinOrder {
  meetingUrl: string;
  trigger: JoinTrigger;
  /** Who the user is in a Teams meeting, where that is known. */
  teamsUserId?: string | null;
  prefilledCode?: string | null;
  title?: string | null;
  /** The backend cell that the link asks for. */
  cell?: string | null;
}

let newestOrder: JoinOrder | undefined;

/** The one way into a meeting that the user didn't type into the join form. The main window's page does the joining. */
export async function autoConnectToMeeting(order: JoinOrder): Promise<void> {
  const { meetingUrl, trigger, teamsUserId = null, prefilledCode = null, title = null, cell = null } = order;
  if (isUnsupportedTeamsHost(meetingUrl)) {
    log.warn("Autoconnect", "unsupported Teams cloud", { host: urlHost(meetingUrl), trigger });
    return;
  }
  // Companies give Teams addresses of their own.
  const platform = detectPlatformFromUrl(meetingUrl) ?? "teams";
  newestOrder = order;
  const meeting = await identify(order, platform);
  // Otherwise a look-up that takes long would end the meeting that was joined since.
  if (newestOrder !== order) return;
  if (!meeting) {
    log.info("Autoconnect", "conference id unresolved, asking for the link", { trigger });
    sendToStartedRenderer("show-connect", "teams-id-unresolved");
    return;
  }
  log.info("Autoconnect", "auto-connecting", {
    platform,
    meeting: meeting.number,
    trigger,
    hasUserId: teamsUserId !== null,
    hasPrefilledCode: prefilledCode !== null,
  });
  const { number, joinUrl } = meeting;
  sendToStartedRenderer("auto-connect", platform, number, joinUrl, teamsUserId, prefilledCode, title, cell);
}

/** How the backend finds the meeting; null when this link doesn't say, but another one would. */
async function identify({ meetingUrl, trigger }: JoinOrder, platform: MeetingPlatform) {
  // The Teams side panel names the user's seat in the meeting of its very link.
  if (platform === "teams" && trigger !== "teams-sidebar") {
    const known = await resolveTeamsConferenceId(meetingUrl);
    if (known.status === "resolved") return { number: known.conferenceId, joinUrl: known.joinUrl };
    if (known.status === "unknown") return null;
  }
  return { number: extractMeetingNumber(meetingUrl, platform) ?? hashMeetingUrl(meetingUrl), joinUrl: meetingUrl };
}
