import { ipcMain, type WebContents } from "electron";
import { expect, test } from "vitest";
import { registerPage } from "../ipc";
import { mainWindowEvents } from "../windows/mainWindowEvents";
import { qaGateOverrides } from "./initialState";
import { heartbeatSnapshot, registerMeetingReports } from "./meetingReports";

const mainFrame = { url: "app://pages/index.html" };
const page = { sender: { mainFrame }, senderFrame: mainFrame };
registerPage(page.sender as unknown as WebContents, "mainWindow");
registerMeetingReports();

/** What the log's heartbeat says of the meeting. */
function heartbeat(): unknown {
  const { language: _, environment: __, diduvEnabled: ___, teamsLoggedIn: ____, ...meeting } = heartbeatSnapshot();
  return JSON.parse(JSON.stringify(meeting));
}

test("a page that crashes or reloads in a meeting leaves none behind", () => {
  ipcMain.emit("update-status", page, "Connecting...");
  ipcMain.emit("update-connected", page, true);
  mainWindowEvents.emit("page-gone");
  expect(heartbeat()).toEqual({ connected: false, phase: "Disconnected" });
});

test("the log's heartbeat follows the page's meeting from the join to the end", () => {
  const heartbeats: unknown[] = [];
  const report = (channel: string, value: unknown) => {
    ipcMain.emit(channel, page, value);
    heartbeats.push(heartbeat());
  };
  report("update-status", "Connecting...");
  report("update-connected", true);
  report("update-vca-state", {
    botStatus: "connected",
    conferenceStateStatus: "stateProcessingAudio",
    isTranslationPaused: false,
    participantToken: "secret",
  });
  report("update-connected", false);
  expect(heartbeats).toEqual([
    { connected: false, phase: "Connecting..." },
    { connected: true, phase: "Connecting..." },
    {
      connected: true,
      botStatus: "connected",
      conferenceStateStatus: "stateProcessingAudio",
      isTranslationPaused: false,
    },
    { connected: false },
  ]);
});

test.each([
  ["dev", '{ "a": 1, "b": 0 }', { a: true, b: false }],
  ["prod", '{ "a": 1 }', undefined],
  ["dev", "{}", undefined],
  ["dev", "null", undefined],
  ["dev", "a=1", undefined],
  ["dev", "", undefined],
] as const)("in %s, gates forced by %j are %j", (environment, text, expected) => {
  expect(qaGateOverrides(environment, text)).toEqual(expected);
});
