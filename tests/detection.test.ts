import { expect } from "vitest";
import type { Services } from "../dev/services";
import { test } from "./driver";
import { goOnline, signIn } from "./driver/online";

const NUMBER = "81234567890";

function openMeeting(services: Services): void {
  services.voice.conference("Zoom", NUMBER).configure({ title: "Planning", botDelayMs: 0 });
}

test("on Windows a call in the browser is joined with one click, also when it began before the application", async ({
  launch,
}) => {
  const services = await goOnline();
  openMeeting(services);
  const application = launch({ services, platform: "win32" });
  const page = await application.page();
  application.computer.run("chrome", { microphone: true, tabs: [`https://app.zoom.us/wc/${NUMBER}/join`] });
  await signIn(application);
  await page.getByRole("heading", { name: "Zoom meeting detected" }).waitFor();
  await page.getByRole("button", { name: "Translate meeting" }).click();
  await page.getByRole("heading", { name: "Planning" }).waitFor();
  await application.desk.quit();
  await application.ended;

  const next = launch({ services, platform: "win32", home: application.home });
  const nextPage = await next.page();
  await nextPage.getByRole("heading", { name: "Zoom meeting detected" }).waitFor();
  const pill = await next.page("notificationPill/index.html");
  await pill.getByRole("button", { name: "Translate" }).click();
  await nextPage.getByRole("heading", { name: "Planning" }).waitFor();
  expect(services.violations).toEqual([]);
});

test("on a Mac Zoom tells the link once the user allows that, and the call's end takes the offer back", async ({
  launch,
}) => {
  const services = await goOnline();
  openMeeting(services);
  const application = launch({ services, platform: "darwin" });
  const page = await application.page();
  const zoom = { microphone: true, joinLink: `https://us02web.zoom.us/j/${NUMBER}?pwd=x` };
  application.computer.run("us.zoom.xos", zoom);
  await signIn(application);
  const card = page.getByRole("heading", { name: "Zoom meeting detected" });
  await card.waitFor();
  await page.getByRole("button", { name: "Grant access" }).click();
  application.computer.run("us.zoom.xos", null);
  await card.waitFor({ state: "detached" });

  // It has no link to give in the first moment.
  application.computer.run("us.zoom.xos", { microphone: true });
  await card.waitFor();
  await application.desk.changeMachine({ accessibilityTrusted: true });
  await expect.poll(() => application.log().join()).toContain("no invite link");
  // The offer outlives an impatient user.
  const pill = await application.page("notificationPill/index.html");
  await pill.getByRole("button", { name: "Paste link" }).dblclick();
  application.computer.run("us.zoom.xos", zoom);
  await page.getByRole("button", { name: "Translate meeting" }).click();
  await page.getByRole("heading", { name: "Planning" }).waitFor();
  expect(services.violations).toEqual([]);
});
