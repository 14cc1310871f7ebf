import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { TranscriptFiles } from "../../src/main/history/transcriptFiles";
import { type BuiltPage, openBuiltPage, taskTimes } from "./builtPage";
import type { Figure } from "./figure";
import type { Bench } from "./messages/page";
import { storedMessages } from "./messages/turns";

declare const bench: Bench;

/** Ten a second, as while somebody speaks. */
const CHANGES = 40;
const CHANGE_MS = 100;

/** Lets the newest turn change for a while, and answers how long the page's tasks took. */
const changeTimes = (built: BuiltPage, turn: number): Promise<number[]> =>
  taskTimes(built, () =>
    built.page.evaluate(
      async ({ turn, changes, pause }) => {
        for (let change = 0; change < changes; change++) {
          bench.goOn(turn, `And then ${change} more words came`);
          await new Promise((resolve) => setTimeout(resolve, pause));
        }
      },
      { turn, changes: CHANGES, pause: CHANGE_MS },
    ),
  );

/** A busy machine holds up one or the other, which is not the page's doing. */
const mostOfThem = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length * 0.9)]!;

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

const holds = ({ page }: BuiltPage, turns: number) => page.evaluate((turns) => bench.holds(turns), turns);

/** What reading along costs in a meeting of 400 turns, in this language. */
async function readAlong(built: BuiltPage, language: string, name: string): Promise<Figure[]> {
  const { page } = built;
  await page.evaluate((language) => {
    bench.begin(language);
    for (let turn = 0; turn < 400; turn++) bench.say(turn);
  }, language);
  await holds(built, 400);
  const turns = await page.evaluate(() => bench.turnsDrawn(399));
  const tasks = await changeTimes(built, 399);
  const frames = mostOfThem(await page.evaluate(() => bench.framesUntilShown(399)));
  return [
    { name: `${name}: turns drawn for a change among 400`, value: turns, unit: "", budget: 1 },
    { name: "  longest task while it changes ten times a second", value: Math.max(...tasks), unit: "ms", budget: 16 },
    { name: "  a received text is on screen after", value: frames, unit: "frames", budget: 2 },
  ];
}

/** Milliseconds of the main thread for each change below so many stored turns. */
async function changeBelow(built: BuiltPage, storedTurns: number): Promise<number> {
  await built.page.evaluate((turns) => bench.restore(turns), storedTurns);
  await holds(built, storedTurns + 1);
  const rounds: number[] = [];
  for (let round = 0; round < 3; round++) rounds.push(sum(await changeTimes(built, 0)) / CHANGES);
  // The browser clears the memory of earlier pages away in one of them, which can take longer than all changes.
  return Math.min(...rounds);
}

/** Milliseconds from the click on a past meeting until it can be read: the main process reads its file, then the page draws it. */
async function openPastMeeting(built: BuiltPage): Promise<number> {
  const folder = mkdtempSync(join(tmpdir(), "diduv-bench-"));
  const store = new TranscriptFiles(() => folder);
  const meeting = { version: 2, id: "past", cid: "1:2", savedAt: 0, targetLanguage: "de" } as const;
  store.record(meeting.id, { ...meeting, messages: storedMessages(5000) });
  const openings: number[] = [];
  for (let round = 0; round < 9; round++) {
    const began = performance.now();
    const transcript = store.load(meeting.id);
    const reading = performance.now() - began;
    const drawing = await built.page.evaluate(([id, text]) => bench.openPastMeeting(id, text), [
      `past ${round}`,
      JSON.stringify(transcript),
    ] as const);
    openings.push(reading + drawing);
    await holds(built, 5000);
  }
  rmSync(folder, { recursive: true });
  return openings.sort((a, b) => a - b)[openings.length >> 1]!;
}

export default async function measure(): Promise<Figure[]> {
  const built = await openBuiltPage("messages");
  await built.page.waitForFunction("window.bench");
  const live = [...(await readAlong(built, "de", "translated")), ...(await readAlong(built, "ORIGINAL", "original"))];
  const below500 = await changeBelow(built, 500);
  const below5000 = await changeBelow(built, 5000);
  const opening = await openPastMeeting(built);
  await built.close();
  return [
    ...live,
    { name: "a past meeting of 5,000 turns opens", value: opening, unit: "ms", budget: 150 },
    { name: "a change below 5,000 stored turns beside 500", value: below5000 / below500, unit: "×", budget: 2 },
  ];
}
