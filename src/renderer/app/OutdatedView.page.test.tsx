import { expect, test } from "vitest";
import { OUTDATED_GATE } from "../gates/featureGates";
import { useSessionStore } from "../session/activeMeeting";
import { INITIAL_PREFERENCES, patchPreferences } from "../stores/preferencesStore";
import { setAppVersion } from "../stores/uiStore";
import { setUpdateStatus } from "../stores/updaterStore";
import { fakeMainProcess, initialState } from "../testing/mainProcess";
import { renderPage } from "../testing/renderPage";
import { App } from "./App";
import { OutdatedView } from "./OutdatedView";

const contact = "Contact your IT department to get the latest version.";

test.each([
  ["blocked", "ours", "1.0.0", "This version (1.0.0) is no longer supported."],
  ["blocked", "ours", "", "This version of Orvel Diduv is no longer supported."],
  ["blocked", "managed", "1.0.0", `This version (1.0.0) is no longer supported. ${contact}`],
  ["blocked", "managed", "", `This version of Orvel Diduv is no longer supported. ${contact}`],
  [
    "incompatible",
    "ours",
    "1.0.0",
    "Your app version is incompatible with this meeting. Please update to the latest version.",
  ],
  ["incompatible", "managed", "1.0.0", `Your app version is incompatible with this meeting. ${contact}`],
])("a build that is %s, with updates that are %s, in version '%s'", async (reason, updates, version, message) => {
  fakeMainProcess();
  setUpdateStatus({ kind: "checking" });
  setAppVersion(version);
  patchPreferences({ ...INITIAL_PREFERENCES, managedUpdates: updates === "managed" });
  const screen = await renderPage(<OutdatedView onDismiss={reason === "blocked" ? undefined : () => {}} />);
  await expect.element(screen.getByText(message, { exact: true })).toBeVisible();
  const buttons = screen.getByRole("button").elements();
  expect(buttons.map((button) => button.textContent)).toEqual([
    ...(updates === "ours" ? ["Check for updates"] : []),
    ...(reason === "incompatible" ? ["Back to the app"] : []),
  ]);
});

test("a build that turns out to be too old leaves its meeting, and offers nothing but the way to the update", async () => {
  let answerInstallId: (id: string) => void = () => {};
  const { tell } = fakeMainProcess({
    getInitialState: async () =>
      initialState({
        statsigGateOverrides: { [OUTDATED_GATE]: true },
        updateStatus: { kind: "available", version: "2.0.0" },
      }),
    getSelectedVcaBackend: () => new Promise(() => {}),
    getInstallId: () =>
      new Promise((resolve) => {
        answerInstallId = resolve;
      }),
    unmuteApp: async () => ({ success: true }),
  });
  const screen = await renderPage(<App />);
  tell("auto-connect", "zoom", "81111111111", "https://zoom.us/j/81111111111", null, null, null, null);
  await expect.element(screen.getByRole("heading", { name: "Connecting to the meeting…" })).toBeVisible();
  answerInstallId("installation");
  await expect.element(screen.getByRole("heading", { name: "Update Orvel Diduv to continue" })).toBeVisible();
  await expect.element(screen.getByRole("button")).toHaveTextContent("Update");
  expect(useSessionStore.getState().session.phase).toBe("idle");
  tell("proxy-auth-requested", { proxy: "proxy.example:3128", retry: false });
  await expect.element(screen.getByRole("dialog", { name: "Proxy sign-in required" })).toBeVisible();
});
