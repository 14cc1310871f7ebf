import { expect, test } from "vitest";
import type { MeetingTranscript, TranscriptMessage } from "../../common/history";
import { mergeMeetingTranscript } from "./mergeTranscript";

const turn = (timestamp: number, text: string, more: Partial<TranscriptMessage> = {}): TranscriptMessage => ({
  participantName: "Ada",
  text,
  timestamp,
  ...more,
});
const transcript = (id: string, messages: TranscriptMessage[], targetLanguage = "de"): MeetingTranscript => ({
  version: 2,
  cid: "zoom:1",
  id,
  savedAt: 0,
  targetLanguage,
  messages,
});
const texts = ({ messages }: MeetingTranscript) => messages.map((message) => message.text);

test("the page's version of a turn replaces the stored one, and older turns stay", () => {
  const stored = transcript("a", [turn(1, "old"), turn(2, "Hal"), turn(4, "kept")]);
  const incoming = transcript("a", [turn(2, "Hallo"), turn(2, "other", { originStreamId: "Bo" }), turn(3, "new")]);
  expect(texts(mergeMeetingTranscript(stored, incoming))).toEqual(["old", "Hallo", "other", "new", "kept"]);
  expect(mergeMeetingTranscript(null, incoming)).toBe(incoming);
  expect(mergeMeetingTranscript(transcript("b", [turn(1, "old")]), incoming)).toBe(incoming);
});

test("after a switch to the original language each turn is stored once", () => {
  const spoken = (streamOffset: number) => ({ streamId: "s", originStreamId: "s", streamOffset });
  const german = { translatedLanguage: "DE" };
  const translated = transcript("a", [
    turn(11, "Hallo", { ...spoken(1000), ...german }),
    turn(20, "Welt", { ...spoken(2000), ...german }),
  ]);
  const plain = [turn(10, "Hello", spoken(1000)), turn(20, "world", spoken(2000)), turn(30, "again", spoken(3000))];
  const switched = mergeMeetingTranscript(translated, transcript("a", plain, "ORIGINAL"));
  expect(texts(switched)).toEqual(["Hallo", "Welt", "again"]);

  const back = transcript("a", [...translated.messages, turn(41, "Ende", { ...spoken(4000), ...german })]);
  const switchedBack = mergeMeetingTranscript(switched, back);
  expect(texts(switchedBack)).toEqual(["Hallo", "Welt", "again", "Ende"]);
  const growing = [...plain.slice(0, 2), turn(30, "again!", spoken(3100))];
  expect(texts(mergeMeetingTranscript(switchedBack, transcript("a", growing, "ORIGINAL")))).toEqual([
    "Hallo",
    "Welt",
    "again!",
    "Ende",
  ]);
});
