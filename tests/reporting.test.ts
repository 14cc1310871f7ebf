import { homedir } from "node:os";
import type { Page } from "playwright-core";
import { expect } from "vitest";
import { pseudonymize } from "../src/main/reporting/redactText";
import { test } from "./driver";
import { goOnline, signIn } from "./driver/online";

const PASSWORD = "Gr8Passw0rd";
const LINK = `https://zoom.us/j/81234567890?pwd=${PASSWORD}`;
const TITLE = "Zebrafink takeover";
const SPOKEN = ["Wir kaufen Zebrafink.", "We buy the zebra finch."];

const agree = (page: Page, agrees: boolean) => page.evaluate(`desktopAPI.settingsSetTelemetryOptOut(${!agrees})`);

/** An error that nobody catches in the page, one that it prints, and one in the main process. */
async function fail(page: Page, text: string): Promise<void> {
  await page.evaluate((message) => {
    setTimeout(() => {
      throw new Error(message);
    });
    console.error(message);
  }, text);
  await page.evaluate("desktopAPI.recordMeeting(null, null)");
}

test("errors and events leave only with consent, and tell of nobody", async ({ launch }) => {
  const services = await goOnline();
  const { errors, events } = services;
  const meeting = services.voice.conference("Zoom", "81234567890");
  meeting.configure({ title: TITLE, botDelayMs: 0, disableCodeFlow: false, verification: "none" });
  meeting.speaker("Grace Hopper", { language: "de" });
  const application = launch({ services, clipboard: LINK });
  const page = await application.page();
  await signIn(application);
  await fail(page, "before the consent");

  await agree(page, true);
  await expect.poll(() => application.log().some((line) => line.includes("reporting started"))).toBe(true);
  // The page's own client has started once it tells of an error. One that is thrown would be printed, too, and of
  // those the main process reports five a minute: none would be left for what fails below.
  await expect
    .poll(async () => {
      await page.evaluate("void dispatchEvent(new ErrorEvent('error', { error: Error('first after the consent') }))");
      return errors.reports.some(({ exception }) => exception?.values[0]?.value === "first after the consent");
    })
    .toBe(true);
  await page.getByRole("button", { name: "Translate meeting" }).click();
  await page.getByRole("heading", { name: TITLE }).waitFor();
  const code = meeting.promptCode();
  await page.getByRole("textbox", { name: "Access code" }).fill(code);
  await page.getByRole("button", { name: "Verify" }).click();
  await page.getByRole("button", { name: "Participation verified" }).waitFor();
  meeting.say("Grace Hopper", SPOKEN[0]!, { en: SPOKEN[1]! });
  await page.getByText(SPOKEN[1]!).waitFor();

  const token = String(await page.evaluate("desktopAPI.getOrvelAccessToken()"));
  const reported = errors.reports.length;
  await fail(page, `Bearer ${token} at ${LINK} for ada.moreau@orvel.example in ${application.home}/x`);
  await expect.poll(() => errors.reports.length).toBeGreaterThanOrEqual(reported + 3);
  const mid = application
    .log()
    .findLast((line) => line.includes("correlation id set"))!
    .match(/mid=(\w+)/)![1]!;
  expect(errors.reports.at(-1)!.tags!.mid).toBe(pseudonymize(mid));
  expect(errors.reports.at(-1)!.breadcrumbs!.length).toBeGreaterThan(3);

  await page.evaluate("desktopAPI.helpCopyDebugInfo()");
  const debugInfo = Buffer.from(await application.desk.clipboard(), "base64").toString();
  expect(JSON.parse(debugInfo)).toMatchObject({
    ids: { mid, pseudoMid: pseudonymize(mid) },
    account: { signedIn: true },
    session: { connected: true },
    log: { scope: "meeting", truncated: false },
  });

  await agree(page, false);
  await expect.poll(() => application.log().some((line) => line.includes("reporting stopped"))).toBe(true);
  const atWithdrawal = [errors.received.length, events.received.length];
  await fail(page, "after the withdrawal");
  await page.getByRole("button", { name: "Disconnect" }).click();
  await page.getByRole("textbox", { name: "Meeting link" }).waitFor();
  expect([errors.received.length, events.received.length]).toEqual(atWithdrawal);

  const sent = [...errors.received, ...events.received].join("\n");
  const secrets = [token, PASSWORD, code, TITLE, "Zebrafink", "Ada", "Moreau", "Grace", "Hopper", ...SPOKEN];
  const local = ["81234567890", "orvel.example/", application.home, homedir(), import.meta.dirname, mid];
  const others = ["before the consent", "after the withdrawal", "ada.moreau"];
  expect([...secrets, ...local, ...others].filter((text) => sent.includes(text))).toEqual([]);
  const kept = `${application.log().join("\n")}${debugInfo}`;
  expect(secrets.filter((text) => kept.includes(text))).toEqual([]);
  expect(services.violations).toEqual([]);
});

test("being offline is no error", async ({ launch }) => {
  const application = launch();
  await application.page();
  const lines = (part: string) => application.log().filter((line) => line.includes(part));
  await expect.poll(() => lines("WARN  | Statsig")).toEqual([expect.stringContaining("init failed")]);
  expect(lines("ERR_").length).toBeGreaterThan(0);
  expect(lines("| ERROR |")).toEqual([]);
});
