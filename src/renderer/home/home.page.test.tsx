import { expect, test, vi } from "vitest";
import { userEvent } from "vitest/browser";
import type { DetectedMeetingInfo } from "../../common/meeting";
import { showMeeting } from "../session/testing/showMeeting";
import { setDetectedMeeting } from "../stores/detectedMeetingStore";
import { setConnectPromptReason, setInitialStateLoaded, useUiStore } from "../stores/uiStore";
import { fakeMainProcess } from "../testing/mainProcess";
import { renderPage } from "../testing/renderPage";
import { IdleView } from "./IdleView";

let clipboard = "";
const comeBack = () => window.dispatchEvent(new Event("focus"));

async function openHome(copied = "") {
  clipboard = copied;
  const read = vi.fn(() => clipboard);
  const { reports } = fakeMainProcess({ readClipboardText: read });
  const meeting = showMeeting({});
  setInitialStateLoaded(true);
  const screen = await renderPage(<IdleView />);
  const field = screen.getByRole("textbox", { name: "Meeting link" });
  const join = screen.getByRole("button", { name: "Translate meeting" });
  return { screen, field, join, meeting, reports, read };
}

test("a copied invitation gives its link once, and the next one again", async () => {
  const { field, join, meeting } = await openHome("Ada invites you.\nhttps://us02web.zoom.us/j/81111111111?pwd=x\nBye");
  await expect.element(field).toHaveValue("https://us02web.zoom.us/j/81111111111?pwd=x");
  await expect.element(field).toHaveAccessibleDescription("Pasted Zoom link from clipboard");

  await userEvent.clear(field);
  comeBack();
  clipboard = "https://meet.google.com/abc-defg-hij";
  await expect.element(field).toHaveValue("");
  comeBack();
  await expect.element(field).toHaveValue(clipboard);
  await join.click();
  expect(meeting.connect).toHaveBeenCalledExactlyOnceWith("meet", "abc-defg-hij", clipboard, null, null);
});

test("what stands in the field is never replaced unasked", async () => {
  const { field } = await openHome();
  await userEvent.keyboard("my own");
  clipboard = "https://zoom.us/j/82222222222";
  comeBack();
  await userEvent.keyboard(" text");
  await expect.element(field).toHaveValue("my own text");
});

test("only what is certainly a meeting is filled in; any other link can be typed, and joined with Enter", async () => {
  const { field, meeting, read } = await openHome("https://meetings.company.example/j/83333333333");
  await expect.poll(() => read.mock.calls.length).toBeGreaterThan(0);
  await expect.element(field).toHaveValue("");
  setConnectPromptReason("teams-id-unresolved");
  await expect.element(field).toHaveAccessibleDescription(/^We could not identify this meeting/);
  await userEvent.keyboard("https://");
  await expect.element(field).toHaveAccessibleDescription("Paste a meeting URL");
  await userEvent.keyboard("{Enter}");
  expect(meeting.connect).not.toHaveBeenCalled();
  await userEvent.keyboard("meetings.company.example/j/83333333333{Enter}");
  expect(meeting.connect).toHaveBeenCalledExactlyOnceWith("zoom", "83333333333", clipboard, null, null);
  expect(useUiStore.getState().connectPromptReason).toBeNull();
});

test("a pasted invitation replaces the whole text with its link, and keeps the link's cell", async () => {
  const { field, join, meeting } = await openHome();
  await userEvent.keyboard("old text");
  const link = "https://zoom.us/j/84444444444";
  const wrapped = `https://app.orvel.example/en/diduv/meetings/x1-2_${btoa(link).replaceAll("=", "")}?cell=pdx`;
  const clipboardData = new DataTransfer();
  clipboardData.setData("text/plain", `Join: ${wrapped}`);
  field.element().dispatchEvent(new ClipboardEvent("paste", { clipboardData, bubbles: true, cancelable: true }));
  await expect.element(field).toHaveValue(link);
  await join.click();
  expect(meeting.connect).toHaveBeenCalledExactlyOnceWith("zoom", "84444444444", link, null, "pdx");
});

const detect = (joinMode: DetectedMeetingInfo["joinMode"]) =>
  setDetectedMeeting({ platform: "teams", joinMode, meetingUrl: null, title: null, detectedAt: Date.now() });

test("a detected meeting is joined without a link", async () => {
  detect("auto");
  const { screen, field, join, reports } = await openHome("https://zoom.us/j/85555555555");
  await expect.element(screen.getByRole("heading", { name: "Microsoft Teams meeting detected" })).toBeVisible();
  expect(field.elements()).toEqual([]);
  await join.click();
  expect(reports).toEqual([["inviteDetectedMeeting"]]);
  await expect.element(field).toBeVisible();
});

test("a detected meeting of an unknown platform leaves the page whole", async () => {
  setDetectedMeeting({ platform: "other" as "zoom", joinMode: "manual", meetingUrl: null, title: null, detectedAt: 0 });
  const { screen, field } = await openHome();
  await expect.element(screen.getByRole("heading", { name: "online meeting detected" })).toBeVisible();
  await expect.element(field).toBeVisible();
  setDetectedMeeting(null);
});

test("access is asked for once, and then granted in the system's settings", async () => {
  detect("grant-accessibility");
  const { screen, field, reports } = await openHome();
  await screen.getByRole("button", { name: "Grant access" }).click();
  await screen.getByRole("button", { name: "Open Settings" }).click();
  await expect.element(field).toBeVisible();
  await screen.getByRole("button", { name: "Dismiss detected meeting" }).click();
  expect(reports).toEqual([["requestAccessibility"], ["openAccessibilitySettings"], ["dismissDetectedMeeting"]]);
  expect(screen.getByText("Microsoft Teams meeting detected").elements()).toEqual([]);
  detect("grant-accessibility");
  await expect.element(screen.getByRole("button", { name: "Open Settings" })).toBeVisible();
});
