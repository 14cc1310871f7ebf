import { mkdtempSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { expect } from "vitest";
import { test } from "./driver";

const ada = { participantInfo: { participantId: "p-ada", participantName: "Ada" } };
const transcription = { streamId: "tr-1" };
const translation = { streamId: "tr-1", translationStreamId: "tl-1", language: "de" };
const said = (text: string) => ({ concludedChunks: [{ text, sentence: 1, endTime: { seconds: 4 } }] });

const RECORDING = [
  { createdSubtitleStreamResponse: { ...ada, transcription, translation } },
  { obtainSubtitleStreamDataResponse: { ...ada, transcription: { ...transcription, ...said("Good morning.") } } },
  { obtainSubtitleStreamDataResponse: { ...ada, translation: { ...translation, ...said("Guten Morgen.") } } },
].map((message, index) => ({ timefromStart: 60_000 + 200 * index, message }));

test("a recorded meeting is shown like a real one, and left like one", async ({ launch }) => {
  const home = mkdtempSync(join(tmpdir(), "diduv-replay-"));
  const recording = join(home, "weekly.json");
  writeFileSync(recording, JSON.stringify(RECORDING));
  const application = launch({ home, args: ["--replay", recording] });
  const page = await application.page();

  await page.getByRole("heading", { name: "Replay: weekly.json" }).waitFor();
  await page.getByText("Guten Morgen.").waitFor();
  expect(await page.getByText("Ada").isVisible()).toBe(true);

  await page.getByRole("button", { name: "Disconnect" }).click();
  await page.getByLabel("Meeting link").waitFor();
  await application.desk.quit();
  expect(await application.ended).toEqual({ code: 0, signal: null });
});
