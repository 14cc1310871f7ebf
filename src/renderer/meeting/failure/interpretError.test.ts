import { expect, test } from "vitest";
import { interpretError, isRetryableBotError } from "./interpretError";

test.each([
  ["botLeave:meeting_full", "botLeave.meetingFull", true],
  ["botLeave:MEETING_LOCKED", "botLeave.meetingLocked", true],
  ["botLeave:zoom_registration_required", "botLeave.zoomRegistrationRequired", false],
  ["botLeave:somethingNew", "botUnavailable", true],
  ["botLeave:constructor", "botUnavailable", true],
  ["botLeave:", "botUnavailable", true],
  ["conferenceGone:noAudioTimeout", "conferenceGone.inactivity", false],
  ["conferenceGone:noAudioTimeoutSoon", "conferenceGone.ended", false],
  ["No permission to record the screen", "screenPermission", false],
  ["Permission denied", "generic", false],
  ["Failed to mute the browser", "muteFailed", false],
  ["Failed to create WebSocket", "network", false],
  ["Timeout while waiting for the code", "network", false],
  ["Request failed with status code 500", "verification", false],
  ["Bot is unavailable", "botUnavailable", true],
  ["You have to become host first", "notHost", false],
  ["Connection failed", "generic", false],
])("%s is told as %s", (rawError, key, canRetry) => {
  expect(interpretError(rawError)).toBe(key);
  expect(isRetryableBotError(interpretError(rawError))).toBe(canRetry);
});
