/*
 * Runs the demo conversation against a real conference and participant, with a simulated clock and
 * a fake socket that records what is sent. `listen` collects two simulated minutes of frames, each
 * with its time of sending. The test then checks the spoken languages, the number of translated
 * sentences and the timing of the translated speech.
 */
import { expect, test } from "vitest";
import type { WebSocket } from "ws";
import type { Clock } from "../speech/realTime";
import { Conference } from "../voice/conference";
import { Participant } from "../voice/participant";
import { converse } from "./conversation";

interface Time {
  seconds: number;
  nanos: number;
}
interface Data {
  streamId: string;
  detectedLanguage?: string;
  concludedChunks?: { text: string; endTime: Time }[];
  audioData?: { chunks: string[]; startTime: Time };
}
type Frame = {
  obtainSubtitleStreamDataResponse?: Record<string, Data> & { participantInfo: { participantName: string } };
};

/** Two minutes of the demo meeting, in no time. */
async function listen(language: string) {
  const heard: { at: number; data: NonNullable<Frame["obtainSubtitleStreamDataResponse"]> }[] = [];
  let now = 0;
  const wakers: { at: number; wake: () => void }[] = [];
  const clock: Clock = {
    now: () => now,
    // Sleeping only registers a waker; the loop below decides when it is called.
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
  const conference = new Conference({ chat() {}, violation() {}, customized() {} });
  conference.join(participant);
  participant.streams.subscribe({
    transcription: true,
    translations: [language],
    originalSpeech: true,
    translatedSpeeches: [language],
  });
  conference.setState({ state: "stateProcessingAudio" });
  // Not awaited, because the conversation loops forever.
  void converse(conference, clock);
  while (now < 120_000) {
    // Lets pending promise callbacks run until they sleep again; otherwise the next waker would be
    // picked from an incomplete list.
    await new Promise(setImmediate);
    wakers.sort((a, b) => a.at - b.at);
    const next = wakers.shift()!;
    // Time jumps to the earliest waker, and never backwards.
    now = Math.max(now, next.at);
    next.wake();
  }
  conference.close();
  return heard;
}

// The expected languages are sorted. For "de", Nora changes from German to English while Leo keeps
// Spanish, hence "en" and "es".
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

  const speech = kind("translatedSpeech").map(({ at, audioData }) => {
    const startMs = toMs(audioData!.startTime);
    // Counts 48 bytes as one millisecond, so 4800 bytes last 100 ms.
    return { sentAt: at, startMs, endMs: startMs + Buffer.from(audioData!.chunks[0]!, "base64").length / 48 };
  });
  // More than half of the two minutes must be filled with translated speech.
  expect(speech.reduce((sum, { startMs, endMs }) => sum + endMs - startMs, 0)).toBeGreaterThan(60_000);
  for (const [index, { sentAt, startMs }] of speech.entries()) {
    // Never late, never more than a moment early, and nobody is interrupted.
    expect(startMs - sentAt).toBeGreaterThanOrEqual(0);
    expect(startMs - sentAt).toBeLessThanOrEqual(300);
    // The first piece has no predecessor and is compared with 0.
    expect(startMs).toBeGreaterThanOrEqual(speech[index - 1]?.endMs ?? 0);
  }
});

/**
 * 1 second and 500,000,000 nanos give 1500.
 */
const toMs = ({ seconds, nanos }: Time) => seconds * 1000 + nanos / 1e6;
