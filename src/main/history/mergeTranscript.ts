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

  const messages = new Map<string, TranscriptMessage>();
  const keep = (message: TranscriptMessage | undefined) => {
    if (message && !messages.has(turnKey(message))) messages.set(turnKey(message), message);
  };
  const news = withoutTranslatedTurns(incoming.messages, stored.messages);
  let next = 0;
  for (const message of stored.messages) {
    while (next < news.length && news[next]!.timestamp <= message.timestamp) keep(news[next++]);
    keep(message);
  }
  while (next < news.length) keep(news[next++]);
  return { ...incoming, messages: [...messages.values()] };
}

function turnKey({ timestamp, originStreamId, streamId, participantName }: TranscriptMessage): string {
  return `${timestamp}|${originStreamId ?? streamId ?? participantName}`;
}

/**
 * A page that was switched to the original language sends the whole meeting untranslated. What is stored with its
 * translation already must not come in a second time.
 */
function withoutTranslatedTurns(incoming: TranscriptMessage[], stored: TranscriptMessage[]): TranscriptMessage[] {
  const translatedUpTo = new Map<string, number>();
  for (const { translatedLanguage, streamId, streamOffset } of stored) {
    if (translatedLanguage === undefined || streamId === undefined || streamOffset === undefined) continue;
    translatedUpTo.set(streamId, Math.max(streamOffset, translatedUpTo.get(streamId) ?? streamOffset));
  }
  if (translatedUpTo.size === 0) return incoming;

  const storedKeys = new Set(stored.map(turnKey));
  return incoming.filter((message) => {
    const { translatedLanguage, streamId, streamOffset } = message;
    if (translatedLanguage !== undefined || streamId === undefined || streamOffset === undefined) return true;
    return (
      streamOffset > (translatedUpTo.get(streamId) ?? Number.NEGATIVE_INFINITY) || storedKeys.has(turnKey(message))
    );
  });
}
