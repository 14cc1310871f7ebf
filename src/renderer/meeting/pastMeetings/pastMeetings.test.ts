import { beforeAll, expect, test } from "vitest";
import { initI18n } from "../../i18n/setup";
import { formatRelativeDate } from "../relativeDate";
import { formatDuration, meetingNumberFromCid } from "./pastMeetings";

beforeAll(() => initI18n("en"));

test.each([
  [59, "Less than a minute"],
  [60, "1 min"],
  [3599, "59 min"],
  [3600, "1 h"],
  [3660, "1 h 1 min"],
  [7199, "1 h 59 min"],
])("%i seconds are %s", (seconds, text) => expect(formatDuration(seconds)).toBe(text));

test.each([
  ["2026-03-18T00:10", "Today, 12:10 AM"],
  ["2026-03-17T23:50", "Yesterday, 11:50 PM"],
  ["2026-03-12T09:05", "Thursday, 09:05 AM"],
  ["2026-03-11T09:05", "Mar 11, 2026, 09:05 AM"],
  ["2026-03-20T09:05", "Friday, 09:05 AM"],
])("on 18 March 2026, %s is %s", (date, text) => {
  expect(formatRelativeDate(new Date(date), new Date("2026-03-18T08:00"))).toBe(text);
});

test("only the platform's number is cut off a conference id", () => {
  expect(["1:880", "880", "19:meeting_a:b"].map(meetingNumberFromCid)).toEqual(["880", "880", "meeting_a:b"]);
});
