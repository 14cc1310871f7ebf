import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { MessageChannel, receiveMessageOnPort } from "node:worker_threads";
import type { MeetingHistoryEntry, MeetingTranscript, TranscriptMessage } from "../../src/common/history";
import { MeetingHistory } from "../../src/main/history/meetingHistory";
import { TranscriptFiles } from "../../src/main/history/transcriptFiles";
import type { Figure } from "./figure";

const TURNS = 2000;
const RECORDS = 40;
const COMMON = { id: "meeting", cid: "zoom:1", targetLanguage: "de" };

const turn = (number: number): TranscriptMessage => ({
  participantName: ["Ada", "Bo", "Cy", "Di"][number % 4]!,
  text: "Wir könnten uns die Zahlen zusammen ansehen, bevor wir entscheiden. ".repeat(3),
  originalText: "We could look at the figures together before we decide. ".repeat(3),
  originalLanguage: "EN",
  translatedLanguage: "DE",
  timestamp: number * 3000,
  streamId: "stream",
  streamOffset: number * 3000,
  originStreamId: "stream",
  sentences: `${number}:171:138`,
});

function transcript(turns: number): MeetingTranscript {
  return { ...COMMON, version: 2, savedAt: Date.now(), messages: Array.from({ length: turns }, (_, i) => turn(i)) };
}

function entry(): MeetingHistoryEntry {
  const times = { startedAt: 0, endedAt: Date.now(), durationSeconds: 6000 };
  return { ...COMMON, ...times, platform: "zoom", hadError: false };
}

function timeOf(work: () => void): number {
  const began = performance.now();
  work();
  return performance.now() - began;
}

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1]!;

/** How many turns the store makes into text for one more record. */
function turnsPacked(store: TranscriptFiles, record: MeetingTranscript): number {
  let packed = 0;
  const countAndKeep = function (this: TranscriptMessage) {
    packed++;
    return this;
  };
  for (const message of record.messages) Object.defineProperty(message, "toJSON", { value: countAndKeep });
  store.record(COMMON.id, record);
  return packed;
}

/** What a running meeting costs the main process every few seconds. */
export default async function measure(): Promise<Figure[]> {
  const folder = mkdtempSync(join(tmpdir(), "diduv-bench-"));
  const openStore = () => new TranscriptFiles(() => join(folder, "transcripts"));
  const store = openStore();
  const history = new MeetingHistory(() => join(folder, "history.json"), store);
  const { port1: page, port2: main } = new MessageChannel();
  const blocked: number[] = [];
  const besideReading: number[] = [];
  for (let round = 0; round < RECORDS; round++) {
    page.postMessage(transcript(TURNS + round));
    let storing = 0;
    blocked.push(
      timeOf(() => {
        const { message } = receiveMessageOnPort(main) as { message: MeetingTranscript };
        storing = timeOf(() => store.record(COMMON.id, message));
        history.append(entry());
        history.sweepTranscripts();
      }),
    );
    // A store that remembers nothing has to read the file first.
    const [forgetful, again] = [openStore(), transcript(TURNS + round)];
    besideReading.push(storing / timeOf(() => forgetful.record(COMMON.id, again)));
  }
  const packed = turnsPacked(store, transcript(TURNS + RECORDS));
  page.close();
  rmSync(folder, { recursive: true });
  return [
    { name: "a record of 2,000 turns blocks the main process", value: median(blocked), unit: "ms", budget: 20 },
    { name: "  storing it beside reading it back first", value: median(besideReading), unit: "×", budget: 0.6 },
    { name: "  turns made into text for one new turn", value: packed, unit: "", budget: 1 },
  ];
}
