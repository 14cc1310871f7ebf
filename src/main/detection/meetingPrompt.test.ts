import { expect, test } from "vitest";
import { clearDetectedMeeting, getDetectedMeeting, setDetectedMeeting } from "./detectedMeeting";
import { offerMicMeeting } from "./meetingPrompt";

const call = { bundleId: "ms-teams", appDisplayName: "Microsoft Teams", platform: "teams", meetingUrl: null } as const;

test("Teams' use of the microphone doesn't hide the meeting that Microsoft has named", () => {
  const meetingUrl = "https://teams.microsoft.com/meet/345678901";
  const named = { kind: "teams-auto-detect", meetingUrl, userId: null, title: null } as const;
  setDetectedMeeting(named, { platform: "teams", meetingUrl, title: null, joinMode: "auto" });
  expect([offerMicMeeting(call), getDetectedMeeting()?.ctx]).toEqual([false, named]);
  clearDetectedMeeting();
  expect([offerMicMeeting(call), getDetectedMeeting()?.info.joinMode]).toEqual([true, "manual"]);
});
