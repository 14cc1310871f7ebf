import { type BuiltPage, openBuiltPage, taskTimes } from "./builtPage";
import type { Figure } from "./figure";
import type { Bench } from "./messages/page";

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

export default async function measure(): Promise<Figure[]> {
  const built = await openBuiltPage("messages");
  const { page } = built;
  await page.waitForFunction("window.bench");
  const holds = (turns: number) => page.evaluate((turns) => bench.holds(turns), turns);

  await page.evaluate(() => {
    for (let turn = 0; turn < 400; turn++) bench.say(turn);
  });
  await holds(400);
  const rows = await page.evaluate(() => bench.rowsDrawn(399));
  const tasks = await changeTimes(built, 399);
  const frames = mostOfThem(await page.evaluate(() => bench.framesUntilShown(399)));

  /** Milliseconds of the main thread for each change below so many stored turns. */
  async function changeBelow(storedTurns: number): Promise<number> {
    await page.evaluate((turns) => bench.restore(turns), storedTurns);
    await holds(storedTurns + 1);
    return sum(await changeTimes(built, 0)) / CHANGES;
  }
  const below500 = await changeBelow(500);
  const below5000 = await changeBelow(5000);

  const openings: number[] = [];
  for (let round = 0; round < 5; round++) {
    openings.push(await page.evaluate(() => bench.openPastMeeting(5000)));
    await holds(5000);
  }
  await built.close();
  return [
    { name: "rows drawn for a change among 400 turns", value: rows, unit: "", budget: 1 },
    { name: "the longest task while it changes ten times a second", value: Math.max(...tasks), unit: "ms", budget: 16 },
    { name: "a received text is on screen after", value: frames, unit: "frames", budget: 2 },
    { name: "a past meeting of 5,000 turns opens", value: openings.sort((a, b) => a - b)[2]!, unit: "ms", budget: 150 },
    { name: "a change below 5,000 stored turns beside 500", value: below5000 / below500, unit: "×", budget: 2 },
  ];
}
