import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { botJoined, conference, coupled, openSession, ZOOM } from "./testing/openSession";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test("a host's meeting, from the join to the goodbye", async () => {
  const { session, accept, receive, asked, speech, bridge } = openSession();
  session.connect(...ZOOM);
  await accept();
  receive(conference("stateWaitHostAction", "hostJoined", { isHost: true }));
  expect(session.getState()).toMatchObject({ phase: "connecting", conferenceId: "2:81234567890" });
  await vi.advanceTimersByTimeAsync(500);
  expect(asked("startProcessingAudioRequest")).toHaveLength(1);

  receive(botJoined({ isHost: true, conferenceTitle: "Weekly sync" }), coupled);
  await vi.advanceTimersByTimeAsync(0);
  expect(session.getState()).toMatchObject({ phase: "connected", language: "de", title: "Weekly sync" });
  expect(asked("chooseSubtitlesRequest").at(-1)).toMatchObject({ translations: ["de"], translatedSpeeches: ["de"] });
  expect(bridge.meeting.isMuted).toBe(true);

  await vi.advanceTimersByTimeAsync(65_000);
  await session.disconnect();
  expect(session.getState()).toMatchObject({ phase: "idle", language: "en-US", title: null });
  expect(bridge.recordMeeting.mock.lastCall).toMatchObject([{ durationSeconds: 65, targetLanguage: "de" }]);
  expect([speech.heard.at(-1), bridge.meeting.isMuted]).toEqual(["silence", false]);
});
