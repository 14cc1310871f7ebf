import { detectPlatformFromUrl, isUnsupportedTeamsHost, urlHost } from "../../common/meetingLinks/hosts";
import { hashMeetingUrl } from "../../common/meetingLinks/meetingNumber";
import { log } from "../logging/log";
import { extractMeetingNumber } from "../meetingLinks/meetingNumber";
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

/** The one way into a meeting that the user didn't type into the join form. The main window's page does the joining. */
export function autoConnectToMeeting(order: JoinOrder): void {
  const { meetingUrl, trigger, teamsUserId = null, prefilledCode = null, title = null, cell = null } = order;
  if (isUnsupportedTeamsHost(meetingUrl)) {
    log.warn("Autoconnect", "unsupported Teams cloud", { host: urlHost(meetingUrl), trigger });
    return;
  }
  // Companies give Teams addresses of their own.
  const platform = detectPlatformFromUrl(meetingUrl) ?? "teams";
  const meeting = extractMeetingNumber(meetingUrl, platform) ?? hashMeetingUrl(meetingUrl);
  log.info("Autoconnect", "auto-connecting", {
    platform,
    meeting,
    trigger,
    hasUserId: teamsUserId !== null,
    hasPrefilledCode: prefilledCode !== null,
  });
  sendToStartedRenderer("auto-connect", platform, meeting, meetingUrl, teamsUserId, prefilledCode, title, cell);
}
