import { expect, test } from "vitest";
import type { WebSocket } from "ws";
import { Conference } from "../voice/conference";
import { Participant } from "../voice/participant";
import { type Clock, converse } from "./conversation";

interface Data {
  streamId: string;
  detectedLanguage?: string;
  concludedChunks?: { text: string; endTime: { seconds: number; nanos: number } }[];
  audioData?: { chunks: string[]; startTime: { seconds: number; nanos: number } };
}
type Frame = {
  obtainSubtitleStreamDataResponse?: Record<string, Data> & { participantInfo: { participantName: string } };
};

/** Two minutes of the demo meeting, in no time. */
async function listen(language: string) {
  const heard: { at: number; data: NonNullable<Frame["obtainSubtitleStreamDataResponse"]> }[] = [];
  const controller = new AbortController();
  let now = 0;
  const wakers: { at: number; wake: () => void }[] = [];
  const clock: Clock = {
    now: () => now,
    sleep: (ms) => new Promise<void>((wake) => wakers.push({ at: now + ms, wake })),
  };
  const participant = new Participant({ participantId: "P1" } as ConstructorParameters<typeof Participant>[0]);
  const socket = {
    readyState: 1,
    send: (text: string) => {
      const data = (JSON.parse(text) as Frame).obtainSubtitleStreamDataResponse;
      if (data) heard.push({ at: now, data });
    },
  };
  participant.connect(socket as unknown as WebSocket);
  const conference = new Conference(() => {});
  conference.join(participant);
  participant.streams.subscribe({
    transcription: true,
    translations: [language],
    originalSpeech: true,
    translatedSpeeches: [language],
  });
  conference.setState({ state: "stateProcessingAudio" });
  void converse(conference, controller.signal, clock);
  while (now < 120_000) {
    await new Promise(setImmediate);
    wakers.sort((a, b) => a.at - b.at);
    const next = wakers.shift()!;
    now = Math.max(now, next.at);
    next.wake();
  }
  conference.close();
  return heard;
}

test.each([
  ["en-US", ["de", "es"]],
  ["de", ["en", "es"]],
  ["es", ["de", "en"]],
])("a listener who wants %s hears two people talk %j, and every sentence translated", async (language, spoken) => {
  const heard = await listen(language);
  const kind = (name: string) => heard.filter(({ data }) => data[name]).map(({ at, data }) => ({ at, ...data[name]! }));
  expect([...new Set(kind("transcription").map(({ detectedLanguage }) => detectedLanguage))].sort()).toEqual(spoken);
  const sentences = (name: string) => kind(name).flatMap(({ concludedChunks }) => concludedChunks!);
  expect(sentences("translation").length).toBeGreaterThan(20);
  expect(sentences("translation")).toHaveLength(sentences("transcription").length);

  const secondsOf = ({ audioData }: Data) => Buffer.from(audioData!.chunks[0]!, "base64").length / 2 / 24000;
  const speech = kind("translatedSpeech");
  const spokenSeconds = speech.reduce((sum, chunk) => sum + secondsOf(chunk), 0);
  expect(spokenSeconds).toBeGreaterThan(60);
  for (const [index, chunk] of speech.entries()) {
    const { seconds, nanos } = chunk.audioData!.startTime;
    const previous = speech[index - 1];
    if (previous) expect(chunk.at - previous.at).toBeGreaterThanOrEqual(0);
    // Ahead of its time by no more than the listener buffers anyway.
    expect(Math.abs(seconds * 1000 + nanos / 1e6 - (chunk.at - speech[0]!.at))).toBeLessThanOrEqual(300);
  }
});
