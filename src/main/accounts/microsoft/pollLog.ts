import { log } from "../../logging/log";
import type { Gate } from "./decide";
import { type GraphSnapshot, graphErrorsOf, readable } from "./graphRecords";
import type { TeamsPickResult } from "./pick";
import { shortThread, threadOf } from "./threads";

/** Tells in the log what the polls see: a line only when something has changed. */
export class PollLog {
  #lastSummary: string | null = null;
  /** The meeting's chat in the previous poll, when the user was in one. */
  #lastChatId: string | null = null;
  #lastLockWarn: string | null = null;

  write(result: TeamsPickResult, snapshot: GraphSnapshot, gate: Gate): void {
    this.#tellMove(result);
    this.#tellOvertaking(result);
    const failed = graphErrorsOf(snapshot);
    const summary = summarize(result, readable(snapshot.presence)?.activity ?? "n/a", gate, failed.join() || "ok");
    if (summary === this.#lastSummary) return;
    this.#lastSummary = summary;
    log[failed.length > 0 ? "warn" : "info"]("Teams", `poll: ${summary}`);
  }

  #tellMove({ pick, endedRecorded }: TeamsPickResult): void {
    const before = this.#lastChatId;
    this.#lastChatId = pick.isInMeeting ? pick.chatId : null;
    if (!before || !this.#lastChatId || before === this.#lastChatId) return;
    const move = `${shortThread(before)} -> ${shortThread(this.#lastChatId)}`;
    if (endedRecorded) log.info("Teams", `HANDOVER: ${move}, our session on the held meeting had already ended.`);
    else {
      const wonder = "presence never left. This should be impossible (hold invariant broke).";
      log.warn("Teams", `PICK MOVED mid-meeting: ${move}, ${wonder}`);
    }
  }

  #tellOvertaking(result: TeamsPickResult): void {
    const fresher = fresherThanLock(result);
    if (fresher !== null && fresher !== this.#lastLockWarn) {
      log.warn("Teams", `LOCK HELD over fresher candidate ${fresher}: no session-end evidence for the held meeting`);
    }
    this.#lastLockWarn = fresher;
  }
}

/** A meeting that is livelier than the one that the user is taken to be in. */
function fresherThanLock({ pick, state, candidates, endedRecorded }: TeamsPickResult): string | null {
  const picked = candidates.find(({ chatId }) => chatId === pick.chatId);
  if (!state.locked || endedRecorded || !picked) return null;
  const fresher = candidates.find(
    ({ chatId, lastUpdated }) =>
      threadOf(chatId) !== threadOf(pick.chatId) &&
      !state.endedThreads.has(threadOf(chatId) ?? "") &&
      Date.parse(lastUpdated) > Date.parse(picked.lastUpdated),
  );
  return fresher ? shortThread(fresher.chatId) : null;
}

function summarize({ pick, candidates }: TeamsPickResult, presence: string, gate: Gate, graph: string): string {
  const chats = candidates.map(
    ({ chatId, lastUpdated }) => `${shortThread(chatId)}@${lastUpdated.slice(11, 19) || "??:??:??"}`,
  );
  const picked = shortThread(pick.chatId ?? pick.joinUrl);
  return `in=${pick.isInMeeting} presence=${presence} pick=${picked} src=${pick.source} gate=${gate} graph=${graph} candidates=[${chats.join(" ")}]`;
}
