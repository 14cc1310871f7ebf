import { expect, onTestFinished, test } from "vitest";
import { accessibilityFaults } from "../../../../dev/testing/accessibilityFaults";
import { type PlaybackBufferReading, setPlaybackBufferProvider } from "../../audio/PlaybackBufferTracker";
import { setShowPlaybackBuffer } from "../../stores/devPlaybackBuffer";
import { patchPreferences } from "../../stores/preferencesStore";
import { renderPage } from "../../testing/renderPage";
import { ConnectedHeader } from "../ConnectedHeader";
import { voice } from "./testing/voice";

/** Plays a running meeting's voices to the panel, which is open to a developer. */
async function showHeader(buffer: PlaybackBufferReading | null) {
  setPlaybackBufferProvider(buffer && (() => buffer));
  setShowPlaybackBuffer(true);
  patchPreferences({ isPackaged: false });
  onTestFinished(() => {
    setPlaybackBufferProvider(null);
    setShowPlaybackBuffer(false);
  });
  return renderPage(<ConnectedHeader />);
}

test("the panel says what each voice is doing and what was lost", async () => {
  const now = Date.now();
  const slow = { lateMs: 2300, speed: 1.2, queueMs: 9000, segments: [{ ms: 9000, tempo: 1.1, pending: false }] };
  const voices = [
    voice({ ...slow, cutMs: 3200, lastCutMs: 3200, lastCutAtMs: now }),
    voice({ id: "old", retiring: true }),
    voice({ id: "ben", speaker: "p-ben", name: "Ben", queueMs: 0 }),
  ];
  const page = await showHeader({ voices, original: { queueMs: 400, speed: 1 } });
  await page.getByRole("button", { name: "V2E buffer Dropping audio" }).click();

  const panel = page.getByRole("region", { name: "V2E buffer" });
  await expect.element(panel.getByText("Your playback, per speaker (2)")).toBeVisible();
  await expect.element(panel.getByText("Cut at voice switch: 3.2 s lost so far.")).toBeVisible();
  const why = "9.0 s waiting · plays at 1.32× — backend 1.10× + app 1.20× (2.3 s behind plan)";
  await expect.element(panel.getByText(why)).toBeVisible();
  await expect.element(panel.getByText("Ada (old voice, playing out)")).toBeVisible();
  await expect.element(panel.getByText("Nothing to play.")).toBeVisible();
  await expect.element(panel.getByText("Original audio: 0.4 s waiting · plays at 1.00×")).toBeVisible();
  await panel.getByRole("img", { name: "Now: 9.0 s." }).hover();
  await panel.getByText("Details").first().click();
  await expect.element(panel.getByText("+2.30 s")).toBeVisible();
  expect(await accessibilityFaults(panel.element())).toEqual([]);
});

test("many voices scroll between the panel's first line and its last", async () => {
  const voices = Array.from({ length: 12 }, (_, index) => voice({ id: `${index}`, speaker: `${index}` }));
  const page = await showHeader({ voices, original: null });
  await page.getByRole("button", { name: "V2E buffer Normal" }).click();
  await expect.element(page.getByText("Your playback, per speaker (12)")).toBeInViewport();
  await expect.element(page.getByText("Original audio: not playing")).toBeInViewport();
});

test("without translated speech the panel is empty, and without its switch it is gone", async () => {
  const page = await showHeader(null);
  await page.getByRole("button", { name: "V2E buffer Idle" }).click();
  await expect.element(page.getByText("Original audio: not playing")).toBeVisible();
  setShowPlaybackBuffer(false);
  await expect.element(page.getByRole("button", { name: "V2E buffer" })).not.toBeInTheDocument();
});
