import { ipcMain, shell } from "electron";
import { beforeEach, expect, test, vi } from "vitest";
import type { PostCallSurveySnapshot } from "../../common/meeting";
import { serviceSettings } from "../../common/serviceSettings";
import { forgetMeeting } from "../state/forgottenMeeting";
import { registerPostCallSurveyIpc } from "./postCallSurvey";

vi.mock("../ipc/pages", () => ({ mayUseChannel: () => true }));

const told: unknown[][] = [];
const focusMainWindow = vi.fn();
registerPostCallSurveyIpc({ send: (...event) => void told.push(event), focusMainWindow });
const opened = vi.spyOn(shell, "openExternal");

const report = (channel: string, ...args: unknown[]) => ipcMain.emit(channel, { sender: {} }, ...args);
const call: PostCallSurveySnapshot = {
  sessionId: "s",
  platform: "zoom",
  connectionPath: "zoom",
  callDurationSeconds: 75,
  languageChangesCount: 1,
  translationPaused: false,
  wasHost: true,
  hadError: false,
  targetLanguage: "de",
  diduvEnabled: true,
};

beforeEach(() => {
  told.length = 0;
  opened.mockClear();
});

test("a call's survey knows the call, and the window comes to the front with it", async () => {
  report("post-call-survey:trigger", call);
  await vi.waitUntil(() => told.length > 0);
  const [[event, address]] = told as [[string, string]];
  expect(event).toBe("post-call-survey:show");
  expect(Object.fromEntries(new URL(address).searchParams)).toMatchObject({
    platform: "zoom",
    call_duration_seconds: "75",
    connection_path: "zoom",
    subtitles_enabled: "true",
    was_host: "true",
  });
  expect(focusMainWindow).toHaveBeenCalledOnce();
});

test("a meeting that the user has had deleted asks nothing", () => {
  forgetMeeting(true);
  report("post-call-survey:trigger", call);
  forgetMeeting(false);
  expect(told).toEqual([]);
});

const { host } = new URL(serviceSettings.survey);
test.each([
  [`https://${host}/call?x=1`, 1],
  [`http://${host}/call`, 0],
  [`https://sub.${host}/call`, 0],
  [`https://${host}:8443/call`, 0],
  ["no address", 0],
])("accepting the survey at %s opens %i pages", async (address, count) => {
  report("post-call-survey:open", address);
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect([opened.mock.calls.length, told.length]).toEqual([count, count]);
});
