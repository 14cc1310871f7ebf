import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { accessibilityFaults } from "../../../dev/testing/accessibilityFaults";
import { playbackPillMembers } from "../../common/bridges";
import { initI18n } from "../i18n/setup";
import { fakeBridge } from "../testing/bridge";
import { PlaybackPill } from "./PlaybackPill";

test("the pill leads back to the window and to the subtitles, and moves by everything else", async () => {
  await page.viewport(48, 134);
  await initI18n("en");
  const { api, reports } = fakeBridge(playbackPillMembers);
  const status = { playbackActive: true, instanceLabel: "qa-7", instanceColor: "#52459b" };
  const screen = await render(<PlaybackPill api={api} status={status} />);
  expect(await accessibilityFaults(document.body)).toEqual([]);
  await expect.element(screen.getByText("qa-7")).toHaveStyle({ color: "#ffffff" });
  const lowest = screen.getByRole("main").element().lastElementChild!.getBoundingClientRect();
  expect(lowest.bottom).toBeLessThan(134);

  await screen.getByRole("button", { name: "Open Orvel Diduv" }).click();
  await screen.getByRole("button", { name: "Subtitles overlay" }).click();
  expect(reports).toEqual([["showMainWindow"], ["openSubtitles"]]);
  await screen.getByRole("main").click({ position: { x: 24, y: 125 } });
  expect(reports.slice(2)).toEqual([["dragStart"], ["dragEnd"]]);
});
