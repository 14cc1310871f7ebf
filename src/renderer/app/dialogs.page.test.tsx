import { expect, test } from "vitest";
import { userEvent } from "vitest/browser";
import { setProxyAuthRequest, setSurveyUrl } from "../stores/uiStore";
import { fakeMainProcess } from "../testing/mainProcess";
import { renderPage } from "../testing/renderPage";
import { PostCallSurveyOverlay } from "./PostCallSurveyOverlay";
import { ProxyAuthDialog } from "./ProxyAuthDialog";

// Two answers to one question would stop the proxy's questions for the rest of the run.
test.each([
  ["signing in", "ada{Tab}  {Enter}", { username: "ada", password: "  " }],
  ["Escape", "ada{Escape}", null],
  ["Enter without a name, then Cancel", "{Enter}{Tab}{Tab}{Enter}", null],
])("a proxy's question is answered once by %s", async (_, keys, answer) => {
  const { reports } = fakeMainProcess();
  setProxyAuthRequest({ proxy: "proxy.example:3128", retry: false });
  const screen = await renderPage(<ProxyAuthDialog />);
  await expect.element(screen.getByRole("textbox", { name: "Username" })).toHaveFocus();
  await userEvent.keyboard(keys);
  await expect.element(screen.getByRole("dialog")).not.toBeInTheDocument();
  expect(reports).toEqual([["respondProxyAuth", answer]]);
});

test("a rejected answer brings the question back with empty fields", async () => {
  fakeMainProcess();
  setProxyAuthRequest({ proxy: "proxy.example:3128", retry: false });
  const screen = await renderPage(<ProxyAuthDialog />);
  const username = screen.getByRole("textbox", { name: "Username" });
  await username.fill("ada");
  setProxyAuthRequest({ proxy: "proxy.example:3128", retry: true });
  await expect.element(screen.getByText(/rejected those credentials/)).toBeVisible();
  await expect.element(username).toHaveValue("");
});

test.each([
  ["Take the survey", ["openSurveyUrl", "https://survey.example/1"]],
  ["Maybe later", ["dismissPostCallSurvey"]],
  ["Dismiss", ["dismissPostCallSurvey"]],
])("the survey is answered once by %s", async (button, report) => {
  const { reports } = fakeMainProcess();
  setSurveyUrl("https://survey.example/1");
  const screen = await renderPage(<PostCallSurveyOverlay />);
  await screen.getByRole("button", { name: button }).click();
  await expect.element(screen.getByRole("dialog")).not.toBeInTheDocument();
  expect(reports).toEqual([report]);
});
