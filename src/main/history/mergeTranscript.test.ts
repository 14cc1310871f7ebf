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

/** What Ada says on her stream, and the same as its German translation. */
const said = (timestamp: number, sentences: string, text: string) =>
  turn(timestamp, text, { streamId: "s", originStreamId: "s", sentences });
const inGerman = (timestamp: number, sentences: string, text: string, originalText?: string): TranscriptMessage => ({
  ...said(timestamp, sentences, text),
  originalText,
  translatedLanguage: "DE",
});

test("after a switch to the original language each turn is stored once, and keeps its translation", () => {
  const translated = transcript("a", [inGerman(11, "1:5:5", "Hallo", "Hello"), inGerman(20, "2:4:5", "Welt", "world")]);
  const plain = [said(10, "1:5", "Hello"), said(20, "2:5", "world"), said(30, "3:5", "again")];
  const switched = mergeMeetingTranscript(translated, transcript("a", plain, "ORIGINAL"));
  expect(texts(switched)).toEqual(["Hallo", "Welt", "again"]);

  const back = transcript("a", [...translated.messages, inGerman(41, "4:4:3", "Ende", "end")]);
  const switchedBack = mergeMeetingTranscript(switched, back);
  expect(texts(switchedBack)).toEqual(["Hallo", "Welt", "again", "Ende"]);
  const growing = [...plain.slice(0, 2), said(30, "3:6", "again!"), said(40, "4:3", "end")];
  expect(texts(mergeMeetingTranscript(switchedBack, transcript("a", growing, "ORIGINAL")))).toEqual([
    "Hallo",
    "Welt",
    "again!",
    "Ende",
  ]);
});

test("a turn that is still being spoken at the switch is translated up to the sentence that broke off", () => {
  const first = { text: "Ja, gern.", originalText: "Yes, sure.", sentences: "1:8:9" };
  const stored = [inGerman(21, "1:8:9 2:6:5+", "Ja, gern. Wir kö", "Yes, sure. We can"), inGerman(25, "3:3+", "Und")];
  const spoken = [said(20, "1:9 2:11", "Yes, sure. We can start."), said(24, "3:8+", "And then")];
  const merged = mergeMeetingTranscript(transcript("a", stored), transcript("a", spoken, "ORIGINAL"));
  const expected = [{ ...stored[0], ...first }, { ...spoken[0], text: "We can start.", sentences: "2:11" }, spoken[1]];
  expect(merged.messages).toEqual(expected);
  expect(mergeMeetingTranscript(merged, transcript("a", spoken, "ORIGINAL")).messages).toEqual(expected);
  // The page shows the translation as it broke off, for good.
  expect(mergeMeetingTranscript(merged, transcript("a", stored)).messages).toEqual(expected);
});

test("a translation stands before what its speaker had gone on to say when it came", () => {
  const stored = transcript("a", [inGerman(40, "1:5:5", "Hallo", "Hello")]);
  const spoken = [said(10, "1:5", "Hello"), said(30, "2:5", "world"), turn(35, "Hi", { originStreamId: "Bo" })];
  expect(texts(mergeMeetingTranscript(stored, transcript("a", spoken, "ORIGINAL")))).toEqual(["Hallo", "world", "Hi"]);
});

test("a long meeting is merged in no time after a switch of language", () => {
  const turns = Array.from({ length: 40_000 }, (_, i) => ({
    ...inGerman(i, "1:5:5", "Hallo"),
    originStreamId: `${i}`,
  }));
  const spoken = turns.map((turn) => ({ ...turn, translatedLanguage: undefined, sentences: "1:5" }));
  const began = performance.now();
  const merged = mergeMeetingTranscript(transcript("a", turns), transcript("a", spoken, "ORIGINAL"));
  // It took 15 seconds when each turn's place was sought in the whole list.
  expect(performance.now() - began).toBeLessThan(5000);
  expect(merged.messages).toHaveLength(turns.length);
});

test("what the page has taken back since the last record goes", () => {
  const stored = transcript("a", [said(10, "1:5", "Hello"), said(20, "2:2+", "We")], "ORIGINAL");
  const incoming = transcript("a", [said(10, "1:5", "Hello"), said(25, "2:6", "We can")], "ORIGINAL");
  expect(texts(mergeMeetingTranscript(stored, incoming))).toEqual(["Hello", "We can"]);
});

test("a record whose sentences have no letters counted loses no words", () => {
  const stored = transcript("a", [
    said(10, "1 2", "Yes, sure. We can start."),
    inGerman(11, "1", "Ja, gern.", "Yes, sure."),
  ]);
  const merged = mergeMeetingTranscript(stored, transcript("a", [said(30, "3:5", "again")], "ORIGINAL"));
  expect(texts(merged)).toEqual(["Yes, sure. We can start.", "Ja, gern.", "again"]);
});
