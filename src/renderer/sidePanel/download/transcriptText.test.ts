import { expect, test } from "vitest";
import type { TranscriptMessage } from "../../../common/history";
import { buildTranscriptText, type ContentType } from "./transcriptText";

const formats = { time: () => "10:05", dateTime: () => "Monday" };
const turn = { participantName: "Ada", timestamp: 0, originalLanguage: "DE", translatedLanguage: "EN" };
const finished: TranscriptMessage = { ...turn, originalText: "Guten Morgen.", text: "Good morning." };
const beingSpoken: TranscriptMessage = { ...turn, text: "How are" };
const untranslated: TranscriptMessage = { ...turn, translatedLanguage: undefined, text: "Wie geht es?" };
const said = "Ada (10:05)\n(DE): Guten Morgen.";

test.each<[ContentType, TranscriptMessage[], string[]]>([
  ["transcripts", [finished, beingSpoken], [said]],
  ["transcripts", [untranslated], ["Ada (10:05)\n(DE): Wie geht es?"]],
  ["both", [finished, beingSpoken], [`${said}\n(EN): Good morning.`, "Ada (10:05)\n(EN): How are"]],
])("a document of %s keeps what was said apart from its translation", (contentType, messages, turns) => {
  const text = buildTranscriptText(messages, contentType, formats);
  expect(text).toBe(`Orvel Diduv (Monday - 10:05)\n----------------\n${turns.join("\n---\n")}`);
});
