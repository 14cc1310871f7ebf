import type { MeetingPlatform } from "../../common/meeting";

/**
 * An application that people hold meetings in. Its id is what the system calls a holder of the microphone: a bundle id
 * on macOS, a process name in lower case on Windows.
 */
export type MeetingAppEntry =
  { bundleId: string; kind: "app"; platform: MeetingPlatform } | { bundleId: string; kind: "browser" };

export const ZOOM_BUNDLE_ID = "us.zoom.xos";
export const TEAMS_BUNDLE_ID = "com.microsoft.teams2";

export const BROWSERS = {
  darwin: [
    "com.google.Chrome",
    "com.apple.Safari",
    "com.microsoft.edgemac",
    "org.mozilla.firefox",
    "com.brave.Browser",
    "company.thebrowser.Browser",
    "com.operasoftware.Opera",
  ],
  win32: ["chrome", "msedge", "firefox", "brave", "opera", "arc"],
};

const appEntry = (bundleId: string, platform: MeetingPlatform): MeetingAppEntry => ({
  bundleId,
  kind: "app",
  platform,
});
const browserEntry = (bundleId: string): MeetingAppEntry => ({ bundleId, kind: "browser" });

const MEETING_APPS_BY_PLATFORM: Partial<Record<NodeJS.Platform, readonly MeetingAppEntry[]>> = {
  darwin: [appEntry(ZOOM_BUNDLE_ID, "zoom"), appEntry(TEAMS_BUNDLE_ID, "teams"), ...BROWSERS.darwin.map(browserEntry)],
  win32: [appEntry("zoom", "zoom"), appEntry("ms-teams", "teams"), ...BROWSERS.win32.map(browserEntry)],
};

export function meetingAppFor(holder: string): MeetingAppEntry | undefined {
  return MEETING_APPS_BY_PLATFORM[process.platform]?.find(({ bundleId }) => bundleId === holder);
}
