import type { MeetingHistoryEntry, MeetingTranscript, TranscriptMessage } from "../../common/history";

type Check = (value: unknown) => boolean;

const isText: Check = (value) => typeof value === "string";
const isNumber: Check = (value) => typeof value === "number";
/** A date can't lie further from the epoch, and views fail to draw one that does. */
const isTime: Check = (value) => isNumber(value) && Math.abs(value as number) <= 8.64e15;
const isFlag: Check = (value) => typeof value === "boolean";
const isKey: Check = (value) => isText(value) && value !== "";
const oneOf =
  (...values: string[]): Check =>
  (value) =>
    values.includes(value as string);
/** Absent is fine, null isn't. */
const optional =
  (check: Check): Check =>
  (value) =>
    value === undefined || check(value);

/** Makes the check of a record from the checks of its fields. */
function record(shape: Record<string, Check>): Check {
  const fields = Object.entries(shape);
  return (value) =>
    typeof value === "object" &&
    value !== null &&
    fields.every(([field, check]) => check((value as Record<string, unknown>)[field]));
}

const isEntry = record({
  id: optional(isKey),
  cid: isText,
  platform: oneOf("zoom", "teams", "meet"),
  startedAt: isNumber,
  endedAt: isNumber,
  durationSeconds: isNumber,
  targetLanguage: isText,
  hadError: isFlag,
  title: optional(isText),
  meetingUrl: optional(isText),
  cell: optional(oneOf("fal", "hnd", "pdx")),
  expiresAt: optional(isNumber),
} satisfies Record<keyof MeetingHistoryEntry, Check>);

export function isValidEntry(value: unknown): value is MeetingHistoryEntry {
  return isEntry(value);
}

const isMessage = record({
  participantName: isText,
  text: isText,
  originalText: optional(isText),
  originalLanguage: optional(isText),
  translatedLanguage: optional(isText),
  timestamp: isTime,
  isOwn: optional(isFlag),
} satisfies Partial<Record<keyof TranscriptMessage, Check>>);

const isTranscript = record({
  version: (value) => value === 2,
  cid: isText,
  id: optional(isKey),
  savedAt: isNumber,
  targetLanguage: isText,
  messages: (value) => Array.isArray(value) && value.every(isMessage),
} satisfies Record<keyof MeetingTranscript, Check>);

export function isValidTranscript(value: unknown): value is MeetingTranscript {
  return isTranscript(value);
}
