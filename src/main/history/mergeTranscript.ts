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

/** What was said on one stream and is kept beside its translation. */
interface Original {
  words: string;
  /** How much of it belongs to the turns so far. */
  used: number;
  /** The length of the turns since then that were not found in it. It may still hold parts of them. */
  passed: number;
}

/**
 * A page that was switched to the original language sends the whole meeting untranslated. A turn whose words all stand
 * beside a translation must not be stored a second time. Only the words tell: not every backend sends times, and a
 * translation may leave out what was said while nobody wanted one.
 */
function withoutTranslatedTurns(messages: TranscriptMessage[]): TranscriptMessage[] {
  const originals = new Map<string, Original>();
  for (const message of messages) {
    if (message.originalText === undefined) continue;
    const original = originals.get(originOf(message)) ?? { words: "", used: 0, passed: 0 };
    original.words += withoutSpaces(message.originalText);
    originals.set(originOf(message), original);
  }
  return messages.filter((message) => {
    const original = originals.get(originOf(message));
    return !original || isTranslated(message) || !takeTurn(original, withoutSpaces(message.text));
  });
}

function takeTurn(original: Original, turn: string): boolean {
  const { words, used, passed } = original;
  const at = words.slice(used, used + passed + turn.length).indexOf(turn);
  if (at < 0) {
    original.passed += turn.length;
    return false;
  }
  original.used += at + turn.length;
  original.passed = 0;
  return true;
}

const withoutSpaces = (text: string) => text.replace(/\s+/g, "");
