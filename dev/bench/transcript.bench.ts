import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { MessageChannel, receiveMessageOnPort } from "node:worker_threads";
import type { MeetingHistoryEntry, MeetingTranscript } from "../../src/common/history";
import { MeetingHistory } from "../../src/main/history/meetingHistory";
import { TranscriptFiles } from "../../src/main/history/transcriptFiles";
import { initLiveTranscript } from "../../src/renderer/meeting/liveTranscript";
import { EventBus } from "../../src/renderer/page/eventBus";
import type { SubtitleFrame } from "../../src/renderer/transcriptModel/frames";
import {
  chunk,
  speech,
  speechBegins,
  translation,
  translationBegins,
} from "../../src/renderer/transcriptModel/testing/frames";
import type { Figure } from "./figure";

const SPEAKERS = ["Ada", "Bo", "Cy", "Di", "Eve", "Flo"];
const MESSAGES = 100_000;
const WINDOW = 10_000;
const TURNS = 2000;
const SENTENCE = "We could look at the figures together before we decide. ";
const TRANSLATION = "Wir könnten uns die Zahlen zusammen ansehen, bevor wir entscheiden. ";
const RECORDS = 30;

/** A lively meeting: each sentence comes as two guesses and a final text, then translated, while others begin theirs. */
function* meeting(): Generator<SubtitleFrame, never> {
  for (let sentence = 0; ; sentence++) {
    for (let step = 0; step < 4; step++) {
      for (const speaker of SPEAKERS) {
        const chunks = [chunk(sentence, SENTENCE, sentence * 3000 + step)];
        if (step < 2) yield speech(speaker, { tentativeChunks: chunks });
        else if (step === 2) yield speech(speaker, { concludedChunks: chunks });
        else yield translation(speaker, `${speaker}-de`, { concludedChunks: chunks });
      }
    }
  }
}

/** Plays a long meeting through the live transcript, and answers the milliseconds of work that each window of messages took. */
function play(): number[] {
  const bus = new EventBus();
  const stop = initLiveTranscript(bus);
  for (const speaker of SPEAKERS) {
    bus.emit("vca.message", speechBegins(speaker));
    bus.emit("vca.message", translationBegins(speaker, `${speaker}-de`));
  }
  const frames = meeting();
  const windows: number[] = [];
  for (let sent = 0; sent < MESSAGES; sent += WINDOW) {
    const batch = Array.from({ length: WINDOW }, () => frames.next().value);
    const began = process.cpuUsage();
    for (const frame of batch) bus.emit("vca.message", frame);
    const { user, system } = process.cpuUsage(began);
    windows.push((user + system) / 1000);
  }
  bus.emit("session.reset");
  stop();
  return windows;
}

/** Milliseconds for which the main process does nothing else while it takes one record in, unpacking included. */
function recordTimes(): number[] {
  const folder = mkdtempSync(join(tmpdir(), "diduv-bench-"));
  const transcripts = new TranscriptFiles(() => join(folder, "transcripts"));
  const history = new MeetingHistory(() => join(folder, "history.json"), transcripts);
  const common = { id: "meeting", cid: "zoom:1", targetLanguage: "de" };
  const messages = Array.from({ length: TURNS + RECORDS }, (_, turn) => ({
    participantName: SPEAKERS[turn % SPEAKERS.length]!,
    text: TRANSLATION.repeat(3),
    originalText: SENTENCE.repeat(3),
    originalLanguage: "EN",
    translatedLanguage: "DE",
    timestamp: turn * 3000,
    streamId: "stream",
    streamOffset: turn * 3000,
    originStreamId: "stream",
  }));
  const times: number[] = [];
  const { port1: page, port2: main } = new MessageChannel();
  for (let round = 0; round < RECORDS; round++) {
    const said = messages.slice(0, TURNS + round);
    const transcript: MeetingTranscript = { ...common, version: 2, savedAt: Date.now(), messages: said };
    const entry: MeetingHistoryEntry = {
      ...common,
      platform: "zoom",
      startedAt: 0,
      endedAt: Date.now(),
      durationSeconds: 6000,
      hadError: false,
    };
    page.postMessage([entry, transcript]);
    const began = performance.now();
    const { message } = receiveMessageOnPort(main) as { message: [MeetingHistoryEntry, MeetingTranscript] };
    const [receivedEntry, receivedTranscript] = message;
    transcripts.record("meeting", receivedTranscript);
    history.append(receivedEntry);
    history.sweepTranscripts();
    times.push(performance.now() - began);
  }
  page.close();
  rmSync(folder, { recursive: true });
  return times;
}

function median(values: number[]): number {
  return values.sort((a, b) => a - b)[values.length >> 1]!;
}

export default async function measure(): Promise<Figure[]> {
  const blocked = median(recordTimes());
  // A page has local storage; without it each look costs an exception.
  Object.assign(globalThis, { localStorage: { getItem: () => null } });
  play();
  const meetings = Array.from({ length: 8 }, play);
  Reflect.deleteProperty(globalThis, "localStorage");
  const first = median(meetings.map((windows) => windows.at(0)!));
  const last = median(meetings.map((windows) => windows.at(-1)!));
  return [
    { name: "subtitle message into the live transcript", value: (last / WINDOW) * 1000, unit: "µs" },
    { name: "the last 10,000 of 100,000 messages beside the first", value: last / first, unit: "×", budget: 1.1 },
    {
      name: "a record of 2,000 turns blocks the main process",
      value: blocked,
      unit: "ms",
      budget: 20,
    },
  ];
}
