import { app } from "electron";
import { type MeetingHistoryEntry, type MeetingTranscript, meetingKey } from "../../common/history";
import { handleIpc, onIpc } from "../ipc";
import { log } from "../logging/log";
import { isMeetingForgotten } from "../state/forgottenMeeting";
import type { MeetingHistory } from "./meetingHistory";
import type { TranscriptFiles } from "./transcriptFiles";

const PURGE_INTERVAL_MS = 60 * 60 * 1000;
/** A meeting sends a record every few seconds; after this long without one it is over. */
const MEETING_END_GAP_MS = 15_000;

export type SendHistory = (channel: "meeting-history-changed", history: MeetingHistoryEntry[]) => void;

/** Takes the main window's records and deletions, and deletes what has expired for as long as the application runs. */
export function registerMeetingHistoryIpc(
  history: MeetingHistory,
  transcripts: TranscriptFiles,
  send: SendHistory,
): void {
  const logSummary = summaryLogger();

  /** The sweep comes first: who hears of a change finds no transcript of a deleted meeting. */
  function announce(): void {
    history.sweepTranscripts();
    send("meeting-history-changed", [...history.entries]);
  }

  /** The transcript comes first: an entry never stands without one. */
  function record(entry: MeetingHistoryEntry, transcript: MeetingTranscript): void {
    const id = meetingKey(entry);
    const { cid, platform, durationSeconds } = entry;
    const saved = transcripts.record(id, transcript);
    if (!saved.ok) {
      log.warn("MeetingHistory", "transcript not saved", { id, cid, reason: saved.error });
      return;
    }
    if (!history.append(entry).ok) return;
    logSummary({ id, cid, platform, durationSeconds, messages: saved.messages });
    announce();
  }

  onIpc("meeting-history:append", (_, entry, transcript) => {
    if (entry && transcript && !isMeetingForgotten()) record(entry, transcript);
  });

  onIpc("meeting-history:delete", (_, key) => {
    if (typeof key !== "string" || key === "" || !history.delete(key).ok) return;
    log.info("MeetingHistory", "entry deleted", { id: key });
    announce();
  });

  // A record in place of the text would be taken for bytes, as many as it says.
  handleIpc("meeting-history:get-transcript", (_, key) => (typeof key === "string" ? transcripts.load(key) : null));

  const purge = setInterval(() => {
    const before = history.entries;
    const removed = history.purgeExpired();
    if (removed > 0) log.info("MeetingHistory", "expired entries purged", { removed });
    if (history.entries !== before) announce();
    // Also when nothing has changed: transcripts that were kept after a damaged history have their day, too.
    else history.sweepTranscripts();
  }, PURGE_INTERVAL_MS);
  purge.unref();
  app.once("before-quit", () => clearInterval(purge));
}

interface Summary {
  id: string;
  cid: string;
  platform: string;
  durationSeconds: number;
  messages: number;
}

/** Logs every record at debug level, and a meeting's last one as its summary. */
function summaryLogger(): (summary: Summary) => void {
  let pending: { summary: Summary; timer: NodeJS.Timeout } | null = null;

  function finish(): void {
    if (!pending) return;
    clearTimeout(pending.timer);
    log.info("MeetingHistory", "meeting recorded", { ...pending.summary });
    pending = null;
  }

  return (summary) => {
    if (pending?.summary.id === summary.id) clearTimeout(pending.timer);
    else finish();
    log.debug("MeetingHistory", "entry recorded", { ...summary });
    pending = { summary, timer: setTimeout(finish, MEETING_END_GAP_MS).unref() };
  };
}
