import { type MeetingTranscript, meetingKey, type TranscriptMessage } from "../../common/history";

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
  const news = withoutTranslatedTurns(incoming.messages, stored.messages);
  let next = 0;
  for (const message of stored.messages) {
    while (next < news.length && news[next]!.timestamp <= message.timestamp) keep(news[next++]!);
    keep(message);
  }
  while (next < news.length) keep(news[next++]!);
  return { ...incoming, messages: [...messages.values()] };
}

function turnKey(message: TranscriptMessage): string {
  return `${message.timestamp}|${originOf(message)}`;
}

function originOf({ originStreamId, streamId, participantName }: TranscriptMessage): string {
  return originStreamId ?? streamId ?? participantName;
}

function isSameTurn(a: TranscriptMessage, b: TranscriptMessage | undefined): boolean {
  return a.timestamp === b?.timestamp && originOf(a) === originOf(b) && isPlain(a) === isPlain(b);
}

function isPlain({ translatedLanguage }: TranscriptMessage): boolean {
  return translatedLanguage === undefined;
}

/**
 * A page that was switched to the original language sends the whole meeting untranslated. What is stored with its
 * translation already must not come in a second time.
 */
function withoutTranslatedTurns(incoming: TranscriptMessage[], stored: TranscriptMessage[]): TranscriptMessage[] {
  const translatedUpTo = new Map<string | undefined, number>();
  for (const message of stored) {
    const { streamId, streamOffset } = message;
    if (isPlain(message) || streamOffset === undefined) continue;
    translatedUpTo.set(streamId, Math.max(streamOffset, translatedUpTo.get(streamId) ?? streamOffset));
  }
  const hasTranslation = (message: TranscriptMessage) => {
    const upTo = translatedUpTo.get(message.streamId);
    return isPlain(message) && upTo !== undefined && (message.streamOffset ?? Number.POSITIVE_INFINITY) <= upTo;
  };
  if (!incoming.some(hasTranslation)) return incoming;

  const storedPlain = new Set(stored.filter(isPlain).map(turnKey));
  return incoming.filter((message) => !hasTranslation(message) || storedPlain.has(turnKey(message)));
}
