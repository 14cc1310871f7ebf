/*
 * Folds speech and translation frames in turn and compares each translated block with the original
 * text beside it. Ada's speech and one German translation of it have begun before each test. The
 * cases follow how pieces of one sentence divide the spoken chunks, how a later translation stream
 * skips what was shown, and what views leave out.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { addNotice, emptyModels, foldFrame, type TranscriptModels } from "./models";
import { chunk, speech, speechBegins, translation, translationBegins } from "./testing/frames";
import { displayTranslationBlocks, originalTextForTranslationBlock } from "./translation";

let models: TranscriptModels;

beforeEach(() => {
  vi.useFakeTimers({ now: 1_000_000 });
  models = emptyModels();
  foldFrame(models, speechBegins("Ada"));
  foldFrame(models, translationBegins("Ada", "Ada-de"));
});
afterEach(() => {
  vi.useRealTimers();
});

/** What the views show: each block's translation and, behind a slash, what was said. */
function shown(): string[] {
  return displayTranslationBlocks(models.translation.blocks).map((block) => {
    const pieces = block.bubbles.flatMap((bubble) => bubble.bubbleSentences);
    const text = pieces.flatMap((piece) => [...piece.concludedChunks, ...piece.tentativeChunks]).join("");
    return `${text} / ${originalTextForTranslationBlock(block)}`;
  });
}

const hears = (text: string, sentence = 1) =>
  foldFrame(models, speech("Ada", { concludedChunks: [chunk(sentence, text)] }, { language: "en" }));
const reads = (text: string, sentence = 1, stream = "Ada-de") =>
  foldFrame(models, translation("Ada", stream, { concludedChunks: [chunk(sentence, text)] }));
/**
 * An empty text sends an empty list, which withdraws the earlier guess.
 */
const guesses = (text: string, sentence = 1) =>
  foldFrame(models, translation("Ada", "Ada-de", { tentativeChunks: text ? [chunk(sentence, text)] : [] }));

test("the original text follows the translation as both grow", () => {
  // The translation may arrive before the speech. Its original text is empty at first and is
  // filled in when the speech is folded.
  guesses("Guten");
  expect(shown()).toEqual(["Guten / "]);
  hears("Good ");
  reads("Guten Morgen");
  hears("morning");
  expect(shown()).toEqual(["Guten Morgen / Good morning"]);
  // The block was opened before a language was known and takes it from the speech stream with the
  // next translation.
  expect(models.translation.blocks[0]).toMatchObject({ detectedLanguage: "en" });
});

test("a sentence that goes on in a new bubble shares its original text between both", () => {
  hears("One ");
  reads("Eins ");
  hears("two ");
  vi.advanceTimersByTime(4000);
  hears("three ");
  // "Eins" was written when one chunk had been spoken, so this piece begins at chunk 1. "Eins"
  // keeps chunk 0, and "drei" takes the rest, including "four", which comes later.
  reads("drei");
  hears("four");
  expect(shown()).toEqual(["Eins  / One", "drei / two three four"]);
});

test("withdrawn text gives its original text back to the piece before it", () => {
  hears("One ");
  reads("Eins ");
  vi.advanceTimersByTime(4000);
  hears("two");
  guesses("zwei");
  expect(shown()).toEqual(["Eins  / One", "zwei / two"]);
  // A piece without text no longer owns a share, so the piece before it gets the spoken text up to
  // the end.
  guesses("");
  expect(shown()).toEqual(["Eins  / One two"]);
});

test("a later translation of the same speech begins where the earlier one had come", () => {
  const readsUpTo = (stream: string, text: string, ms: number) =>
    foldFrame(models, translation("Ada", stream, { concludedChunks: [chunk(1, text, ms)] }));
  readsUpTo("Ada-de", "Hallo", 12_000);
  // Provisional text doesn't move the progress: it stays at 12,000 and not 15,000 when the French
  // stream begins.
  foldFrame(models, translation("Ada", "Ada-de", { tentativeChunks: [chunk(2, "Welt", 15_000)] }));
  foldFrame(models, translationBegins("Ada", "Ada-fr", "fr"));
  // Dropped, since 12,000 is not beyond the start. The message at 12,001 is shown, and so is the
  // last one, which has no position to compare.
  readsUpTo("Ada-fr", "Salut", 12_000);
  readsUpTo("Ada-fr", "monde", 12_001);
  foldFrame(models, translation("Ada", "Ada-fr", { concludedChunks: [chunk(1, "!")] }));
  expect(shown()).toEqual(["HalloWelt / ", "monde! / "]);
});

// In the second row the empty sentence time hides the usable end time, so the sequence decides.
test.each([
  ["the message's end time", { endTime: { seconds: 5 }, sequence: 1 }, 5000],
  ["the running number when the time is unusable", { sentenceEndTime: {}, endTime: { seconds: 5 }, sequence: 7 }, 7],
  ["the segment", { segment: 3 }, 3],
  ["nothing", {}, undefined],
])("without chunk times a message's progress is %s", (_, position, progress) => {
  foldFrame(models, translation("Ada", "Ada-de", { ...position, concludedChunks: [chunk(1, "a")] }));
  // Progress is kept under the speech stream's id, so that another translation of the same speech
  // can find it.
  expect(models.translation.shownTranslationProgress.get("Ada")).toBe(progress);
});

test("only bubbles with text are shown, and notices always", () => {
  // Blank text makes a block in the model, but views don't get it.
  reads("  ");
  addNotice(models, "Paused");
  expect(displayTranslationBlocks(models.translation.blocks)).toEqual([expect.objectContaining({ text: "Paused" })]);
});

test("a message with speech is never folded as a translation", () => {
  const both = translation("Ada", "Ada-de", { concludedChunks: [chunk(1, "Hallo")] }).obtainSubtitleStreamDataResponse;
  // The speech part decides how the message is treated, and the translation beside it is ignored.
  foldFrame(models, { obtainSubtitleStreamDataResponse: { ...both, transcription: { streamId: "Ada" } } });
  expect(shown()).toEqual([]);
});
