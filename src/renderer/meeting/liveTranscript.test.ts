import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { MeetingHistoryEntry } from "../../common/history";
import { EventBus } from "../page/eventBus";
import { chunk, speech, speechBegins, translation, translationBegins } from "../transcriptModel/testing/frames";
import { initLiveTranscript, useTranscriptStore } from "./liveTranscript";
import { buildMeetingTranscript, type TranscriptMode, transcriptMessages } from "./transcriptMessages";

const NOW = 1_700_000_000_000;
let bus: EventBus;
let stop: () => void;

beforeEach(() => {
  vi.useFakeTimers({ now: NOW });
  vi.stubGlobal("localStorage", { getItem: (key: string) => (key === "participantId" ? "me" : null) });
  bus = new EventBus();
  stop = initLiveTranscript(bus);
  bus.emit("vca.message", speechBegins("Ada"));
  bus.emit("vca.message", speechBegins("Bo", { participantName: "Bo", participantId: "me" }));
  bus.emit("vca.message", translationBegins("Ada", "Ada-de"));
});
afterEach(() => {
  bus.emit("session.reset");
  stop();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

const says = (who: string, sentence: number, text: string) =>
  bus.emit(
    "vca.message",
    speech(who, { concludedChunks: [chunk(sentence, text, sentence * 1000)] }, { language: "en" }),
  );
const messages = (mode: TranscriptMode) => transcriptMessages(useTranscriptStore.getState(), mode);
const texts = (mode: TranscriptMode) => messages(mode).map((message) => message.text);

test("a meeting's record holds what was said, or its translation beside the original", () => {
  says("Ada", 1, " Hello ");
  bus.emit("vca.message", translation("Ada", "Ada-de", { concludedChunks: [chunk(1, "Hallo", 1000)] }));
  says("Bo", 1, "Hi");
  bus.emit("session.notice", "Paused");

  const entry = { id: "m", cid: "zoom:1", targetLanguage: "de" } as MeetingHistoryEntry;
  const ada = {
    participantName: "Ada",
    originalLanguage: "EN",
    streamId: "Ada",
    streamOffset: 1000,
    originStreamId: "Ada",
  };
  const notice = { participantName: "", text: "Paused", timestamp: NOW + 2, kind: "notice" };
  expect(buildMeetingTranscript(entry, useTranscriptStore.getState())).toEqual({
    version: 2,
    id: "m",
    cid: "zoom:1",
    targetLanguage: "de",
    savedAt: NOW,
    messages: [
      { ...ada, text: "Hallo", originalText: "Hello", translatedLanguage: "DE", sentences: "1:5:5", timestamp: NOW },
      notice,
    ],
  });

  const original = buildMeetingTranscript({ ...entry, targetLanguage: "ORIGINAL" }, useTranscriptStore.getState());
  expect(original.messages).toEqual([
    { ...ada, text: "Hello", sentences: "1:5", timestamp: NOW },
    {
      ...ada,
      participantName: "Bo",
      text: "Hi",
      sentences: "1:2",
      streamId: "Bo",
      originStreamId: "Bo",
      timestamp: NOW + 1,
      isOwn: true,
    },
    notice,
  ]);
});

test("the newest 400 turns stay on screen, and all in the record", () => {
  for (let turn = 0; turn < 401; turn++) says(turn % 2 ? "Ada" : "Bo", turn, `${turn}`);
  expect(useTranscriptStore.getState().transcriptionBlocks).toHaveLength(400);
  expect(texts("transcription")).toEqual(Array.from({ length: 401 }, (_, turn) => `${turn}`));
});

test("turns whose text was withdrawn are not recorded", () => {
  bus.emit("vca.message", speech("Ada", { tentativeChunks: [chunk(1, "Hm")] }));
  bus.emit("vca.message", speech("Ada", { tentativeChunks: [chunk(1, " ")] }));
  expect(texts("transcription")).toEqual([]);
});

test("a reset empties everything, and the next meeting begins afresh", () => {
  says("Ada", 1, "Hello");
  bus.emit("session.reset");
  says("Ada", 2, "lost");
  expect(useTranscriptStore.getState()).toEqual(useTranscriptStore.getInitialState());
  bus.emit("vca.message", speechBegins("Ada"));
  says("Ada", 3, "again");
  expect(texts("transcription")).toEqual(["again"]);
});

test("frames wait for the meeting's earlier transcript, and what it holds isn't repeated", () => {
  bus.emit("session.transcriptRestoring");
  says("Ada", 1, "Hello");
  says("Ada", 2, "world");
  expect(texts("transcription")).toEqual([]);
  const prior = { participantName: "Ada", text: "Hello", timestamp: 1, streamId: "Ada", streamOffset: 1000 };
  bus.emit("session.priorTranscript", [prior]);
  expect(texts("transcription")).toEqual(["Hello", "world"]);
  says("Ada", 3, "!");
  expect(texts("transcription")).toEqual(["Hello", "world!"]);
});
