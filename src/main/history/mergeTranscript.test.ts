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
const inGerman = (timestamp: number, sentences: string, text: string, originalText: string): TranscriptMessage => ({
  ...said(timestamp, sentences, text),
  originalText,
  translatedLanguage: "DE",
});

test("after a switch to the original language each turn is stored once, and keeps its translation", () => {
  const translated = transcript("a", [inGerman(11, "1", "Hallo", "Hello"), inGerman(20, "2", "Welt", "world")]);
  const plain = [said(10, "1", "Hello"), said(20, "2", "world"), said(30, "3", "again")];
  const switched = mergeMeetingTranscript(translated, transcript("a", plain, "ORIGINAL"));
  expect(texts(switched)).toEqual(["Hallo", "Welt", "again"]);

  const back = transcript("a", [...translated.messages, inGerman(41, "4", "Ende", "end")]);
  const switchedBack = mergeMeetingTranscript(switched, back);
  expect(texts(switchedBack)).toEqual(["Hallo", "Welt", "again", "Ende"]);
  const growing = [...plain.slice(0, 2), said(30, "3", "again!"), said(40, "4", "end")];
  expect(texts(mergeMeetingTranscript(switchedBack, transcript("a", growing, "ORIGINAL")))).toEqual([
    "Hallo",
    "Welt",
    "again!",
    "Ende",
  ]);
});

test("what came too late to be translated is stored as it was said, also in a burst", () => {
  const translated = transcript("a", [inGerman(20, "1", "Ja.", "Yes."), inGerman(21, "2 3", "Wir", "We can")]);
  const plain = [said(20, "1", "Yes."), said(21, "2 3", "We can start."), said(22, "4", "Yes.")];
  const merged = mergeMeetingTranscript(translated, transcript("a", plain, "ORIGINAL"));
  expect(texts(merged)).toEqual(["Ja.", "We can start.", "Wir", "Yes."]);
});
