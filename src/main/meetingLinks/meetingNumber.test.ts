import { expect, test } from "vitest";
import type { MeetingPlatform } from "../../common/meeting";
import { extractMeetingNumber } from "./meetingNumber";

const THREAD = "19:meeting_Zoë@thread.v2";
const TEAMS = `https://teams.microsoft.com/l/meetup-join/${encodeURIComponent(THREAD)}/0`;

test.each<[string, MeetingPlatform, string | null]>([
  ["https://us02web.zoom.us/j/812-3456-7890?pwd=x", "zoom", "81234567890"],
  ["https://zoom.us/join?confno=812-34", "zoom", "81234"],
  ["zoommtg://zoom.us/join?confno=81234", "zoom", null],
  [TEAMS, "teams", Buffer.from(THREAD, "utf8").toString("base64")],
  [TEAMS.replace("19%3A", "").replace("%40thread", ""), "teams", null],
  ["https://teams.live.com/meet/9312345678?p=abc", "teams", "9312345678"],
  ["https://gov.teams.microsoft.us/meet/9312345678", "teams", null],
  ["https://meet.google.com/meet/abc-defg-hij", "meet", "abc-defg-hij"],
  ["https://meet.google.com/ABC-DEFG-HIJ", "meet", null],
  ["https://meet.google.com/%E0%A4%A", "meet", null],
  ["https://teams.live.com/meet/%E0%A4%A", "teams", null],
  ["no link", "zoom", null],
])("%s is a %s meeting with the number %s", (address, platform, number) => {
  expect(extractMeetingNumber(address, platform)).toBe(number);
});
