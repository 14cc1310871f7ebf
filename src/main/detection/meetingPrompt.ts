import type { DetectedMeetingInfo } from "../../common/meeting";
import { detectPlatformFromUrl } from "../../common/meetingLinks/hosts";
import { isUnlocked } from "../accounts/account";
import type { TeamsMeetingDetection } from "../accounts/microsoft/decide";
import { releaseTeamsMeetingPrompt } from "../accounts/microsoft/prompt";
import { accessibilityStatus } from "../permissions";
import { getNotificationPreferences } from "../prefs/notifications";
import type { DetectedMicMeeting } from "./DetectionEngine";
import {
  clearDetectedMeeting,
  getDetectedMeeting,
  type MicContext,
  setDetectedMeeting,
  type TeamsContext,
} from "./detectedMeeting";
import { canTellLink, captureDesktopMeetingLink, watchAccessibilityGrant } from "./linkCapture";
import { emptyPill, getPillContext, isMeetingPromptPending, showInPill } from "./promptPill";

/*
 * A meeting is offered in two places, the notification pill and the main window's card, and each goes its own way from
 * then on: the pill waits for an answer, the card stays for as long as the call.
 */

/** Offers a meeting that was found by its use of the microphone. */
export function offerMicMeeting({ bundleId, appDisplayName, platform, meetingUrl }: DetectedMicMeeting): boolean {
  // Microsoft has named this very call, with its link: one click joins it, and no longer would.
  if (platform === "teams" && !meetingUrl && getDetectedMeeting()?.ctx.kind === "teams-auto-detect") return false;
  const ctx: MicContext = { kind: "mic-activity", bundleId, meetingUrl };
  const joinMode = joinModeFor(ctx);
  setDetectedMeeting(ctx, { platform, meetingUrl, title: appDisplayName, joinMode });
  showInPill(ctx, { kind: "mic-activity", appDisplayName, canJoin: joinMode === "auto" });
  if (joinMode === "grant-accessibility") watchAccessibilityGrant();
  else void captureDesktopMeetingLink(ctx);
  return true;
}

function joinModeFor(ctx: MicContext): DetectedMeetingInfo["joinMode"] {
  if (ctx.meetingUrl && detectPlatformFromUrl(ctx.meetingUrl)) return "auto";
  return canTellLink(ctx) && accessibilityStatus() !== "granted" ? "grant-accessibility" : "manual";
}

/** Offers a meeting that Microsoft knows the user to be in. */
export function offerTeamsMeeting({ meetingUrl, subject, userId }: TeamsMeetingDetection): void {
  if (!isUnlocked() || !getNotificationPreferences().meetingNotifications) return;
  const title = subject ?? null;
  const ctx: TeamsContext = { kind: "teams-auto-detect", meetingUrl, userId, title };
  setDetectedMeeting(ctx, { platform: "teams", meetingUrl, title, joinMode: "auto" });
  showInPill(ctx, { kind: "teams-auto-detect", meetingTitle: title });
}

/** What is offered now, be it in one of the two places only. */
const offered = () => (isMeetingPromptPending() ? getPillContext() : getDetectedMeeting()?.ctx);

/** Takes back whatever is offered. */
export function resetMeetingPrompt(): void {
  emptyPill();
  clearDetectedMeeting();
}

/** The call that was offered has ended. A meeting that Microsoft knows of is another one, or goes on elsewhere. */
export function endMicPrompt(): void {
  if (offered()?.kind !== "teams-auto-detect") resetMeetingPrompt();
}

/** The user has left the meeting that Microsoft had named. Its offer would lead into an empty room. */
export function endTeamsPrompt(): void {
  if (offered()?.kind === "teams-auto-detect") resetMeetingPrompt();
}

/** Nobody is signed in any more who could be offered a meeting. */
export function clearDetectionPrompt(): void {
  if (offered()?.kind === "teams-auto-detect") releaseTeamsMeetingPrompt();
  resetMeetingPrompt();
}
