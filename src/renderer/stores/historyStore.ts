import type { MeetingHistoryEntry } from "../../common/history";
import { pageStore } from "./pageStore";

const [store, patch] = pageStore<{ meetingHistory: MeetingHistoryEntry[] }>({ meetingHistory: [] });

/** The past meetings as the main process keeps them, newest first. */
export const useHistoryStore = store;

export const setMeetingHistory = (meetingHistory: MeetingHistoryEntry[]) => patch({ meetingHistory });
