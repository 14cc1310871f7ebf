import { expect, test, vi } from "vitest";
import type { PermissionsSnapshot } from "../../common/accounts";
import { fakeMainProcess } from "../testing/mainProcess";
import { renderPage } from "../testing/renderPage";
import { useMacPermissions } from "./useMacPermissions";

const Accessibility = () => <p>{useMacPermissions().permissions?.accessibility ?? "not known"}</p>;

test("a permission granted in the system's settings shows when the user comes back, and to whoever looks next", async () => {
  const snapshot: PermissionsSnapshot = {
    accessibility: "denied",
    screenRecording: "granted",
    fullDiskAccess: "denied",
  };
  const getPermissions = vi.fn(async () => snapshot);
  fakeMainProcess({ getPermissions });
  const screen = await renderPage(<Accessibility />);
  await expect.element(screen.getByText("denied")).toBeVisible();

  getPermissions.mockResolvedValue({ ...snapshot, accessibility: "granted" });
  window.dispatchEvent(new Event("focus"));
  await expect.element(screen.getByText("granted")).toBeVisible();

  getPermissions.mockRejectedValue(new Error("no answer"));
  window.dispatchEvent(new Event("focus"));
  await screen.unmount();
  await expect.element((await renderPage(<Accessibility />)).getByText("granted")).toBeVisible();
});
