import { expect, vi } from "vitest";
import { type Application, test } from "./driver";

const linkTo = (meeting: string) => `orvel-voice://join/m_${Buffer.from(meeting).toString("base64url")}?code=SECRET`;

const joined = (application: Application) =>
  application
    .log()
    .filter((line) => line.includes("joining meeting from deeplink"))
    .map((line) => line.match(/host=(\S+)/)?.[1]);

test("a meeting link is followed however the system hands it over, and opens the window", async ({ launch }) => {
  const application = launch({ args: [linkTo("https://zoom.us/j/81234567890")] });
  await application.page();
  await vi.waitFor(() => expect(joined(application)).toEqual(["zoom.us"]));

  const closed = async () => {
    const [window] = await application.desk.windows();
    await application.desk.closeWindow(window!.id);
    expect((await application.desk.windows())[0]).toMatchObject({ visible: false });
  };
  await closed();
  expect(await application.launchAgain(linkTo("https://meet.google.com/abc-defg-hij"))).toMatchObject({ code: 0 });
  await vi.waitFor(() => expect(joined(application)).toEqual(["zoom.us", "meet.google.com"]));
  expect((await application.desk.windows())[0]).toMatchObject({ visible: true, focused: true });

  await closed();
  await application.desk.openAddress(linkTo("https://teams.live.com/meet/123"));
  // The log's lines reach their file a moment later.
  await vi.waitFor(() => expect(joined(application)).toEqual(["zoom.us", "meet.google.com", "teams.live.com"]));
  expect((await application.desk.windows())[0]).toMatchObject({ visible: true, focused: true });
  expect(application.log().join()).not.toContain("SECRET");
});

test("macOS starts the application for a link", async ({ launch }) => {
  const application = launch({ platform: "darwin", openedWith: linkTo("https://zoom.us/j/81234567890") });
  await application.page();
  await vi.waitFor(() => expect(joined(application)).toEqual(["zoom.us"]));
});
