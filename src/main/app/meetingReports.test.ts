import { ipcMain, type WebContents } from "electron";
import { expect, test } from "vitest";
import { registerPage } from "../ipc";
import { qaGateOverrides } from "./initialState";
import { heartbeatSnapshot, registerMeetingReports } from "./meetingReports";

const mainFrame = { url: "app://pages/index.html" };
const page = { sender: { mainFrame }, senderFrame: mainFrame };
registerPage(page.sender as unknown as WebContents, "mainWindow");
registerMeetingReports();

test("the log's heartbeat follows the page's meeting from the join to the end", () => {
  const heartbeats: unknown[] = [];
  const report = (channel: string, value: unknown) => {
    ipcMain.emit(channel, page, value);
    const { language: _, environment: __, diduvEnabled: ___, teamsLoggedIn: ____, ...meeting } = heartbeatSnapshot();
    heartbeats.push(JSON.parse(JSON.stringify(meeting)));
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
