import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { transcriptMembers } from "../../common/bridges";
import { DesignSystemProvider } from "../design-system/floating";
import { transcript } from "../i18n/en/transcript";
import { initI18n } from "../i18n/setup";
import { fakeBridge } from "../testing/bridge";
import { cutInAnyLanguage } from "../testing/everyLanguage";
import { TranscriptOverlay } from "./TranscriptOverlay";

test("no language has a text that is cut in the smallest overlay", async () => {
  await page.viewport(240, 120);
  await initI18n("en");
  const { api, tell } = fakeBridge(transcriptMembers, { getLanguage: async () => "de" });
  window.transcriptAPI = api;
  await render(
    <DesignSystemProvider inlineSprite forcedTheme="dark">
      <TranscriptOverlay api={api} />
    </DesignSystemProvider>,
  );
  const openSettings = () => page.getByRole("button", { name: "Subtitle settings" }).click();
  const explainPause = () => page.getByRole("status").last().hover();
  const cut = await cutInAnyLanguage([
    ["before anybody speaks", () => {}, "No translation yet"],
    ["a pause", () => tell("transcript:setPaused", true), "Translation paused"],
    ["what a pause means", explainPause, transcript.overlay.pausedTooltip],
    ["the look of subtitles", openSettings, "Reset to defaults"],
  ]);
  expect(cut).toEqual([]);
}, 300_000);
