/*
 * Folds speech frames into fresh models and compares the resulting blocks as short strings. Ada
 * and Bo have begun streams before each test, and the clock is faked, because bubbles close by
 * timer and blocks carry times. The tests cover how text is replaced, when a new bubble or block
 * begins, and what is kept of restored, late or malformed data.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { ChunkLists } from "./frames";
import { addNotice, emptyModels, foldFrame, type TranscriptModels, trimBlocks } from "./models";
import { chunk, speech, speechBegins, speechEnds } from "./testing/frames";
import { DEFAULT_STRATEGY4_OPTIONS } from "./turns";

let models: TranscriptModels;

beforeEach(() => {
  // The clock moves when a test advances it and not otherwise, so block times and the four seconds
  // until a bubble closes are exact.
  vi.useFakeTimers({ now: 1_000_000 });
  models = emptyModels();
  foldFrame(models, speechBegins("Ada"));
  foldFrame(models, speechBegins("Bo"));
});
afterEach(() => {
  vi.useRealTimers();
});

/** One text per block: its speaker, and its bubbles between bars, with provisional text in brackets. */
function shown(): string[] {
  return models.transcription.blocks.map((block) => {
    const bubbles = block.bubbles.map((bubble) =>
      bubble.bubbleSentences
        .map(({ concludedChunks, tentativeChunks }) => {
          const tentative = tentativeChunks.join("");
          // Brackets appear only around provisional text that isn't empty.
          return concludedChunks.join("") + (tentative && `[${tentative}]`);
        })
        .join(" "),
    );
    return `${block.participantName}: ${bubbles.join(" | ")}`;
  });
}

const says = (who: string, chunks: ChunkLists) => foldFrame(models, speech(who, chunks));
/**
 * The text is the sentence's own number, so "11" below means that sentence 1 received final text
 * twice, not that there is a sentence eleven.
 */
const concludes = (who: string, sentence: number) => says(who, { concludedChunks: [chunk(sentence, `${sentence}`)] });

test("provisional text is replaced by each message, final text stays", () => {
  says("Ada", { tentativeChunks: [chunk(1, "Good")] });
  says("Ada", { tentativeChunks: [chunk(1, "Good mourning")] });
  expect(shown()).toEqual(["Ada: [Good mourning]"]);
  says("Ada", { concludedChunks: [chunk(1, "Good morning.")], tentativeChunks: [chunk(2, "How")] });
  expect(shown()).toEqual(["Ada: Good morning. [How]"]);
  // A plain chunk list is provisional unless the message's mode says "concluded", as the next
  // message does with the same sentence.
  says("Ada", { chunks: [chunk(2, "How are")] });
  expect(shown()).toEqual(["Ada: Good morning. [How are]"]);
  says("Ada", { chunks: [chunk(2, "How are you?")], tentativeMode: "concluded" });
  expect(shown()).toEqual(["Ada: Good morning. How are you?"]);
});

test("sentences named by provisional chunks come first", () => {
  // Pieces stand in the order in which they were first written, not by number, so sentence 6 comes
  // before 5.
  says("Ada", { concludedChunks: [chunk(5, "five")], tentativeChunks: [chunk(6, "six")] });
  expect(shown()).toEqual(["Ada: [six] five"]);
});

test("a bubble takes three sentences, and none once another speaker has begun one", () => {
  // The fourth sentence finds the bubble full and opens another block.
  for (const sentence of [1, 2, 3, 4]) concludes("Ada", sentence);
  expect(shown()).toEqual(["Ada: 1 2 3", "Ada: 4"]);
  concludes("Bo", 1);
  // Sentence 4 already has a place in Ada's last bubble and goes on there, although Bo has spoken
  // since. Sentence 5 is new, so it has to come after Bo.
  says("Ada", { concludedChunks: [chunk(4, " goes on"), chunk(5, "5")] });
  expect(shown()).toEqual(["Ada: 1 2 3", "Ada: 4 goes on", "Bo: 1", "Ada: 5"]);
});

