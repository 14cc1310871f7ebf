import { expect, test } from "vitest";
import { asJoinableMeeting, meetingsAmong, soleMeeting } from "./joinableMeeting";
import { meetingFromTitle } from "./windowTitle";

const THREAD = "19:meeting_NWU0@thread.v2";
const TEAMS = `https://teams.microsoft.com/l/meetup-join/${encodeURIComponent(THREAD)}/0?context={"Tid":"1","Oid":"2"}`;
const MEET = "https://meet.google.com/abc-defg-hij";

test.each([
  [MEET, "meet:abc-defg-hij", MEET],
  ["https://meet.google.com/", null, null],
  ["https://meet.google.com/meet/abc-defg-hij", null, null],
  ["http://meet.google.com/abc-defg-hij", null, null],
  [
    "https://app.zoom.us/wc/81234567890/join?pwd=a%2Bb&from=x",
    "zoom:81234567890",
    "https://zoom.us/j/81234567890?pwd=a%2Bb",
  ],
  ["https://us02web.zoom.us/j/81234567890", null, null],
  // The comma in it must not cut it.
  [TEAMS, `teams:${btoa(THREAD)}`, TEAMS],
  ["https://teams.live.com/meet/9312345678", null, null],
  ["https://intranet.example/wc/81234567890", null, null],
])("the page %s is the meeting %s", (address, key, meetingUrl) => {
  expect(asJoinableMeeting(address)).toEqual(key && { platform: key.split(":")[0], key, meetingUrl });
});

test.each([
  ["Meet – abc-defg-hij - Google Chrome", "meet:abc-defg-hij", MEET],
  ["abc-defg-hij | MEET", "meet:abc-defg-hij", MEET],
  ["Meetings abc-defg-hij", null, null],
  ["Meet - Ada's birthday", null, null],
  ["Ada's Zoom Meeting - Mozilla Firefox", "zoom:untitled", null],
  ["Zoom meetings explained", null, null],
])("a window titled %s holds the meeting %s", (title, key, meetingUrl) => {
  expect(meetingFromTitle(title)).toEqual(key && { platform: key.split(":")[0], key, meetingUrl });
});

test("among a browser's tabs one meeting has to stand out", () => {
  const other = "meet.google.com/zzz-zzzz-zzz";
  const find = (tabs: string[], endedKey: string | null = null) => soleMeeting(meetingsAmong(tabs), endedKey)?.key;
  expect(find(["about:blank", "localhost:3000/x", "meet.google.com/abc-defg-hij?authuser=0", MEET])).toBe(
    "meet:abc-defg-hij",
  );
  expect(find([MEET, other])).toBeUndefined();
  expect(find([MEET, other], "meet:abc-defg-hij")).toBe("meet:zzz-zzzz-zzz");
  // The ended meeting's page alone is the meeting that was joined again.
  expect(find([MEET], "meet:abc-defg-hij")).toBe("meet:abc-defg-hij");
});
