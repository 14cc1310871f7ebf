import { type MeetingTranscript, meetingKey, type TranscriptMessage } from "../../common/history";
import { isProvisional, isTranslated, withEachSentenceOnce } from "./sentences";

/**
 * Brings a page's copy of a meeting's transcript into the stored one. The page's version of a turn replaces the stored
 * version; turns that the page no longer holds stay.
 */
export function mergeMeetingTranscript(
  stored: MeetingTranscript | null,
  incoming: MeetingTranscript,
): MeetingTranscript {
  if (!stored || meetingKey(stored) !== meetingKey(incoming)) return incoming;
  // The usual case: the page still holds everything, and has more.
  if (stored.messages.every((message, i) => isSameTurn(message, incoming.messages[i]))) return incoming;

  const messages = new Map<string, TranscriptMessage>();
  const keep = (message: TranscriptMessage) => {
    const key = turnKey(message);
    if (!messages.has(key)) messages.set(key, message);
  };
  const isTranslating = incoming.targetLanguage !== "ORIGINAL";
  let next = 0;
  for (const message of stored.messages) {
    while (next < incoming.messages.length && incoming.messages[next]!.timestamp <= message.timestamp)
      keep(incoming.messages[next++]!);
    // What the page no longer holds was taken back if it could be.
    if (!isProvisional(message) || isTranslated(message) !== isTranslating) keep(message);
  }
  while (next < incoming.messages.length) keep(incoming.messages[next++]!);
  return { ...incoming, messages: withEachSentenceOnce([...messages.values()], isTranslating) };
}

/** In a burst of subtitles, one turn and the translation of another can begin in the same millisecond. */
function turnKey(message: TranscriptMessage): string {
  return `${message.timestamp}|${originOf(message)}|${isTranslated(message)}`;
}

function originOf({ originStreamId, streamId, participantName }: TranscriptMessage): string {
  return originStreamId ?? streamId ?? participantName;
}

function isSameTurn(a: TranscriptMessage, b: TranscriptMessage | undefined): boolean {
  return a.timestamp === b?.timestamp && originOf(a) === originOf(b) && isTranslated(a) === isTranslated(b);
}
