import { expect, test } from "vitest";
import { interpretError, isRetryableBotError } from "./interpretError";

test.each([
  ["botLeave:meeting_full", "botLeave.meetingFull", true],
  ["botLeave:MEETING_LOCKED", "botLeave.meetingLocked", true],
  ["botLeave:zoom_registration_required", "botLeave.zoomRegistrationRequired", false],
  ["botLeave:unheard_of", "botUnavailable", true],
  ["botLeave:", "botUnavailable", true],
  ["conferenceGone:noAudioTimeout", "conferenceGone.inactivity", false],
  ["conferenceGone:unknown", "conferenceGone.ended", false],
  ["Audio capture needs a permission", "screenPermission", false],
  ["Failed to mute the app", "muteFailed", false],
  ["No authentication provided", "signInRequired", false],
  ["Join URL is not a valid conference URL", "invalidLink", false],
  ["Failed to create WebSocket", "network", false],
  ["Timeout while checking the code", "network", false],
  ["Request failed with status code 500", "verification", false],
  ["Bot is unavailable", "botUnavailable", true],
  ["You are not the host", "notHost", false],
  ["Connection failed", "generic", false],
])("%s", (rawError, key, canRetry) => {
  const found = interpretError(rawError);
  expect([found, isRetryableBotError(found)]).toEqual([key, canRetry]);
});
