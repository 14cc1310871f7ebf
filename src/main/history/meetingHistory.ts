import { type MeetingHistoryEntry, meetingKey } from "../../common/history";
import { messageOf } from "../../common/logging";
import type { SaveResult } from "../../common/settings";
import { log } from "../logging/log";
import { chmodBestEffort, isMissing, readIfPresent, removeFile, writeFileAtomicSync } from "../store/atomicFile";
import { fsImpl } from "../store/fsImpl";
import { isValidEntry } from "./shapes";
import { decodeStoredJson, encodeStoredJson, isPlainJson } from "./storedJson";
import type { TranscriptFiles } from "./transcriptFiles";

const MAX_ENTRIES = 100;
const DAY_MS = 24 * 60 * 60 * 1000;
/** The longest that a meeting is kept, whatever its entry says. */
const LEGACY_MAX_AGE_MS = 30 * DAY_MS;

/** The past meetings, newest record first, in memory and in one file. */
export class MeetingHistory {
  private list: readonly MeetingHistoryEntry[] = [];
  /** False until the file could be read. Until then nothing is known: no write, no sweep. */
  private isLoaded = false;
  /** Meetings that were deleted or have expired since the last full sweep. */
  private readonly removedKeys = new Set<string>();

  constructor(
    private readonly findFile: () => string,
    private readonly transcripts: TranscriptFiles,
  ) {}

  get entries(): readonly MeetingHistoryEntry[] {
    return this.list;
  }

  load(): void {
    try {
      this.list = this.read();
      this.isLoaded = true;
      this.purgeExpired();
    } catch (err) {
      log.warn("Persistence", "meeting history load failed, starting empty", { err });
    }
  }

  private read(): MeetingHistoryEntry[] {
    const file = this.findFile();
    // First, since this can make a file readable again.
    if (fsImpl.existsSync(file)) chmodBestEffort(file, 0o600, "history");
    const text = readIfPresent(file);
    if (text === null) return [];

    let entries: unknown[];
    try {
      entries = parseList(decodeStoredJson(text));
    } catch (err) {
      log.warn("Persistence", "meeting history load failed, starting empty", { err });
      this.moveAside();
      return [];
    }
    const valid = entries.filter(isValidEntry);
    if (valid.length < entries.length) {
      log.warn("Persistence", "meeting history holds unknown entries", { count: entries.length - valid.length });
      writeFileAtomicSync(this.damagedFile, text);
      dateNow(this.damagedFile);
      // Otherwise each start would find them again, and begin another day of recovery.
      this.persist(valid);
    } else if (isPlainJson(text)) migrate(file, text);
    return valid;
  }

  /** Whether the list is known. What couldn't be read before may be readable now. */
  private ensureLoaded(): boolean {
    if (!this.isLoaded) this.load();
    return this.isLoaded;
  }

  private persist(list: readonly MeetingHistoryEntry[]): SaveResult {
    try {
      writeFileAtomicSync(this.findFile(), encodeStoredJson(JSON.stringify(list)));
    } catch (err) {
      log.error("Persistence", "write failed", { err, file: "meeting-history" });
      return { ok: false, error: messageOf(err) };
    }
    this.list = list;
    return { ok: true };
  }

  /** Puts a meeting first in the list, in place of its earlier record. */
  append(entry: MeetingHistoryEntry): SaveResult {
    if (!isValidEntry(entry)) return { ok: false, error: "Invalid meeting history entry shape" };
    if (!this.ensureLoaded()) return NOT_READABLE;
    const key = meetingKey(entry);
    const earlier = this.list.find((other) => meetingKey(other) === key)?.expiresAt;
    const expiresAt = Math.max(entry.expiresAt ?? 0, earlier ?? 0);
    const others = this.list.filter((other) => meetingKey(other) !== key);
    return this.persist([expiresAt ? { ...entry, expiresAt } : entry, ...others].slice(0, MAX_ENTRIES));
  }

  delete(key: string): SaveResult {
    if (!this.ensureLoaded()) return NOT_READABLE;
    const kept = this.list.filter((entry) => meetingKey(entry) !== key);
    const result: SaveResult = kept.length < this.list.length ? this.persist(kept) : { ok: true };
    if (result.ok) this.removedKeys.add(key);
    return result;
  }

  /** Answers how many meetings had expired. They leave the list even when the disk refuses the shorter one. */
  purgeExpired(): number {
    if (!this.ensureLoaded()) return 0;
    const now = Date.now();
    const expired = this.list.filter((entry) => expiryOf(entry) <= now);
    if (expired.length === 0) return 0;
    for (const entry of expired) this.removedKeys.add(meetingKey(entry));
    this.list = this.list.filter((entry) => !expired.includes(entry));
    this.persist(this.list);
    return expired.length;
  }

  reset(): SaveResult {
    try {
      removeFile(this.damagedFile);
      removeFile(this.findFile());
    } catch (err) {
      log.error("Persistence", "reset failed", { err, file: "meeting-history" });
      return { ok: false, error: messageOf(err) };
    }
    this.list = [];
    this.isLoaded = true;
    return { ok: true };
  }

  /** Deletes the transcripts of meetings that are not in the list. */
  sweepTranscripts(): void {
    if (!this.isLoaded) return;
    const keys = this.list.map(meetingKey);
    if (this.isRecovering()) {
      this.transcripts.remove([...this.removedKeys].filter((key) => !keys.includes(key)));
      return;
    }
    this.transcripts.sweep(keys);
    this.removedKeys.clear();
  }

  hardenTranscripts(): void {
    this.transcripts.harden(this.list.map(meetingKey));
  }

  private get damagedFile(): string {
    return `${this.findFile()}.damaged`;
  }

  private moveAside(): void {
    dateNow(this.findFile());
    fsImpl.renameSync(this.findFile(), this.damagedFile);
  }

  /**
   * For a day after a damaged list was moved aside, transcripts without an entry may be all that is left of a meeting,
   * and stay.
   */
  private isRecovering(): boolean {
    try {
      if (fsImpl.statSync(this.damagedFile).mtimeMs + DAY_MS > Date.now()) return true;
      fsImpl.unlinkSync(this.damagedFile);
    } catch (err) {
      if (!isMissing(err)) log.warn("Persistence", "damaged history could not be deleted", { err });
    }
    return false;
  }
}

const NOT_READABLE: SaveResult = { ok: false, error: "The meeting history could not be read" };

/** The day of recovery is counted from the file's date. */
function dateNow(file: string): void {
  const now = new Date();
  fsImpl.utimesSync(file, now, now);
}

function parseList(json: string): unknown[] {
  const value: unknown = JSON.parse(json);
  if (!Array.isArray(value)) throw new Error("not a list");
  return value;
}

function migrate(file: string, json: string): void {
  try {
    writeFileAtomicSync(file, encodeStoredJson(json));
  } catch (err) {
    log.warn("Persistence", "history migration failed", { err, outcome: "reencode_failed" });
  }
}

/** When a meeting is forgotten. The hourly purge may come later. */
export function expiryOf({ endedAt, expiresAt }: MeetingHistoryEntry): number {
  return Math.min(expiresAt ?? Number.POSITIVE_INFINITY, endedAt + LEGACY_MAX_AGE_MS);
}
