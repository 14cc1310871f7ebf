import type { VcaStateSnapshot } from "../../common/meeting";
import { onDisconnectedFromMeeting } from "../accounts/microsoft/prompt";
import { audioMute } from "../audioMute";
import { resetMeetingPrompt } from "../detection/meetingPrompt";
import { setTranscriptPaused } from "../floating/overlayFeed";
import { endFloatingSurfaces, syncFloatingSurfaces } from "../floating/surfaces";
import { log } from "../logging/log";
import { followMeetingEvents } from "../reporting/meetingEvents";
import { appState } from "../state/appState";
import { forgetMeeting } from "../state/forgottenMeeting";
import { onAppStateChanged } from "../state/hub";
import { trayIconStateFor } from "../tray/statusLabel";
import { setTrayIconState } from "../tray/trayIcon";

/** A capability that goes along with the meeting. */
export interface MeetingFollower {
  /** What the log calls it. */
  name: string;
  connected?(): void;
  disconnected?(): void;
  changed?(next: VcaStateSnapshot, previous: VcaStateSnapshot | null): void;
  /** The main window's page was lost, with or without a meeting in it. `disconnected` follows. */
  pageGone?(): void;
}

/** One order for everything that the page says of its meeting. Each entry finds the application's state up to date. */
export const meetingFollowers: readonly MeetingFollower[] = [
  // Nobody else would bring the meeting's sound back.
  { name: "meeting audio", pageGone: () => void audioMute.unmute() },
  // The next meeting is to be kept again.
  { name: "forgotten meeting", disconnected: () => forgetMeeting(false) },
  { name: "product events", ...followMeetingEvents },
  {
    name: "tray icon",
    disconnected: () => setTrayIconState("disconnected"),
    changed(next) {
      const icon = trayIconStateFor(next, appState().isConnected);
      if (icon) setTrayIconState(icon);
    },
  },
  { name: "Teams", disconnected: onDisconnectedFromMeeting },
  { name: "meeting prompt", connected: resetMeetingPrompt },
  {
    name: "floating windows",
    connected: syncFloatingSurfaces,
    disconnected: endFloatingSurfaces,
    changed({ isTranslationPaused }) {
      setTranscriptPaused(isTranslationPaused === true);
      syncFloatingSurfaces();
    },
  },
  {
    name: "application state",
    connected: onAppStateChanged,
    disconnected: onAppStateChanged,
    changed: onAppStateChanged,
  },
];

/** Tells every follower, whatever becomes of the others: a failed one must not leave the meeting muted. */
export function tellFollowers(tell: (follower: MeetingFollower) => void, followers = meetingFollowers): void {
  for (const follower of followers) {
    try {
      tell(follower);
    } catch (err) {
      log.error("Lifecycle", "meeting follower failed", { err, follower: follower.name });
    }
  }
}
