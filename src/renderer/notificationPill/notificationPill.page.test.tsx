import { expect, onTestFinished, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { accessibilityFaults } from "../../../dev/testing/accessibilityFaults";
import { notificationPillMembers } from "../../common/bridges";
import type { NotificationPillState } from "../../common/ipcContract";
import { type ColorScheme, DesignSystemProvider } from "../design-system/floating";
import { initI18n } from "../i18n/setup";
import { fakeBridge } from "../testing/bridge";
import { cutInAnyLanguage } from "../testing/everyLanguage";
import { NotificationPill } from "./NotificationPill";

const ZOOM: NotificationPillState = { kind: "mic-activity", appDisplayName: "Zoom", canJoin: true };

async function openPill(scheme: ColorScheme = "light") {
  await page.viewport(376, 96);
  await initI18n("en");
  const { api, reports, tell } = fakeBridge(notificationPillMembers);
  window.notificationPillAPI = api;
  const screen = await render(
    <DesignSystemProvider inlineSprite forcedTheme={scheme}>
      <NotificationPill />
    </DesignSystemProvider>,
  );
  const pill = screen.getByRole("alert");
  async function show(state: NotificationPillState) {
    tell("pill:state", state);
    await expect.element(pill).toBeInTheDocument();
  }
  return { screen, pill, reports, show };
}

function fakeTimers() {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  onTestFinished(() => void vi.useRealTimers());
}

/** Presses the pill and moves it aside. */
function push(pill: Element, px: number, buttons = 1) {
  const pointer = (type: string, clientX: number, buttons: number) =>
    pill.dispatchEvent(new PointerEvent(type, { bubbles: true, clientX, buttons, pointerId: 1 }));
  pointer("pointerdown", 100, 1);
  pointer("pointermove", 100 + px, buttons);
  return { release: () => pointer("pointerup", 100 + px, 0) };
}

test.each([
  [{ kind: "teams-auto-detect", meetingTitle: "Planning" }, "Planning", "Translate"],
  [{ kind: "teams-auto-detect", meetingTitle: null }, "Microsoft Teams meeting", "Translate"],
  [ZOOM, "Zoom meeting", "Translate"],
  [{ ...ZOOM, canJoin: false }, "Zoom meeting", "Paste link"],
] as const)("%j offers the meeting, and joins with one press", async (state, name, primary) => {
  const { screen, reports, show } = await openPill();
  await show(state);
  await expect.element(screen.getByText(name, { exact: true })).toBeVisible();
  await screen.getByRole("button", { name: primary }).click();
  expect(reports).toEqual([["ready"], ["contentRendered"], ["primaryAction"]]);
});

test("an offer that nobody answers goes away by itself", async () => {
  const { pill, reports, show } = await openPill();
  fakeTimers();
  await show(ZOOM);
  await vi.advanceTimersByTimeAsync(12_000);
  expect(reports).not.toContainEqual(["dismiss"]);
  await expect.element(pill).toHaveAttribute("data-leaving", "true");
  await vi.advanceTimersByTimeAsync(220);
  expect(reports).toContainEqual(["dismiss"]);
});

test("a new offer calls off the end of the one before", async () => {
  const { screen, reports, show } = await openPill();
  fakeTimers();
  await show(ZOOM);
  await screen.getByRole("button", { name: "Dismiss" }).click();
  await vi.advanceTimersByTimeAsync(200);
  await show({ kind: "teams-auto-detect", meetingTitle: "Planning" });
  await expect.element(screen.getByText("Planning")).toBeVisible();
  await vi.advanceTimersByTimeAsync(11_000);
  expect(reports).toEqual([["ready"], ["contentRendered"], ["contentRendered"]]);
});

test.each([
  ["a short push", 79, "false"],
  ["a push to the left", -80, "true"],
])("%s of %i px decides whether the pill leaves", async (_, px, leaves) => {
  const { pill, show } = await openPill();
  await show(ZOOM);
  const { release } = push(pill.element(), px);
  await expect.element(pill).toHaveStyle({ transform: `matrix(1, 0, 0, 1, ${px}, 0)` });
  release();
  await expect.element(pill).toHaveAttribute("data-leaving", leaves);
});

test("a push whose release went elsewhere ends with the next move", async () => {
  const { pill, show } = await openPill();
  await show(ZOOM);
  push(pill.element(), 60, 0);
  await expect.poll(() => pill.element().getAttribute("style")).toBeFalsy();
});

test.each(["light", "dark"] as const)("the pill has no accessibility fault in the %s scheme", async (scheme) => {
  const { pill, show } = await openPill(scheme);
  await show(ZOOM);
  await expect.poll(() => getComputedStyle(pill.element()).opacity).toBe("1");
  expect(await accessibilityFaults(document.body)).toEqual([]);
});

test("no language has a text that is cut in the pill", async () => {
  const { show } = await openPill();
  const cut = await cutInAnyLanguage([
    ["a Teams meeting", () => show({ kind: "teams-auto-detect", meetingTitle: null }), "Microsoft Teams meeting"],
    ["a call to join", () => show({ ...ZOOM, appDisplayName: "Google Chrome" }), "Google Chrome meeting"],
    ["a call without a link", () => show({ ...ZOOM, canJoin: false }), "Paste link"],
  ]);
  expect(cut).toEqual([]);
}, 300_000);
