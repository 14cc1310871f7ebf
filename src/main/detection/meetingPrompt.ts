import type { DetectedMeetingInfo } from "../../common/meeting";
import { detectPlatformFromUrl } from "../../common/meetingLinks/hosts";
import { isUnlocked } from "../accounts/account";
import type { TeamsMeetingDetection } from "../accounts/microsoft/decide";
import { acknowledgeTeamsMeetingHandled, releaseTeamsMeetingPrompt } from "../accounts/microsoft/prompt";
import { onIpc } from "../ipc";
import { log } from "../logging/log";
import { accessibilityStatus } from "../permissions";
import { getNotificationPreferences } from "../prefs/notifications";
import { focusMainWindow, sendToStartedRenderer } from "../windows/mainWindow";
import type { DetectedMicMeeting } from "./DetectionEngine";
import {
  clearDetectedMeeting,
  getDetectedMeeting,
  type MicContext,
  type PromptContext,
  setDetectedMeeting,
  updateDetectedMeeting,
} from "./detectedMeeting";
import { autoConnectToMeeting } from "./joinEntry";
import { canTellLink, captureDesktopMeetingLink, watchAccessibilityGrant } from "./linkCapture";

/** Offers a meeting that was found by its use of the microphone. */
export function offerMicMeeting({ bundleId, appDisplayName, platform, meetingUrl }: DetectedMicMeeting): boolean {
  // Microsoft has named this very call, with its link: one click joins it, and no longer would.
  if (platform === "teams" && !meetingUrl && getDetectedMeeting()?.ctx.kind === "teams-auto-detect") return false;
  const ctx: MicContext = { kind: "mic-activity", bundleId, meetingUrl };
  const joinMode = joinModeFor(ctx);
  setDetectedMeeting(ctx, { platform, meetingUrl, title: appDisplayName, joinMode });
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
  setDetectedMeeting(
    { kind: "teams-auto-detect", meetingUrl, userId, title },
    { platform: "teams", meetingUrl, title, joinMode: "auto" },
  );
}

/** Takes back whatever is offered. */
export function resetMeetingPrompt(): void {
  clearDetectedMeeting();
}

/** The call that was offered has ended. What Microsoft knows of is another meeting, or goes on elsewhere. */
export function endMicPrompt(): void {
  if (getDetectedMeeting()?.ctx.kind !== "teams-auto-detect") resetMeetingPrompt();
}

/** Nobody is signed in any more. Whoever comes next is offered the Teams meeting anew. */
export function clearDetectionPrompt(): void {
  if (getDetectedMeeting()?.ctx.kind === "teams-auto-detect") releaseTeamsMeetingPrompt();
  resetMeetingPrompt();
}

/** The user wants the offered meeting translated. */
function confirmPrompt(ctx: PromptContext | undefined): void {
  if (!ctx) return;
  log.info("Pill", "confirm: focusing main window", { ctx: ctx.kind });
  focusMainWindow();
  if (ctx.kind === "mic-activity") {
    joinMicMeeting(ctx);
    return;
  }
  const { meetingUrl, userId: teamsUserId, title } = ctx;
  clearDetectedMeeting();
  acknowledgeTeamsMeetingHandled(meetingUrl);
  void autoConnectToMeeting({ meetingUrl, teamsUserId, title, trigger: "pill-teams" });
}

function joinMicMeeting(ctx: MicContext): void {
  if (ctx.meetingUrl) {
    clearDetectedMeeting();
    void autoConnectToMeeting({ meetingUrl: ctx.meetingUrl, trigger: "pill-mic" });
    return;
  }
  updateDetectedMeeting(ctx, { joinMode: "manual" });
  sendToStartedRenderer("show-connect");
}

export function registerDetectedMeetingIpc(): void {
  onIpc("detected-meeting:dismiss", clearDetectedMeeting);
  onIpc("detected-meeting:invite", () => {
    const ctx = getDetectedMeeting()?.ctx;
    log.info("Pill", "in-app invite clicked", { ctx: ctx?.kind ?? "none" });
    confirmPrompt(ctx);
  });
}
