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

  const next = await launch({ services, platform: "win32", home: application.home }).page();
  await next.getByRole("button", { name: "Translate meeting" }).click();
  await next.getByRole("heading", { name: "Planning" }).waitFor();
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

  application.computer.run("us.zoom.xos", zoom);
  await card.waitFor();
  await application.desk.changeMachine({ accessibilityTrusted: true });
  await page.getByRole("button", { name: "Translate meeting" }).click();
  await page.getByRole("heading", { name: "Planning" }).waitFor();
  expect(services.violations).toEqual([]);
});