test("after four seconds of silence a speaker's bubbles close, and all bubbles before them", () => {
  concludes("Ada", 1);
  concludes("Bo", 1);
  vi.advanceTimersByTime(3999);
  // Restarts Ada's four seconds just before they run out, but not Bo's.
  concludes("Ada", 1);
  expect(shown()).toEqual(["Ada: 11", "Bo: 1"]);
  // Bo's timer fires at 4000 and closes Ada's older bubble too, though her own timer would run
  // until 7999. That is why both speakers open new blocks below.
  vi.advanceTimersByTime(1);
  concludes("Ada", 1);
  concludes("Bo", 1);
  expect(shown()).toEqual(["Ada: 11", "Bo: 1", "Ada: 1", "Bo: 1"]);
});

test("a stream that ends doesn't close its bubble, and doesn't open a closed one again", () => {
  concludes("Ada", 1);
  // The end stops the timer, so the bubble is still open after ten seconds.
  foldFrame(models, speechEnds("Ada"));
  vi.advanceTimersByTime(10_000);
  // Late data goes into the open bubble and starts the timer again, which closes it four seconds
  // later.
  concludes("Ada", 1);
  expect(shown()).toEqual(["Ada: 11"]);
  vi.advanceTimersByTime(4000);
  foldFrame(models, speechEnds("Ada"));
  concludes("Ada", 1);
  expect(shown()).toEqual(["Ada: 11", "Ada: 1"]);
});

test("speech that a restored transcript holds already is dropped and keeps no bubble open", () => {
  models.transcription.restoredOffsets.set("Ada", 2000);
  // The limit itself counts as held: 2000 is dropped and 2001 is kept. The chunk without a time
  // can't be compared and stays.
  says("Ada", { concludedChunks: [chunk(1, "old", 2000), chunk(1, "new", 2001), chunk(1, " untimed")] });
  vi.advanceTimersByTime(3000);
  // Nothing of this message is left after dropping, so it doesn't restart the timer. The bubble
  // closes at 3000 + 1000 ms, counted from the first message.
  says("Ada", { concludedChunks: [chunk(1, "old", 1500)] });
  vi.advanceTimersByTime(1000);
  concludes("Ada", 1);
  expect(shown()).toEqual(["Ada: new untimed", "Ada: 1"]);
});

test("data of an unknown stream shows nothing, and a second beginning changes nothing", () => {
  says("Cy", { concludedChunks: [chunk(1, "?")] });
  concludes("Ada", 1);
  // Ada's stream exists already, so the name Eve is ignored.
  foldFrame(models, { createdSubtitleStreamResponse: { participantName: "Eve", transcription: { streamId: "Ada" } } });
  concludes("Ada", 2);
  expect(shown()).toEqual(["Ada: 1 2"]);
});

test("every block has its own creation time, notices too, and every change its own version", () => {
  concludes("Ada", 1);
  concludes("Bo", 1);
  addNotice(models, "Paused");
  concludes("Ada", 2);
  const { blocks } = models.transcription;
  // The clock stands still here, so each further block is moved one millisecond past the last to
  // keep the times distinct.
  expect(blocks.map((block) => block.createdAt)).toEqual([1_000_000, 1_000_001, 1_000_002, 1_000_003]);
  // Both models hold the very same notice object.
  expect(models.translation.blocks[0]).toBe(blocks[2]);

  const version = blocks[3]!.updatedAt;
  concludes("Ada", 2);
  // The version rises even though no time has passed, so that a change within the same millisecond
  // can be noticed.
  expect(blocks[3]!.updatedAt).toBeGreaterThan(version);
});

