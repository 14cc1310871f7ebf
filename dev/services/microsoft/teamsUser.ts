import { createHash } from "node:crypto";
import { TEAMS_JOIN_HOST } from "../../../src/common/meetingLinks/hosts";

/** A Teams meeting as its invitation names it. */
export interface TeamsMeeting {
  subject: string;
  /** The chat that belongs to the meeting; its link names the same thread. */
  chatId: string;
  joinUrl: string;
  /** What people type to join. Absent for a meeting that Microsoft gives no number. */
  joinMeetingId?: string;
  passcode?: string;
}

interface CalendarEntry {
  meeting: TeamsMeeting;
  /** Milliseconds since the epoch. */
  start: number;
  end: number;
  isCancelled: boolean;
}

const lastMinute = () => Math.floor(Date.now() / 60_000) * 60_000;

export function teamsMeeting(subject: string, id: Pick<TeamsMeeting, "joinMeetingId" | "passcode"> = {}): TeamsMeeting {
  const thread = createHash("sha256").update(subject).digest("base64url").replace(/\W/g, "x");
  const chatId = `19:meeting_${thread}@thread.v2`;
  const joinUrl = `https://${TEAMS_JOIN_HOST}/l/meetup-join/${encodeURIComponent(chatId)}/0?context=%7b%22Tid%22%3a%221%22%7d`;
  return { subject, chatId, joinUrl, ...id };
}

/** What everybody who signs in here does in Teams. Tests and the demo lead them through their day. */
export class TeamsUser {
  readonly #chats = new Map<TeamsMeeting, number>();
  readonly #calendar: CalendarEntry[] = [];
  #current: TeamsMeeting | null = null;

  get current(): TeamsMeeting | null {
    return this.#current;
  }

  /** The user is in this meeting from now on, and in no other. */
  enter(meeting: TeamsMeeting): void {
    this.leave();
    this.#chats.delete(meeting);
    this.#current = meeting;
  }

  leave(): void {
    if (this.#current && !this.#chats.has(this.#current)) this.writeInChat(this.#current);
    this.#current = null;
  }

  /** Somebody last wrote in the meeting's chat at this time. Otherwise a running meeting's chat never rests. */
  writeInChat(meeting: TeamsMeeting, at = Date.now()): void {
    this.#chats.set(meeting, at);
  }

  schedule(meeting: TeamsMeeting, start: number, end: number, isCancelled = false): void {
    this.#calendar.push({ meeting, start, end, isCancelled });
  }

  /** The newest first. */
  get chats(): { meeting: TeamsMeeting; updated: number }[] {
    const chats = new Map(this.#chats);
    if (this.#current && !chats.has(this.#current)) chats.set(this.#current, lastMinute());
    return [...chats].map(([meeting, updated]) => ({ meeting, updated })).sort((a, b) => b.updated - a.updated);
  }

  calendar(from: number, to: number): CalendarEntry[] {
    return this.#calendar.filter(({ start, end }) => start < to && end > from).sort((a, b) => a.start - b.start);
  }

  /** The meeting of a link, as Microsoft finds it. */
  find(joinUrl: string): TeamsMeeting | undefined {
    const known = [...this.chats, ...this.#calendar].map(({ meeting }) => meeting);
    return known.find((meeting) => meeting.joinUrl === joinUrl);
  }
}
