import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { joinMeeting, listen } from "./testing/testClient";

beforeEach(() => {
  vi.useFakeTimers({ now: 1_735_000_001_000 });
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

function meeting() {
  const joined = joinMeeting();
  joined.transport.accept();
  const receive = (action: string, payload: object) => joined.transport.receive({ [action]: payload });
  return {
    ...joined,
    announce: (payload: object) => receive("createdSubtitleStreamResponse", payload),
    finish: (payload: object) => receive("finishedSubtitleStreamResponse", payload),
    data: (payload: object) => receive("obtainSubtitleStreamDataResponse", payload),
  };
}

const ids = { streamId: "tr-1", translationStreamId: "tl-1", translatedSpeechStreamId: "ts-1" };
const latencyData = { timestamp: { seconds: "1735000000", nanos: 500_000_000 } };

test("speech chunks reach playback with their speaker, their times and their plan", () => {
  const { announce, data, heard } = meeting();
  const bus = listen("vca.message", "vca.subtitle.data");
  announce({
    participantInfo: { participantId: "p-ada", participantName: "Ada" },
    originalSpeech: { streamId: "tr-1" },
    translatedSpeech: { streamId: "tr-1", translatedSpeechStreamId: "ts-1" },
  });
  bus.emitted.length = 0;
  const audioData = {
    chunks: ["AAE="],
    startTime: { seconds: 4, nanos: 0 },
    duration: { seconds: 0, nanos: 400_000_000 },
    segmentContinuation: true,
    tempoDelta: 0.25,
  };
  const translatedSpeech = { ...ids, sequence: "17", language: "de", audioData, latencyData };
  data({ translatedSpeech, originalSpeech: { streamId: "tr-1", audioData } });
  data({ participantInfo: { participantName: "Ada L." }, originalSpeech: { streamId: "tr-1", audioData } });
  bus.stop();

  const common = { data: "AAE=", wsReceiveTimeMs: 1_735_000_001_000, internalParticipantId: "p-ada" };
  expect(heard).toEqual([
    [
      "translatedAudio",
      {
        ...common,
        ...ids,
        kind: "translated-audio",
        audioStreamId: "ts-1",
        sequence: 17,
        targetLanguage: "de",
        participantName: "Ada",
        captureTimestampMs: 1_735_000_000_500,
        playbackPlan: { endMs: 4400, continuation: true, tempoFactor: 1.25 },
      },
    ],
    [
      "originalAudio",
      {
        ...common,
        kind: "original-audio",
        audioStreamId: "tr-1",
        streamId: "tr-1",
        sequence: 0,
        participantName: "Ada L.",
      },
    ],
  ]);
  // Speech alone stays out of the transcript's way.
  expect(bus.emitted).toEqual([]);
});

test.each<[string, object, object | null]>([
  ["one PCM chunk", { audioData: { format: "pcm", chunks: ["AAE=", 5], hasHeader: true } }, { data: "AAE=" }],
  ["several PCM chunks", { audioData: { chunks: ["AAE=", "AgM="] } }, { data: "AAECAw==" }],
  ["the older PCM text", { data: "BBBB", audioData: { chunks: ["AAE="] } }, { data: "BBBB" }],
  [
    "Opus with a header",
    { audioData: { format: "opusRaw", hasHeader: true, chunks: ["aGVhZA==", "AA==", "AQ=="] } },
    { data: "", opusRawPackets: ["AA==", "AQ=="] },
  ],
  ["an Opus header alone", { audioData: { format: "opusRaw", hasHeader: true, chunks: ["aGVhZA=="] } }, null],
  ["no audio", {}, null],
  ["a stream id that is no text", { translationStreamId: 5, data: "BBBB" }, null],
  [
    "a tempo below normal",
    { audioData: { chunks: ["AAE="], startTime: { seconds: 0 }, duration: { seconds: 1 }, tempoDelta: -0.2 } },
    { playbackPlan: { endMs: 1000, continuation: false, tempoFactor: 1 } },
  ],
])("a speech chunk with %s", (_, part, expected) => {
  const { data, heard } = meeting();
  data({ translatedSpeech: { ...ids, ...part } });
  expect(heard).toEqual(expected ? [["translatedAudio", expect.objectContaining(expected)]] : []);
});

test("a stream keeps what its announcements tell until it ends", () => {
  const { announce, finish, data, heard } = meeting();
  const speak = () => data({ originalSpeech: { streamId: "tr-1", audioData: { chunks: ["AAE="] } } });
  announce({ participantName: "Guest", participantId: "p-1", transcription: { streamId: "tr-1" } });
  announce({ participant_info: { participant_id: "" }, participantName: "Bo", originalSpeech: { streamId: "tr-1" } });
  speak();
  finish({ transcription: { streamId: "tr-1" } });
  speak();
  const speakers = heard.map(([, frame]) => {
    const { participantName, internalParticipantId } = frame as Record<string, unknown>;
    return [participantName, internalParticipantId];
  });
  expect(speakers).toEqual([
    ["Bo", "p-1"],
    [undefined, undefined],
  ]);
});

test("the transcript hears a frame first and whole, then each action once it is handled", () => {
  const { transport, heard } = meeting();
  const bus = listen("vca.message", "vca.subtitle.created", "vca.subtitle.data", "vca.subtitle.finished");
  const created = { transcription: { streamId: "tr-1" } };
  const text = { transcription: { streamId: "tr-1", concludedChunks: [{ language: "en" }, { language: "de" }] } };
  const frame = { createdSubtitleStreamResponse: created, obtainSubtitleStreamDataResponse: text };
  transport.receive(frame);
  transport.receive({ obtainSubtitleStreamDataResponse: { transcription: null } });
  bus.stop();
  expect(bus.emitted).toEqual([
    ["vca.message", frame],
    ["vca.subtitle.created", created],
    ["vca.subtitle.data", text],
    ["vca.message", { obtainSubtitleStreamDataResponse: { transcription: null } }],
    ["vca.subtitle.data", { transcription: null }],
  ]);
  expect(heard).toEqual([["detectedLanguage", "tr-1", "de"]]);
});
