import { join } from "node:path";
import { app } from "electron";
import { expiryOf, MeetingHistory } from "./meetingHistory";
import * as recordings from "./recordings";
import { TranscriptFiles } from "./transcriptFiles";

const inUserData = (name: string) => () => join(app.getPath("userData"), name);

const transcripts = new TranscriptFiles(inUserData("meeting-transcripts"));
const history = new MeetingHistory(inUserData("meeting-history.json"), transcripts);

/** At start-up, before any page asks: reads the past meetings and tidies their transcripts up. */
export function loadMeetingHistory(): void {
  history.load();
  history.sweepTranscripts();
  history.hardenTranscripts();
}

export const getMeetingHistory = () => [...history.entries];
/** The same without those whose time has come since the last purge. */
export const currentMeetings = () => history.entries.filter((entry) => expiryOf(entry) > Date.now());
export const resetMeetingHistory = () => history.reset();
export const resetMeetingTranscripts = () => transcripts.sweep([]);
export const loadMeetingTranscript = (key: string) => transcripts.load(key);
export const registerMeetingHistoryIpc = (send: recordings.SendHistory) =>
  recordings.registerMeetingHistoryIpc(history, transcripts, send);
