import { openBuiltPage, taskTimes } from "./builtPage";
import type { Figure } from "./figure";

const TICKS = 30;

/** What the open playback-buffer panel costs each second, once its charts are full. */
export default async function measure(): Promise<Figure[]> {
  const built = await openBuiltPage("panel");
  const { page } = built;
  await page.clock.install();
  await page.reload();
  await page.getByRole("button", { name: "V2E buffer" }).click();
  await page.clock.runFor(70_000);
  await page.getByText("Your playback, per speaker (12)").waitFor();
  const tick = async () => {
    for (let second = 0; second < TICKS; second++) await page.clock.runFor(1000);
  };
  // The engine's own start isn't the panel's doing.
  await tick();

  const tasks = await taskTimes(built, tick);
  await built.close();
  const perTick = tasks.reduce((total, task) => total + task, 0) / TICKS;
  return [{ name: "a second of the playback panel with 12 voices", value: perTick, unit: "ms", budget: 16 }];
}