test("a block knows how far its speech had come, and its last language", () => {
  foldFrame(models, speech("Ada", { concludedChunks: [chunk(1, "a", 3000)] }, { language: "en" }));
  const german = { ...chunk(1, "b", 2000), language: "de" };
  // This message ends earlier, at 2000, and the block keeps 3000. The last chunk names no
  // language, so the one before it decides.
  says("Ada", { concludedChunks: [german], tentativeChunks: [chunk(1, "c")] });
  expect(models.transcription.blocks[0]).toMatchObject({
    streamId: "Ada",
    originStreamId: "Ada",
    streamOffset: 3000,
    detectedLanguage: "de",
  });
});

test("a speaker's bubbles share a block when grouping is on", () => {
  // Small limits make each sentence a bubble and each pair of bubbles a block.
  const options = { ...DEFAULT_STRATEGY4_OPTIONS, groupBubbles: true, maxSentencesPerBubble: 1, maxBubblesPerBlock: 2 };
  const concludesGrouped = (who: string, sentence: number) =>
    foldFrame(models, speech(who, { concludedChunks: [chunk(sentence, `${sentence}`)] }), options);
  for (const sentence of [1, 2, 3]) concludesGrouped("Ada", sentence);
  // Silence ends the block as well: sentence 4 gets its own, although the block of sentence 3 has
  // room for a second bubble.
  vi.advanceTimersByTime(5000);
  concludesGrouped("Ada", 4);
  concludesGrouped("Bo", 1);
  addNotice(models, "");
  concludesGrouped("Bo", 2);
  // The entry ": " is the notice, which has neither name nor bubbles. It keeps Bo's two bubbles
  // apart.
  expect(shown()).toEqual(["Ada: 1 | 2", "Ada: 3", "Ada: 4", "Bo: 1", ": ", "Bo: 2"]);
});

test("a guest gets name and id once the backend knows them", () => {
  foldFrame(models, speechBegins("guest", { participantId: "temporary" }));
  concludes("guest", 1);
  concludes("Ada", 1);
  const participantInfo = { participantId: "account", participantName: " Grace " };
  // The account's details also reach the block that was written before they were known, while
  // Ada's block between stays as it is. The name keeps its spaces.
  foldFrame(models, speech("guest", { concludedChunks: [chunk(2, "2")] }, { participantInfo }));
  expect(
    models.transcription.blocks.map(({ participantName, participantId }) => [participantName, participantId]),
  ).toEqual([
    [" Grace ", "account"],
    ["Ada", ""],
    [" Grace ", "account"],
  ]);
});

test("the oldest blocks are cut off beyond the limit", () => {
  for (const sentence of [1, 2, 3, 4, 5, 6, 7]) concludes("Ada", sentence);
  const options = { ...DEFAULT_STRATEGY4_OPTIONS, maxBlocks: 2 };
  // Seven sentences make three blocks, 1 to 3, 4 to 6 and 7, so a limit of two cuts one off. A
  // second call finds nothing to cut.
  expect(trimBlocks(models.transcription, options)).toHaveLength(1);
  expect(trimBlocks(models.transcription, options)).toEqual([]);
  expect(shown()).toEqual(["Ada: 4 5 6", "Ada: 7"]);
});

test("of a broken message only what is no text is lost", () => {
  // One frame both begins the stream and brings its data, so the beginning has to be folded first.
  const broken = {
    createdSubtitleStreamResponse: { participantName: { first: "Cy" }, transcription: { streamId: "Cy" } },
    obtainSubtitleStreamDataResponse: {
      participantInfo: { participantName: 5 },
      transcription: {
        streamId: "Cy",
        detectedLanguage: ["en"],
        concludedChunks: [null, { sentence: 1, text: { bold: "Good" } }, { sentence: 1, text: "morning" }],
        tentativeChunks: "How",
      },
    },
  };
  foldFrame(models, broken as object);
  // The names that aren't text leave the speaker empty, and of the three final chunks only
  // "morning" remains.
  expect(shown()).toEqual([": morning"]);
  expect(models.transcription.blocks[0]).not.toHaveProperty("detectedLanguage");
  // The stream can still be used after the broken message.
  concludes("Cy", 2);
  expect(shown()).toEqual([": morning 2"]);
});
