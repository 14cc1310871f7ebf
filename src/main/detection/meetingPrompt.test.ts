import { beforeEach, expect, test, vi } from "vitest";
import type { NotificationPillState } from "../../common/ipcContract";
import { getDetectedMeeting, setDetectedMeeting } from "./detectedMeeting";
import { endMicPrompt, offerMicMeeting, resetMeetingPrompt } from "./meetingPrompt";
import { isMeetingPromptPending } from "./promptPill";

/** In the place of its window. */
const pill = vi.hoisted(() => ({ shows: null as NotificationPillState | null }));
vi.mock("../floating/notificationPill", () => ({
  showNotificationPill: (state: NotificationPillState) => Object.assign(pill, { shows: state }),
  hideNotificationPill: () => Object.assign(pill, { shows: null }),
}));

const call = { bundleId: "ms-teams", appDisplayName: "Microsoft Teams", platform: "teams", meetingUrl: null } as const;
const meetingUrl = "https://teams.microsoft.com/meet/345678901";
const named = { kind: "teams-auto-detect", meetingUrl, userId: null, title: null } as const;

beforeEach(resetMeetingPrompt);

test("Teams' use of the microphone doesn't hide the meeting that Microsoft has named, nor does its end", () => {
  setDetectedMeeting(named, { platform: "teams", meetingUrl, title: null, joinMode: "auto" });
  expect(offerMicMeeting(call)).toBe(false);
  endMicPrompt();
  expect([getDetectedMeeting()?.ctx, pill.shows]).toEqual([named, null]);
});

test("a call is offered in both places until it ends", () => {
  expect(offerMicMeeting(call)).toBe(true);
  expect(getDetectedMeeting()?.info).toMatchObject({ joinMode: "manual", title: "Microsoft Teams" });
  expect(pill.shows).toEqual({ kind: "mic-activity", appDisplayName: "Microsoft Teams", canJoin: false });
  expect(isMeetingPromptPending()).toBe(true);
  endMicPrompt();
  expect([getDetectedMeeting(), pill.shows, isMeetingPromptPending()]).toEqual([null, null, false]);
});
