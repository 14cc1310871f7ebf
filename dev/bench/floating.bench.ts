import { join } from "node:path";
import { setTimeout as wait } from "node:timers/promises";
import type { CDPSession, Page } from "playwright-core";
import type { VcaStateUpdate } from "../../src/common/meeting";
import { chunk, speech, speechBegins } from "../../src/renderer/transcriptModel/testing/frames";
import { DEFAULT_STRATEGY4_OPTIONS } from "../../src/renderer/transcriptModel/turns";
import { Application, removeHome } from "../../tests/driver/application";
import type { Figure } from "./figure";
import { processesOf, sumOf } from "./memory";

const REST_MS = 2000;
/** A page that has nothing to do tidies up its memory, but not at once. */
const IDLE_MS = 30_000;
const CHANGES = 40;
const CHANGE_MS = 100;
const TEXT = "We could look at the figures together before we decide. ";

/** As much of a meeting as opens the subtitles. */
const MEETING = { botStatus: "connected", codeVerificationState: "verified" } as VcaStateUpdate;

/** The subtitles above other windows: how soon a text is there, what a change costs after a long meeting, and memory. */
export default async function measure(): Promise<Figure[]> {
  // Alone: beside a second browser, each page would count for less, since what both have loaded is divided among them.
  const emptyMemory = await emptyPages();
  const application = new Application();
  try {
    const main = await application.page();
    await wait(REST_MS);
    const overlay = await openFloatingPages(application, main);
    await wait(IDLE_MS);
    const memory = laterPagesOf(application);
    const frames = await framesUntilShown(main, overlay);
    const after400 = await changeAfter(400, main, overlay);
    const after5000 = await changeAfter(5000, main, overlay);
    return [
      { name: "a text is on the subtitle overlay after", value: frames, unit: "frames", budget: 2 },
      { name: "a change there after 5,000 turns beside 400", value: after5000 / after400, unit: "×", budget: 1.3 },
      { name: "  processor time of a change after 400", value: after400, unit: "ms" },
      { name: "memory of the three floating pages", value: memory, unit: "MiB", budget: 1.5 * emptyMemory },
      { name: "  the same for three empty pages", value: emptyMemory, unit: "MiB" },
    ];
  } finally {
    await application.end();
    await removeHome(application.home);
  }
}

/** Memory of all pages but the first. Each has a process of its own, and the browser keeps a last one in reserve. */
function laterPagesOf({ pid }: Application): number {
  const age = (command: string) => Number(command.match(/--renderer-client-id=(\d+)/)?.[1]);
  const pages = processesOf(pid)
    // The toolbar's grows with every window, which is the development shell's doing.
    .filter(({ command }) => command.includes("--type=renderer") && !command.includes("--top-chrome-webui"))
    .sort((a, b) => age(a.command) - age(b.command));
  return sumOf(pages.slice(1, -1));
}

async function openFloatingPages(application: Application, main: Page): Promise<Page> {
  await application.desk.focusWindow(null);
  await main.evaluate((meeting) => {
    window.desktopAPI!.updateConnected(true);
    window.desktopAPI!.updateVcaState(meeting);
    window.desktopAPI!.notifyLanguageActive("ORIGINAL");
    window.desktopAPI!.previewNotification("teams-auto-detect");
  }, MEETING);
  await application.page("notificationPill/index.html");
  const overlay = await application.page("transcript/index.html");
  await overlay.getByText("No transcript yet").waitFor();
  await overlay.evaluate("transcriptAPI.closeOverlay()");
  await application.page("playbackPill/index.html");
  await main.evaluate(() => window.desktopAPI!.openTranscriptOverlay());
  return overlay;
}

async function emptyPages(): Promise<number> {
  const folder = join(import.meta.dirname, "emptyApplication");
  const application = new Application({ application: folder, env: { WINDOWS: "4" } });
  try {
    await application.page();
    await wait(IDLE_MS);
    return laterPagesOf(application);
  } finally {
    await application.end();
    await removeHome(application.home);
  }
}

const forward = (main: Page, frames: object[]) =>
  main.evaluate((frames) => {
    for (const frame of frames) window.desktopAPI!.forwardVcaMessage(JSON.stringify(frame));
    return performance.timeOrigin + performance.now();
  }, frames);

const turn = (name: string, text: string) => [
  speechBegins(name, { participantName: "Ada" }),
  speech(name, { concludedChunks: [chunk(1, text)] }),
];

/** How many pictures the overlay has drawn from the moment the main window's page hands a text on until it shows. */
async function framesUntilShown(main: Page, overlay: Page): Promise<number> {
  const all: number[] = [];
  for (let change = 0; change < CHANGES; change++) {
    const words = `${change} words were received`;
    const drawn = overlay.evaluate(async (words) => {
      const times: number[] = [];
      do times.push(performance.timeOrigin + (await new Promise(requestAnimationFrame)));
      while (!document.body.textContent!.includes(words));
      return times;
    }, words);
    await wait(CHANGE_MS);
    const sent = await forward(main, turn(`frames ${change}`, words));
    all.push((await drawn).filter((time) => time > sent).length);
  }
  // Three processes take part, and a busy machine holds up one or the other.
  return all.sort((a, b) => a - b)[all.length >> 1]!;
}

/** Milliseconds of the processor that the overlay's page takes for a change of the newest turn after so many. */
async function changeAfter(turns: number, main: Page, overlay: Page): Promise<number> {
  const newest = `turn ${turns}`;
  const said = Array.from({ length: turns }, (_, i) => turn(i === turns - 1 ? newest : `${turns} ${i}`, TEXT)).flat();
  await forward(main, said);
  await overlay.waitForFunction((count) => document.getElementsByTagName("article").length === count, 400);
  // Turns that were said long ago have closed; these all close now, which isn't the change's doing.
  await wait(DEFAULT_STRATEGY4_OPTIONS.timeoutMs + REST_MS);
  const session = await overlay.context().newCDPSession(overlay);
  await session.send("Performance.enable", { timeDomain: "threadTicks" });
  const before = await threadTime(session);
  for (let change = 0; change < CHANGES; change++) {
    await forward(main, [speech(newest, { tentativeChunks: [chunk(1, `And then ${change} more words came`)] })]);
    await wait(CHANGE_MS);
  }
  const after = await threadTime(session);
  await session.detach();
  return ((after - before) * 1000) / CHANGES;
}

async function threadTime(session: CDPSession): Promise<number> {
  const { metrics } = await session.send("Performance.getMetrics");
  return metrics.find(({ name }) => name === "ThreadTime")!.value;
}
