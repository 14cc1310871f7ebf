import { readFileSync } from "node:fs";
import { expect } from "vitest";
import type { Services } from "../dev/services";
import { test } from "./driver";
import { goOnline, signIn, trayItems } from "./driver/online";

const GLOSSARY = "translation.glossary.id";

/** A meeting on Zoom whose bot is quick. */
function openMeeting(services: Services, id: string, title: string) {
  const meeting = services.voice.conference("Zoom", id);
  meeting.configure({ title, botDelayMs: 0 });
  return meeting;
}

test("what the panel changes holds at once, in the tray, and in the next meeting", async ({ launch }) => {
  const services = await goOnline();
  const planning = openMeeting(services, "81234567890", "Planning");
  const board = openMeeting(services, "82345678901", "Board");
  const application = launch({ services, clipboard: "https://zoom.us/j/81234567890" });
  const page = await application.page();
  await signIn(application);
  await page.getByRole("button", { name: "Translate meeting" }).click();

  await page.getByRole("button", { name: /^Translate others into/ }).click();
  await page.getByRole("menuitemradio", { name: "Ukrainian" }).click();
  await page.getByRole("button", { name: "Translate others into Ukrainian" }).waitFor();
  expect(await trayItems(application)).toContain("Language: Ukrainian");
  planning.say("Grace", "Good morning.", { uk: "Доброго ранку." });
  await page.getByText("Доброго ранку.").waitFor();
  await page.getByRole("button", { name: /^Glossaries/ }).click();
  await page.getByRole("checkbox", { name: "Astronomy" }).click();
  await expect.poll(() => planning.options[GLOSSARY]).toBe("g-astronomy");
  await page.getByRole("button", { name: "Back", exact: true }).click();

  await page.getByRole("button", { name: "Download transcript" }).click();
  const saved = page.waitForEvent("download");
  await page.getByRole("menuitem", { name: "Transcription and translation" }).click();
  const file = await saved;
  expect(file.suggestedFilename()).toMatch(/^zoom_\d{4}-\d\d-\d\d_\d\d-\d\d_transcript_Orvel\.txt$/);
  expect(readFileSync(await file.path(), "utf8")).toContain("(EN): Good morning.\n(UK): Доброго ранку.");

  await page.getByRole("button", { name: "Disconnect" }).click();
  await page.getByRole("textbox", { name: "Meeting link" }).fill("https://zoom.us/j/82345678901");
  await page.keyboard.press("Enter");
  await page.getByRole("button", { name: "Glossaries Astronomy" }).waitFor();
  await expect.poll(() => board.options[GLOSSARY]).toBe("g-astronomy");
  expect(services.violations).toEqual([]);
});

test("a role that somebody else keeps leaves everything as it was, and says so", async ({ launch }) => {
  const services = await goOnline();
  const planning = openMeeting(services, "81234567890", "Planning");
  planning.configure({ hostName: "Grace" });
  planning.setOptions({ [GLOSSARY]: "theirs" });
  const application = launch({ services, clipboard: "https://zoom.us/j/81234567890" });
  const page = await application.page();
  await signIn(application);
  await page.getByRole("button", { name: "Translate meeting" }).click();
  const claim = page.getByRole("button", { name: "Translation manager Claim role" });
  planning.refuseNext("becomeHostRequest", "managed by somebody else");
  await claim.click();
  await page.getByText(/^Couldn’t become translation manager/).waitFor();
  await claim.click();
  await page.getByRole("button", { name: "Glossaries Private glossary" }).waitFor();
  expect([planning.options, services.violations]).toEqual([{ [GLOSSARY]: "theirs" }, []]);
});
