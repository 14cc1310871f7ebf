import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { eventBus } from "./eventBus";
import type { VcaConnectParams } from "./requests";
import { MemoryTransport } from "./testing/MemoryTransport";
import { VcaWebSocketManager } from "./VcaWebSocketManager";

const PARAMS: VcaConnectParams = {
  vcaWsUrl: "wss://voice.example/diduv/con/app/ws",
  platform: "zoom",
  conferenceId: "81234567890",
  participantId: "P1",
  meetingUrl: "https://zoom.us/j/81234567890",
  orvelAccessToken: "account-token",
  isAnonymous: false,
  participantToken: null,
};

const logged: { level: string; msg: string; extra: unknown }[] = [];

beforeEach(() => {
  vi.useFakeTimers();
  logged.length = 0;
  const logEntry = (level: string, _source: string, msg: string, extra: unknown) => logged.push({ level, msg, extra });
  vi.stubGlobal("window", { desktopAPI: { logEntry } });
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** A client with its far end, and everything it told the session and the page, in order. */
function startClient(params: Partial<VcaConnectParams> = {}) {
  const transport = new MemoryTransport();
  const heard: unknown[][] = [];
  const hear =
    (name: string) =>
    (...args: unknown[]) => {
      heard.push([name, ...args]);
    };
  const client = new VcaWebSocketManager(
    {
      onStateChange: () => {},
      onError: hear("error"),
      onCellRedirect: hear("redirect"),
      onNotice: hear("notice"),
      onTokenRejected: hear("tokenRejected"),
      onConferenceTitle: hear("title"),
      onDetectedLanguage: hear("language"),
      onConferencePlaybackChange: hear("playing"),
    },
    transport,
  );
  client.connect({ ...PARAMS, ...params });
  return { client, transport, heard };
}

const metadata = (conferenceState: object, more: object = {}) => ({
  metaDataUpdateResponse: { success: { conferenceState, ...more } },
});

test("joins a meeting, follows its state and passes its subtitles on", () => {
  const { client, transport, heard } = startClient();
  const frames: unknown[] = [];
  const listener = (frame: unknown) => frames.push(frame);
  eventBus.on("vca.message", listener);

  transport.accept();
  expect(transport.sent).toMatchObject([{ connectRequest: { type: "Zoom", conferenceId: "81234567890" } }]);
  transport.receive({ connectResponse: { success: { participantToken: "tok-1" } } });
  transport.receive(
    metadata(
      { stateProcessingAudio: {}, transition: "botJoined", hostName: "Ada" },
      { conferenceTitle: "Weekly sync" },
    ),
  );
  expect(client.getState()).toMatchObject({ botStatus: "connected", hostName: "Ada", participantToken: "tok-1" });

  client.setSubscriptions({ language: "zh-HANS", diduvEnabled: true });
  expect(transport.sent[1]).toEqual({
    chooseSubtitlesRequest: {
      transcription: true,
      translations: ["zh-Hans"],
      originalSpeech: true,
      translatedSpeeches: ["zh-Hans"],
    },
  });

  const data = { obtainSubtitleStreamDataResponse: { transcription: { streamId: "tr-1", detectedLanguage: "en" } } };
  transport.receive(data);
  eventBus.off("vca.message", listener);
  expect(frames).toEqual([data]);
  expect(heard).toEqual([
    ["title", "Weekly sync"],
    ["language", "tr-1", "en"],
  ]);
});
