import { writeFileSync } from "node:fs";
import { join } from "node:path";
import { app, ipcMain, type WebContents } from "electron";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { MeetingHistoryEntry, MeetingTranscript } from "../../common/history";
import { registerPage } from "../ipc";
import { log } from "../logging/log";
import { getMeetingHistory, loadMeetingHistory, loadMeetingTranscript, registerMeetingHistoryIpc } from "./index";

const page = {} as WebContents;
const send = vi.fn<(channel: string, history: MeetingHistoryEntry[]) => void>();
const summaries = vi.spyOn(log, "info");
const NOW = 1_700_000_000_000;
vi.useFakeTimers({ now: NOW });
registerPage(page, "mainWindow");
registerMeetingHistoryIpc(send);

beforeEach(() => {
  send.mockClear();
  summaries.mockClear();
  loadMeetingHistory();
});
afterEach(() => {
  for (const { cid } of getMeetingHistory()) reports("meeting-history:delete", cid);
});

function reports(channel: string, ...args: unknown[]): void {
  ipcMain.emit(channel, { sender: page, senderFrame: null }, ...args);
}

function records(cid: string, more: Partial<MeetingHistoryEntry> = {}): void {
  const common = { cid, targetLanguage: "de" };
  const entry = { ...common, platform: "zoom", startedAt: 0, endedAt: Date.now(), durationSeconds: 5, hadError: false };
  const messages = [{ participantName: "Ada", text: "Hallo", timestamp: 1 }];
  const transcript: MeetingTranscript = { ...common, version: 2, savedAt: 0, messages };
  reports("meeting-history:append", { ...entry, ...more }, transcript);
}

const announced = () => send.mock.calls.map(([, history]) => history.map((entry) => entry.cid));
const logged = () => summaries.mock.calls.map(([, message, fields]) => [message, (fields as { id?: string })?.id]);

test("each record reaches the page, and each meeting leaves one line in the log", () => {
  records("zoom:1");
  vi.advanceTimersByTime(5000);
  records("zoom:1");
  records("zoom:2");
  expect(announced()).toEqual([["zoom:1"], ["zoom:1"], ["zoom:2", "zoom:1"]]);
  expect(logged()).toEqual([["meeting recorded", "zoom:1"]]);
  vi.advanceTimersByTime(15_000);
  expect(logged()).toEqual([
    ["meeting recorded", "zoom:1"],
    ["meeting recorded", "zoom:2"],
  ]);
});

test("a deleted or expired meeting disappears with its transcript", () => {
  records("zoom:1");
  records("zoom:2", { expiresAt: Date.now() + 1000 });
  reports("meeting-history:delete", "zoom:1");
  expect(announced().at(-1)).toEqual(["zoom:2"]);
  expect(loadMeetingTranscript("zoom:1")).toBeNull();
  vi.advanceTimersByTime(60 * 60 * 1000);
  expect(announced().at(-1)).toEqual([]);
  expect(loadMeetingTranscript("zoom:2")).toBeNull();
});

test("transcripts that a damaged history left behind disappear after a day, though no meeting follows", () => {
  records("zoom:1");
  writeFileSync(join(app.getPath("userData"), "meeting-history.json"), "damaged");
  loadMeetingHistory();
  expect(loadMeetingTranscript("zoom:1")).not.toBeNull();
  vi.advanceTimersByTime(25 * 60 * 60 * 1000);
  expect(loadMeetingTranscript("zoom:1")).toBeNull();
});

test("what isn't a meeting changes nothing", () => {
  reports("meeting-history:append", { cid: "zoom:1" });
  reports("meeting-history:append", null, {});
  reports("meeting-history:delete", "");
  records("zoom:1", { platform: "webex" as "zoom" });
  expect(announced()).toEqual([]);
  expect(getMeetingHistory()).toEqual([]);
});

test("only a text finds a transcript", async () => {
  const main = ipcMain as unknown as { ask(event: object, channel: string, key: unknown): Promise<{ value: unknown }> };
  const find = (key: unknown) => main.ask({ sender: page, senderFrame: null }, "meeting-history:get-transcript", key);
  records("\0");
  expect((await find("\0")).value).toMatchObject({ cid: "\0" });
  expect((await find({ length: 1 })).value).toBeNull();
});
