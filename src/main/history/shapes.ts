import type { MeetingHistoryEntry, MeetingTranscript, TranscriptMessage } from "../../common/history";

type Check = (value: unknown) => boolean;

const isText: Check = (value) => typeof value === "string";
const isNumber: Check = (value) => typeof value === "number";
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

function hasShape(value: unknown, shape: Record<string, Check>): boolean {
  if (typeof value !== "object" || value === null) return false;
  return Object.entries(shape).every(([field, check]) => check((value as Record<string, unknown>)[field]));
}

const entryShape = {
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
} satisfies Record<keyof MeetingHistoryEntry, Check>;

export function isValidEntry(value: unknown): value is MeetingHistoryEntry {
  return hasShape(value, entryShape);
}

const messageShape: Partial<Record<keyof TranscriptMessage, Check>> = {
  participantName: isText,
  text: isText,
  originalText: optional(isText),
  originalLanguage: optional(isText),
  translatedLanguage: optional(isText),
  timestamp: isNumber,
  isOwn: optional(isFlag),
};

export function isValidMessage(value: unknown): value is TranscriptMessage {
  return hasShape(value, messageShape);
}

const transcriptShape = {
  version: (value) => value === 2,
  cid: isText,
  id: optional(isKey),
  savedAt: isNumber,
  targetLanguage: isText,
  messages: (value) => Array.isArray(value) && value.every(isValidMessage),
} satisfies Record<keyof MeetingTranscript, Check>;

export function isValidTranscript(value: unknown): value is MeetingTranscript {
  return hasShape(value, transcriptShape);
}
