import { setTimeout as wait } from "node:timers/promises";
import type { CDPSession } from "playwright-core";
import { Application, removeHome } from "../../tests/driver/application";
import type { Figure } from "./figure";

const SETTLE_MS = 5000;
/** Twice as long as the page needs to look at its own health once. */
const WATCHED_MS = 20_000;
/** What the page may work in a second in which nobody does anything. */
const BUDGET_MS = 8;

/** How much the main window works while nothing moves in it: that is most of the day. */
export default async function measure(): Promise<Figure[]> {
  const running = new Application();
  try {
    const page = await running.page();
    const tools = await page.context().newCDPSession(page);
    // Only the time in which it really worked, whatever else the machine does.
    await tools.send("Performance.enable", { timeDomain: "threadTicks" });
    await wait(SETTLE_MS);
    const before = await workOf(tools);
    await wait(WATCHED_MS);
    const perSecond = ((await workOf(tools)) - before) / (WATCHED_MS / 1000);
    return [{ name: "a second of an idle main window", value: perSecond, unit: "ms", budget: BUDGET_MS }];
  } finally {
    await running.end();
    await removeHome(running.home);
  }
}

/** The time that the page's thread has worked so far, in milliseconds. */
async function workOf(tools: CDPSession): Promise<number> {
  const { metrics } = await tools.send("Performance.getMetrics");
  return 1000 * metrics.find(({ name }) => name === "TaskDuration")!.value;
}
