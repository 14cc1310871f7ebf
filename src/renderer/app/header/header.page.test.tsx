import { expect, test } from "vitest";
import { userEvent } from "vitest/browser";
import type { UpdateStatus } from "../../../common/initialState";
import { showMeeting } from "../../session/testing/showMeeting";
import { setAccounts } from "../../stores/authStore";
import { INITIAL_PREFERENCES, patchPreferences } from "../../stores/preferencesStore";
import { checkForUpdates, setUpdateStatus } from "../../stores/updaterStore";
import { fakeMainProcess, initialState } from "../../testing/mainProcess";
import { renderPage } from "../../testing/renderPage";
import { AppHeader } from "./AppHeader";

async function openHeader() {
  const mainProcess = fakeMainProcess();
  patchPreferences(INITIAL_PREFERENCES);
  setAccounts({ orvel: initialState().orvel });
  setUpdateStatus({ kind: "idle" });
  const meeting = showMeeting({});
  return { ...mainProcess, meeting, screen: await renderPage(<AppHeader />) };
}

test("the update's next step is one press away", async () => {
  const { screen, reports } = await openHeader();
  const steps: [status: UpdateStatus, button: string, call: string][] = [
    [{ kind: "available", version: "2.0.0" }, "Update", "updaterDownload"],
    [{ kind: "downloaded", version: "2.0.0" }, "Restart to update", "updaterInstall"],
    [{ kind: "error", message: "offline", readOnlyVolume: false }, "Update", "updaterCheck"],
  ];
  for (const [status, button, call] of steps) {
    setUpdateStatus(status);
    await screen.getByRole("button", { name: button, exact: true }).click();
    expect(reports.at(-1)).toEqual([call]);
  }
  setUpdateStatus({ kind: "downloading", version: "2.0.0", percent: 7 });
  // The figure space keeps the button's width from 9 to 10 percent.
  await expect
    .poll(() => screen.getByRole("button", { name: "Updating" }).element().textContent)
    .toBe("Updating \u20077%");
});

test("only who asked for an update hears that there is none", async () => {
  const { screen } = await openHeader();
  const upToDate = screen.getByText("Orvel Diduv is up to date");
  setUpdateStatus({ kind: "checking" });
  setUpdateStatus({ kind: "idle" });
  expect(upToDate.elements()).toEqual([]);
  checkForUpdates();
  setUpdateStatus({ kind: "checking" });
  setUpdateStatus({ kind: "idle" });
  await expect.element(upToDate).toBeVisible();
});

test("the environment changes once the main process says so, and never during a meeting", async () => {
  const { screen, reports } = await openHeader();
  patchPreferences({ environment: "test", instanceLabel: "Blue", isPackaged: false });
  const badge = screen.getByRole("button", { name: "Environment, Test - Blue" });
  await badge.click();
  await screen.getByRole("menuitemradio", { name: "Production" }).click();
  expect(reports).toEqual([["settingsSetEnvironment", "prod"]]);
  await expect.element(badge).toBeEnabled();
  showMeeting({ phase: "connecting" });
  await expect.element(badge).toBeDisabled();
});

test("the account's menu names who is signed in, and by keyboard leaves the meeting and signs out", async () => {
  const { screen, meeting, reports } = await openHeader();
  setAccounts({ orvel: { ...initialState().orvel, name: " " } });
  const button = screen.getByRole("button", { name: "Account", exact: true });
  await expect.element(button).toHaveTextContent("AD");
  button.element().focus();
  await userEvent.keyboard("{Enter}");
  await expect.element(screen.getByRole("menu").getByText("ada@orvel.example")).toBeVisible();
  await userEvent.keyboard("{Enter}");
  expect(meeting.disconnect).toHaveBeenCalledOnce();
  expect(reports).toEqual([["orvelLogout"]]);
});
