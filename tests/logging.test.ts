import { writeFileSync } from "node:fs";
import { join } from "node:path";
import { expect } from "vitest";
import { type Application, test } from "./driver";

/** The log's lines that hold a word, from their level on. */
const logged = (application: Application, word: string) =>
  application
    .log()
    .filter((line) => line.includes(word))
    .map((line) => line.replace(/^\S+ \| | sid=.*/g, ""));

test("what a page logs, prints and fails to catch reaches the one log, without secrets", async ({ launch }) => {
  const application = launch();
  const page = await application.page();
  await page.evaluate(`desktopAPI.logEntry("warn", "Session", "refused", { token: "abcdefgh" }, null)`);
  await page.evaluate(`console.warn("printed")`);
  await page.evaluate(`setTimeout(() => { throw new Error("broken"); })`);
  for (const [word, line] of [
    ["refused", /^WARN {2}\| Session {10}\| refused {2}token=\*\*\*$/],
    ["printed", /^WARN {2}\| Chromium/],
    ["broken", /^ERROR \| Chromium/],
  ] as const) {
    await expect.poll(() => logged(application, word)).toEqual([expect.stringMatching(line)]);
  }
});

test("the application goes on when nobody reads what it prints", async ({ launch }) => {
  const application = launch();
  const page = await application.page();
  application.closeOutput();
  for (const word of ["unheard", "unseen"]) {
    await page.evaluate(`desktopAPI.logEntry("warn", "Test", "${word}", null, null)`);
    await expect.poll(() => logged(application, word)).toHaveLength(1);
  }
  expect(await page.evaluate("desktopAPI.getAppVersion()")).toBe("1.0.0");
});

/** Goes along with the application and throws once the test has put a file into its home. */
const FAULT = `import { existsSync } from "node:fs";
  const timer = setInterval(() => {
    if (!existsSync(process.env.HOME + "/fault")) return;
    clearInterval(timer);
    throw new Error("out of order");
  }, 20);`;

test("an exception that nobody catches ends the application, and the log says why", async ({ launch }) => {
  const fault = encodeURIComponent(FAULT);
  const application = launch({ env: { NODE_OPTIONS: `--import=data:text/javascript,${fault}` } });
  await application.page();
  writeFileSync(join(application.home, "fault"), "");
  expect(await application.ended).toEqual({ code: 1, signal: null });
  const log = application.log().join("\n");
  expect(log).toMatch(/uncaughtException sid=\w+\n {4}Error: out of order\n.*app quitting {2}reason="fatal error"/s);
});

test("a page reads and clears the clipboard at once", async ({ launch }) => {
  const application = launch();
  const page = await application.page();
  await application.desk.copy("https://meet.example/abc");
  expect(
    await page.evaluate(
      "[desktopAPI.readClipboardText(), desktopAPI.clearClipboard(), desktopAPI.readClipboardText()]",
    ),
  ).toEqual(["https://meet.example/abc", undefined, ""]);
});

test("pages and helpers that crash or hang leave their reason in the log", async ({ launch }) => {
  const application = launch();
  await application.page();
  const [window] = await application.desk.windows();
  await application.desk.loseHelper({ type: "GPU", reason: "oom", exitCode: 9, name: "GPU Process" });
  await application.desk.freezeWindow(window!.id);
  await application.desk.crashPage(window!.id);
  await expect.poll(() => logged(application, "render-process-gone")).toHaveLength(1);
  expect([...logged(application, "-process-gone"), ...logged(application, "unresponsive")]).toEqual([
    expect.stringMatching(/^ERROR .*childType=GPU crashReason=oom exitCode=9 name="GPU Process"/),
    expect.stringMatching(/^ERROR .*crashReason=crashed exitCode=\d+ url=app:/),
    expect.stringMatching(/^WARN .*window=main/),
  ]);
});
