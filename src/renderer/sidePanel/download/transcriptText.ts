import type { TranscriptMessage } from "../../../common/history";

export const CONTENT_TYPES = ["translations", "transcripts", "both"] as const;
export type ContentType = (typeof CONTENT_TYPES)[number];

const HEADER_RULE = "----------------";
const MESSAGE_SEPARATOR = "---";

export interface TimeFormats {
  time(date: Date): string;
  dateTime(date: Date): string;
}

/** The system's own way to write times, not that of the interface's language. */
const TWO_DIGIT_TIME = { hour: "2-digit", minute: "2-digit" } as const;
const systemFormats: TimeFormats = {
  time: (date) => date.toLocaleTimeString(undefined, TWO_DIGIT_TIME),
  dateTime: (date) =>
    date.toLocaleString(undefined, { year: "numeric", month: "2-digit", day: "2-digit", ...TWO_DIGIT_TIME }),
};

/** The document that the user saves; empty without messages. */
export function buildTranscriptText(
  messages: readonly TranscriptMessage[],
  contentType: ContentType,
  formats: TimeFormats = systemFormats,
): string {
  if (messages.length === 0) return "";
  const times = messages.map(({ timestamp }) => timestamp);
  const start = new Date(Math.min(...times));
  const end = new Date(Math.max(...times));
  const isOneDay = start.toDateString() === end.toDateString();
  const header = `Orvel Diduv (${formats.dateTime(start)} - ${isOneDay ? formats.time(end) : formats.dateTime(end)})`;
  const blocks = messages
    .map((message) => block(message, contentType, formats.time(new Date(message.timestamp))))
    .filter(Boolean);
  if (blocks.length === 0) return "";
  return [header, HEADER_RULE, blocks.join(`\n${MESSAGE_SEPARATOR}\n`)].join("\n");
}

/** Empty when the document holds nothing of the turn. */
function block(message: TranscriptMessage, contentType: ContentType, time: string): string {
  const { kind, participantName, text, originalText, originalLanguage, translatedLanguage } = message;
  if (kind === "notice") return `(${time}) ${text}`;
  const isTranslated = contentType !== "transcripts";
  // A translation may be there before the final words that it translates. Without one, what was said is the text itself.
  const original = originalText || (isTranslated || translatedLanguage ? "" : text);
  const lines = [
    contentType !== "translations" && original && inLanguage(originalLanguage, original),
    isTranslated && text && inLanguage(translatedLanguage, text),
  ].filter(Boolean);
  return lines.length > 0 ? [`${participantName} (${time})`, ...lines].join("\n") : "";
}

const inLanguage = (language: string | undefined, text: string) => (language ? `(${language}): ${text}` : text);
