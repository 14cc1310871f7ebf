import { type MeetingHistoryEntry, meetingKey, type TranscriptMessage } from "../../common/history";
import { asRecord } from "../../common/json";
import { currentMeetings, loadMeetingTranscript } from "../history";

/** What a client may call, as it is told about it. */
export const TOOLS = [
  {
    name: "list_meetings",
    description: "List meetings saved in Orvel Diduv history, newest first. Use an id with get_transcript.",
    inputSchema: { type: "object", properties: {} },
  },
  {
    name: "get_transcript",
    description:
      "Get the transcript of one meeting from Orvel Diduv history. Messages carry the spoken (original) and translated text.",
    inputSchema: {
      type: "object",
      properties: { id: { type: "string", description: "Id from list_meetings" } },
      required: ["id"],
    },
  },
];

interface ToolResult {
  content: { type: "text"; text: string }[];
  isError?: true;
}

const textResult = (text: string): ToolResult => ({ content: [{ type: "text", text }] });

const NO_TRANSCRIPT: ToolResult = { ...textResult("No saved transcript for that id."), isError: true };

/** Null when there is no such tool. */
export function callTool(name: unknown, args: unknown): ToolResult | null {
  if (name === "list_meetings") return textResult(JSON.stringify(currentMeetings().map(listItem)));
  if (name === "get_transcript") return getTranscript(asRecord(args)?.id);
  return null;
}

const toIso = (time: number) => new Date(time).toISOString();

function listItem(entry: MeetingHistoryEntry) {
  const { title, platform, startedAt, endedAt, durationSeconds, targetLanguage } = entry;
  const times = { startedAt: toIso(startedAt), endedAt: toIso(endedAt), durationSeconds };
  return { id: meetingKey(entry), title, platform, ...times, targetLanguage };
}

/** Only of a meeting that the user still sees: a file can outlive its entry for a day. */
function getTranscript(id: unknown): ToolResult {
  const entry = currentMeetings().find((meeting) => meetingKey(meeting) === id);
  const transcript = entry && loadMeetingTranscript(meetingKey(entry));
  return transcript ? textResult(JSON.stringify(transcript.messages.map(transcriptItem))) : NO_TRANSCRIPT;
}

function transcriptItem(message: TranscriptMessage) {
  const { timestamp, participantName, text, originalText, originalLanguage, translatedLanguage, kind } = message;
  const languages = { originalLanguage, translatedLanguage };
  return { time: toIso(timestamp), speaker: participantName, text, originalText, ...languages, kind };
}
