import type { DetectedMeetingInfo } from "../../common/meeting";
import { desktop } from "../desktop";
import { pageStore } from "./pageStore";

const [store, patch] = pageStore<{ detected: DetectedMeetingInfo | null }>({ detected: null });

/** The meeting that the main process has found on this computer, if any. */
export const useDetectedMeetingStore = store;

export const setDetectedMeeting = (detected: DetectedMeetingInfo | null) => patch({ detected });

export function dismissDetectedMeeting(): void {
  desktop()?.dismissDetectedMeeting();
  setDetectedMeeting(null);
}

/** Joins it; the main process answers with the request to connect. */
export function inviteDetectedMeeting(): void {
  desktop()?.inviteDetectedMeeting();
  setDetectedMeeting(null);
}
