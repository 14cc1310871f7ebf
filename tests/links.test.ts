import { expect } from "vitest";
import { eventually } from "../dev/testing/until";
import { type Application, test } from "./driver";
import { goOnline, signIn } from "./driver/online";

const linkTo = (meeting: string) => `orvel-voice://join/m_${Buffer.from(meeting).toString("base64url")}?code=SECRET`;

const joined = (application: Application) =>
  application
    .log()
    .filter((line) => line.includes("joining meeting from deeplink"))
    .map((line) => line.match(/host=(\S+)/)?.[1]);

test("a meeting link is followed however the system hands it over, and opens the window", async ({ launch }) => {
  const application = launch({ args: [linkTo("https://zoom.us/j/81234567890")] });
  await application.page();
  await eventually(() => expect(joined(application)).toEqual(["zoom.us"]));

  const closed = async () => {
    const [window] = await application.desk.windows();
    await application.desk.closeWindow(window!.id);
    expect((await application.desk.windows())[0]).toMatchObject({ visible: false });
  };
  await closed();
  expect(await application.launchAgain(linkTo("https://meet.google.com/abc-defg-hij"))).toMatchObject({ code: 0 });
  await eventually(() => expect(joined(application)).toEqual(["zoom.us", "meet.google.com"]));
  expect((await application.desk.windows())[0]).toMatchObject({ visible: true, focused: true });

  await closed();
  await application.desk.openAddress(linkTo("https://teams.live.com/meet/123"));
  // The log's lines reach their file a moment later.
  await eventually(() => expect(joined(application)).toEqual(["zoom.us", "meet.google.com", "teams.live.com"]));
  expect((await application.desk.windows())[0]).toMatchObject({ visible: true, focused: true });
  expect(application.log().join()).not.toContain("SECRET");
});

test("a link's meeting waits for its user to sign in, and the next link leads into the next meeting", async ({
  launch,
}) => {
  const services = await goOnline();
  services.voice.conference("Zoom", "81234567890").configure({ title: "Planning", botDelayMs: 0 });
  services.voice.conference("GoogleMeet", "abc-defg-hij").configure({ title: "Board", botDelayMs: 0 });
  const application = launch({ services, args: [linkTo("https://zoom.us/j/812-3456-7890")] });
  const page = await application.page();
  await signIn(application);
  await page.getByRole("heading", { name: "Planning" }).waitFor();
  await application.desk.openAddress(linkTo("https://meet.google.com/abc-defg-hij"));
  await page.getByRole("heading", { name: "Board" }).waitFor();
  expect(services.violations).toEqual([]);
});

test("macOS starts the application for a link", async ({ launch }) => {
  const application = launch({ platform: "darwin", openedWith: linkTo("https://zoom.us/j/81234567890") });
  await application.page();
  await eventually(() => expect(joined(application)).toEqual(["zoom.us"]));
});

test("a link that comes while the application quits begins the next run", async ({ launch }) => {
  const application = launch({ args: [linkTo("https://zoom.us/j/81234567890")] });
  await application.page();
  const link = linkTo("https://meet.google.com/abc-defg-hij");
  await application.desk.quit();
  await application.desk.openAddress(link);
  expect((await application.ended).code).toBe(0);
  expect(application.relaunches.map((args) => args.slice(-3))).toEqual([[process.cwd(), "--", link]]);
  const next = launch({ home: application.home, args: ["--", link] });
  await next.page();
  await eventually(() => expect(joined(next)).toEqual(["zoom.us", "meet.google.com"]));
});

/** Holds the application still at first: a quit is over sooner than another process begins. */
async function quitAndLaunch(application: Application, ...args: string[]) {
  process.kill(application.pid, "SIGSTOP");
  const quit = application.desk.quit();
  await application.launchAgain(...args);
  process.kill(application.pid, "SIGCONT");
  await quit;
}

const LINK = "orvel-voice://join/m_";

test.for<[string, (application: Application) => Promise<unknown>, string[]]>([
  ["a second launch", (application) => quitAndLaunch(application), []],
  ["a second launch for a link", (application) => quitAndLaunch(application, LINK), ["--", LINK]],
  ["a click on macOS's dock", ({ desk }) => Promise.all([desk.quit(), desk.activate()]), []],
])("%s while the application quits begins the next run", async ([, quitAndStart, args], { launch }) => {
  const application = launch({ platform: "darwin" });
  await application.page();
  await quitAndStart(application);
  expect((await application.ended).code).toBe(0);
  const relaunches = application.relaunches.map((all) => all.slice(all.indexOf(process.cwd()) + 1));
  expect(relaunches).toEqual([args]);
});
