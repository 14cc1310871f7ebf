import { isUnlocked } from "../accounts/account";
import { isQuitting } from "../instance/lifecycle";
import { getNotificationPreferences } from "../prefs/notifications";
import { getReplayDescription } from "../replay";
import { appState } from "../state/appState";
import { type DetectionCallbacks, DetectionEngine } from "./DetectionEngine";
import { clearDetectionPrompt, endMicPrompt, offerMicMeeting } from "./meetingPrompt";
import { isMeetingPromptPending } from "./promptPill";

const callbacks: DetectionCallbacks = {
  isAppConnected: () => appState().isConnected,
  isMeetingPromptPending,
  isPromptAllowed: () => getNotificationPreferences().meetingNotifications,
  onMeetingDetected: offerMicMeeting,
  onMeetingEnded: endMicPrompt,
};

let engine: DetectionEngine | null = null;

/** Looks for meetings while somebody is signed in. Run after every change of the application's state. */
export function syncMeetingDetection(): void {
  const isWanted = isUnlocked() && !getReplayDescription() && !isQuitting();
  if (isWanted === (engine !== null)) return;
  if (isWanted) {
    engine = new DetectionEngine(callbacks);
    engine.start();
  } else {
    stopMeetingDetection();
    clearDetectionPrompt();
  }
}

export function stopMeetingDetection(): void {
  engine?.stop();
  engine = null;
}
