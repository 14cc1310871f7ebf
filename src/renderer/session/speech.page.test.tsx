import { expect, test } from "vitest";
import { eventually } from "../../../dev/testing/until";
import { INITIAL_ORVEL_STATE } from "../../common/accounts";
import { MemoryTransport } from "../protocol/testing/MemoryTransport";
import { setAccounts } from "../stores/authStore";
import { MeetingSession } from "./MeetingSession";
import { botJoined, coupled, fakeBridge, ZOOM } from "./testing/openSession";

/** One second of a translated voice. */
function speech() {
  const pcm = new Uint8Array(Int16Array.from({ length: 24_000 }, (_, i) => 8000 * Math.sin(i / 10)).buffer);
  const ids = { streamId: "ada", translationStreamId: "t", translatedSpeechStreamId: "v", language: "de" };
  const audioData = { format: "pcm", chunks: [btoa(String.fromCharCode(...pcm))] };
  return { obtainSubtitleStreamDataResponse: { translatedSpeech: { ...ids, sequence: "1", audioData } } };
}

test("the voice of a joined meeting sounds in the page, and ends with the meeting", async () => {
  setAccounts({ orvel: { ...INITIAL_ORVEL_STATE, signedIn: true, accountId: "1001" } });
  const transport = new MemoryTransport();
  const bridge = fakeBridge();
  const session = new MeetingSession(bridge, "dev", { createTransport: () => transport });
  session.connect(...ZOOM);
  await eventually(() => expect(transport.openings).toBe(1));
  transport.accept();
  const messages = [{ connectResponse: { success: { participantToken: "seat-1" } } }, botJoined(), coupled];
  for (const message of messages) transport.receive(message);
  await eventually(() => expect(bridge.meeting.isMuted).toBe(true));

  transport.receive(speech());
  await eventually(() => expect(session.getState().localAudioPlaybackActive).toBe(true));
  await session.disconnect();
  expect([session.getState().localAudioPlaybackActive, bridge.meeting.isMuted]).toEqual([false, false]);
  session.destroy();
});
