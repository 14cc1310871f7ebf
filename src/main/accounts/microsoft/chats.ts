import type { TeamsChat } from "./graphRecords";
import { threadOf } from "./threads";

/** A meeting's chat is written in while the meeting runs. */
const CHAT_FRESHNESS_MS = 5 * 60_000;
/** How long an ended meeting's chat may go on before it counts as a meeting again. */
const ENDED_GRACE_MS = 2 * 60_000;

/** When the meeting of a thread was seen to end, in milliseconds since the epoch. */
export type EndedThreads = ReadonlyMap<string, number>;

const updatedAt = ({ lastUpdated }: TeamsChat) => Date.parse(lastUpdated);
const endOf = (marks: EndedThreads, { id }: TeamsChat) => marks.get(threadOf(id) ?? "");

/** The chats of meetings that may be running, newest first. */
export function freshMeetingChats(chats: readonly TeamsChat[], now: number): TeamsChat[] {
  return chats
    .filter((chat) => chat.chatType === "meeting" && updatedAt(chat) >= now - CHAT_FRESHNESS_MS)
    .sort((a, b) => updatedAt(b) - updatedAt(a));
}

/** Leaves out the ends that no fresh chat can belong to any more. */
export function prune(marks: EndedThreads, now: number): Map<string, number> {
  return new Map([...marks].filter(([, endedAt]) => endedAt >= now - CHAT_FRESHNESS_MS));
}

export function selectChat(candidates: readonly TeamsChat[], marks: EndedThreads, now: number): TeamsChat | null {
  const hasNotJustEnded = (chat: TeamsChat) => (endOf(marks, chat) ?? 0) < now - ENDED_GRACE_MS;
  return candidates.find(hasNotJustEnded) ?? candidates[0] ?? null;
}

/** The meeting that follows an ended one, when it shows already. */
export function handoverOf(
  endedThread: string,
  candidates: readonly TeamsChat[],
  marks: EndedThreads,
): TeamsChat | null {
  const follows = (chat: TeamsChat) =>
    Boolean(chat.joinWebUrl) && threadOf(chat.id) !== endedThread && endOf(marks, chat) === undefined;
  return candidates.find(follows) ?? null;
}
