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
/** Where the live transcript is measured, in messages since the meeting began. */
const EARLY = 10_000;
const LATE = 100_000;
const BATCH = 500;
const SENTENCE = "We could look at the figures together before we decide. ";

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

/** A meeting that goes through the live transcript. Answers the milliseconds that its next so many messages take. */
function openMeeting(): (messages: number) => number {
  const bus = new EventBus();
  initLiveTranscript(bus);
  for (const speaker of SPEAKERS) {
    bus.emit("vca.message", speechBegins(speaker));
    bus.emit("vca.message", translationBegins(speaker, `${speaker}-de`));
  }
  const frames = meeting();
  return (messages) => {
    const batch = Array.from({ length: messages }, () => frames.next().value);
    const began = performance.now();
    for (const frame of batch) bus.emit("vca.message", frame);
    return performance.now() - began;
  };
}

/** Milliseconds for a batch of messages, early in a meeting and after hours, in turns so that both meet the same load. */
function foldTimes(): { early: number; late: number } {
  const [young, old] = [openMeeting(), openMeeting()];
  young(EARLY);
  old(LATE);
  const rounds = Array.from({ length: 40 }, () => ({ early: young(BATCH), late: old(BATCH) }));
  return { early: median(rounds.map(({ early }) => early)), late: median(rounds.map(({ late }) => late)) };
}

function median(values: number[]): number {
  return values.sort((a, b) => a - b)[values.length >> 1]!;
}

export default async function measure(): Promise<Figure[]> {
  // A page has local storage; without it each look costs an exception.
  Object.assign(globalThis, { localStorage: { getItem: () => null } });
  const { early, late } = foldTimes();
  Reflect.deleteProperty(globalThis, "localStorage");
  return [
    { name: "subtitle message into the live transcript", value: (late / BATCH) * 1000, unit: "µs" },
    { name: "  after 100,000 messages beside after 10,000", value: late / early, unit: "×", budget: 1.1 },
  ];
}
