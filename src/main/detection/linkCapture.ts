import { setTimeout as wait } from "node:timers/promises";
import { accessibilityStatus } from "../permissions";
import { captureTeamsJoinLink, captureZoomInviteLink } from "./desktopLink";
import { getDetectedMeeting, type MicContext, updateDetectedMeeting } from "./detectedMeeting";
import { TEAMS_BUNDLE_ID, ZOOM_BUNDLE_ID } from "./meetingApps";
import { getPillContext, showInPill } from "./promptPill";

const CAPTURE_INTERVAL_MS = 5000;
const ACCESSIBILITY_CHECK_MS = 2000;

/** How the applications that can be asked for their meeting's link are asked. Zoom shows the link a while after the call began. */
const captures: Record<string, { capture: () => Promise<string | null>; attempts: number }> = {
  [ZOOM_BUNDLE_ID]: { capture: captureZoomInviteLink, attempts: 6 },
  [TEAMS_BUNDLE_ID]: { capture: captureTeamsJoinLink, attempts: 1 },
};

let accessibilityWatch: NodeJS.Timeout | undefined;

/** Whether the application itself could tell its meeting's link. On Windows none can. */
export const canTellLink = (ctx: MicContext) => Object.hasOwn(captures, ctx.bundleId);

const isOffered = (ctx: MicContext) => getDetectedMeeting()?.ctx === ctx;

/** Asks the meeting's application for the link as long as the card offers this meeting, so that one click can join it. */
export async function captureDesktopMeetingLink(ctx: MicContext): Promise<void> {
  if (ctx.meetingUrl || !canTellLink(ctx)) return;
  const { capture, attempts } = captures[ctx.bundleId]!;
  for (let attempt = 1; attempt <= attempts && isOffered(ctx); attempt++) {
    const meetingUrl = await capture();
    if (meetingUrl && isOffered(ctx)) {
      ctx.meetingUrl = meetingUrl;
      updateDetectedMeeting(ctx, { meetingUrl, joinMode: "auto" });
      refreshPill(ctx);
      return;
    }
    if (attempt < attempts) await wait(CAPTURE_INTERVAL_MS);
  }
}

/** One press joins from now on. */
function refreshPill(ctx: MicContext): void {
  if (getPillContext() !== ctx) return;
  const appDisplayName = getDetectedMeeting()?.info.title ?? "";
  showInPill(ctx, { kind: "mic-activity", appDisplayName, canJoin: true });
}

/** Goes on as soon as the user has let this application read others' windows. */
export function watchAccessibilityGrant(): void {
  clearInterval(accessibilityWatch);
  accessibilityWatch = setInterval(() => {
    const { ctx, info } = getDetectedMeeting() ?? {};
    const isWaiting = ctx?.kind === "mic-activity" && info?.joinMode === "grant-accessibility";
    if (isWaiting && accessibilityStatus() !== "granted") return;
    clearInterval(accessibilityWatch);
    if (!isWaiting) return;
    updateDetectedMeeting(ctx, { joinMode: "manual" });
    void captureDesktopMeetingLink(ctx);
  }, ACCESSIBILITY_CHECK_MS);
}
