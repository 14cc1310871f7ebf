import { afterEach, expect, test, vi } from "vitest";
import type { JsonRecord } from "../../common/json";
import { eventBus } from "../page/eventBus";
import { type ReplayBridge, ReplayVcaTransport } from "./ReplayVcaTransport";
import { CONNECT_PARAMS } from "./testing/testClient";
import { VcaRecorder } from "./VcaRecorder";
import { VcaWebSocketManager } from "./VcaWebSocketManager";

afterEach(() => {
  vi.unstubAllGlobals();
});

test("a replay looks like a meeting: joined, recognised, paused, resumed and left", async () => {
  vi.stubGlobal("window", { desktopAPI: { logEntry: () => {} } });
  const steps: string[] = [];
  let play: (message: JsonRecord) => void = () => {};
  const bridge: ReplayBridge = {
    onFrame: (listener) => {
      play = listener;
      return () => steps.push("unsubscribe");
    },
    start: () => steps.push("start"),
    setPaused: (paused) => steps.push(paused ? "pause" : "resume"),
    stop: () => steps.push("stop"),
  };
  const titles: string[] = [];
  const client = new VcaWebSocketManager(
    { onStateChange: () => {}, onError: (message) => steps.push(message), onConferenceTitle: (t) => titles.push(t) },
    new ReplayVcaTransport(bridge, "Replay: talk.json"),
  );
  client.connect({ ...CONNECT_PARAMS, vcaWsUrl: "" });
  steps.length = 0;
  await Promise.resolve();

  expect(client.getState()).toMatchObject({
    botStatus: "connected",
    isHost: true,
    hostName: "Replay",
    codeVerification: { state: "verified" },
  });
  const frames: unknown[] = [];
  const listener = (frame: unknown) => frames.push(frame);
  eventBus.on("vca.message", listener);
  const recorded = { createdSubtitleStreamResponse: { transcription: { streamId: "tr-1" } } };
  play(recorded);
  eventBus.off("vca.message", listener);
  expect(frames).toEqual([recorded]);

  client.pauseTranslation();
  expect(client.getState()).toMatchObject({ botStatus: "paused", isTranslationPaused: true });
  client.resumeTranslation();
  client.setSubscriptions({ language: "de", diduvEnabled: true });
  client.becomeHost();
  expect(client.getState()).toMatchObject({ botStatus: "connected", conferenceStateTransition: "hostTakeover" });
  client.disconnect();
  expect(client.isOpen()).toBe(false);
  expect(steps).toEqual(["start", "pause", "resume", "unsubscribe", "stop"]);
  expect(titles[0]).toBe("Replay: talk.json");
});

test("a recorder keeps the subtitles among the received frames, and tells that the connection succeeded", () => {
  const calls: unknown[][] = [];
  const call =
    (name: string) =>
    (...args: unknown[]) => {
      calls.push([name, ...args]);
    };
  const bridge = {
    start: call("start"),
    recordFrame: call("frame"),
    markConnected: call("connected"),
    stop: call("stop"),
  };
  let now = 1000;
  const recorder = new VcaRecorder("7", bridge, () => now);
  const text = { obtainSubtitleStreamDataResponse: { transcription: {} } };
  recorder.record("recv", JSON.stringify(text));
  recorder.start();
  now = 1250.5;
  recorder.record("send", JSON.stringify(text));
  recorder.record("recv", "no JSON");
  recorder.record("recv", JSON.stringify({ connectResponse: { failure: {} } }));
  recorder.record("recv", JSON.stringify({ connectResponse: { success: {} } }));
  recorder.record("recv", JSON.stringify({ ...text, metaDataUpdateResponse: {} }));
  recorder.stop();
  recorder.stop();
  expect(calls).toEqual([
    ["start", "7"],
    ["connected", "7"],
    ["frame", "7", { timefromStart: 250.5, message: text }],
    ["stop", "7"],
  ]);
});
