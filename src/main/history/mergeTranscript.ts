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
  let next = 0;
  for (const message of stored.messages) {
    while (next < incoming.messages.length && incoming.messages[next]!.timestamp <= message.timestamp)
      keep(incoming.messages[next++]!);
    keep(message);
  }
  while (next < incoming.messages.length) keep(incoming.messages[next++]!);
  return { ...incoming, messages: withoutTranslatedTurns([...messages.values()]) };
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

function isTranslated({ translatedLanguage }: TranscriptMessage): boolean {
  return translatedLanguage !== undefined;
}

/**
 * A page that was switched to the original language sends the whole meeting untranslated. A turn whose words all stand
 * beside a stored translation must not be stored a second time.
 */
function withoutTranslatedTurns(messages: TranscriptMessage[]): TranscriptMessage[] {
  const translations = new Map<string, TranscriptMessage[]>();
  for (const message of messages.filter(isTranslated)) {
    for (const sentence of sentencesOf(message)) {
      const turns = translations.get(sentence);
      if (turns) turns.push(message);
      else translations.set(sentence, [message]);
    }
  }
  return messages.filter((message) => {
    const turns = new Set(sentencesOf(message).flatMap((sentence) => translations.get(sentence) ?? []));
    const originals = [...turns].map(({ originalText = "" }) => withoutSpaces(originalText)).join("");
    return isTranslated(message) || turns.size === 0 || !originals.includes(withoutSpaces(message.text));
  });
}

function sentencesOf({ originStreamId, sentences }: TranscriptMessage): string[] {
  return sentences?.split(" ").map((sentence) => `${originStreamId}|${sentence}`) ?? [];
}

const withoutSpaces = (text: string) => text.replace(/\s+/g, "");
