import { expect, test } from "vitest";
import { INITIAL_PREFERENCES, patchPreferences } from "../stores/preferencesStore";
import { fakeMainProcess } from "../testing/mainProcess";
import { renderPage } from "../testing/renderPage";
import { SettingsView } from "./SettingsView";

async function showSettings(preferences = {}) {
  const main = fakeMainProcess();
  patchPreferences({ ...INITIAL_PREFERENCES, ...preferences });
  const page = await renderPage(<SettingsView />);
  const shown = (name: string) => page.getByRole("combobox", { name }).element().closest(".SelectInput")?.textContent;
  return { page, main, shown };
}

test("a control shows a change only once the main process has saved it", async () => {
  const { page, main } = await showSettings();
  const notify = page.getByRole("switch", { name: "Notify me when a meeting is detected" });
  await notify.click();
  expect(main.reports).toEqual([["settingsSetMeetingNotifications", false]]);
  await expect.element(notify).toBeChecked();
  patchPreferences({ meetingNotifications: false });
  await expect.element(notify).not.toBeChecked();
  await expect.element(page.getByRole("button", { name: "Send test" })).toBeDisabled();
});

test("values between the options, and a device that is gone, have a place in their boxes", async () => {
  const { shown } = await showSettings({ transcriptFontSizePx: 28, transcriptOpacity: 0.78, outputDeviceId: "gone" });
  expect(shown("Subtitle font size")).toBe("Large (28)");
  expect(shown("Subtitle opacity")).toBe("80%");
  await expect.poll(() => shown("Audio output device")).toBe("Saved device (not connected)");
});

test("developers' options are saved when their field is left", async () => {
  localStorage.removeItem("dev-session-config-overrides");
  const { page } = await showSettings({ environment: "dev" });
  await page.getByRole("tab", { name: "Advanced" }).click();
  await page.getByRole("button", { name: "Add override" }).click();
  await page.getByRole("textbox", { name: "Option key" }).fill("model");
  await page.getByRole("textbox", { name: "Option value" }).fill("new ");
  await page.getByRole("button", { name: "Add override" }).click();
  const saved = () => JSON.parse(localStorage.getItem("dev-session-config-overrides") ?? "null");
  expect(saved()).toEqual([{ key: "model", value: "new " }]);
  await page.getByRole("button", { name: "Remove override" }).first().click();
  expect(saved()).toEqual([{ key: "", value: "" }]);
});
