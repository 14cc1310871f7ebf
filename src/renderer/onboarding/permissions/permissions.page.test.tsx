import { expect, test, vi } from "vitest";
import type { PermissionsSnapshot } from "../../../common/accounts";
import { fakeMainProcess } from "../../testing/mainProcess";
import { renderPage } from "../../testing/renderPage";
import { PermissionsStep } from "./PermissionsStep";

/** A Mac whose user grants permissions while the step is open. */
async function showStep(snapshot: PermissionsSnapshot) {
  const granted = { ...snapshot };
  const main = fakeMainProcess({
    platform: "darwin",
    getPermissions: async () => ({ ...granted }),
    requestAudioCapture: async () => {
      granted.screenRecording = "granted";
      return "granted";
    },
  });
  const onContinue = vi.fn();
  const page = await renderPage(<PermissionsStep onContinue={onContinue} />);
  const press = (name: string) => page.getByRole("button", { name, exact: true }).first().click();
  return { page, press, granted, main, onContinue };
}

test("each missing permission is asked for, and one that is granted meanwhile shows it", async () => {
  const missing = { screenRecording: "unknown", accessibility: "denied", fullDiskAccess: "denied" } as const;
  const { page, press, granted, main, onContinue } = await showStep(missing);
  await expect.element(page.getByText("Not granted")).toHaveLength(3);
  await press("Allow");
  await expect.element(page.getByText("Granted", { exact: true })).toHaveLength(1);
  await press("Next");
  await press("Allow");
  await expect.element(page.getByRole("button", { name: "Open Settings" })).toHaveFocus();
  await press("Open Settings");
  expect(main.reports.map(([name]) => name)).toEqual(["requestAccessibility", "openAccessibilitySettings"]);
  await press("Next");

  await press("Continue");
  await press("Cancel");
  expect(onContinue).not.toHaveBeenCalled();
  granted.accessibility = "granted";
  window.dispatchEvent(new Event("focus"));
  await expect.element(page.getByText("Granted", { exact: true })).toHaveLength(2);
  await press("Continue");
  expect(onContinue).toHaveBeenCalledOnce();
});
