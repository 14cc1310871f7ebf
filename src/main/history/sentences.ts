import type { TranscriptMessage } from "../../common/history";

/** As much of a sentence as one turn holds. */
interface Piece {
  /** The same for what was said and for its translation. */
  sentence: string;
  /** As it stands in the message. */
  mark: string;
  letters: number;
  originalLetters: number;
  isFinal: boolean;
}

/** How much of a sentence was said in all its turns, and how much of that is translated for good. */
interface Counts {
  said: number;
  translated: number | null;
}

export function isTranslated({ translatedLanguage }: TranscriptMessage): boolean {
  return translatedLanguage !== undefined;
}

/** Whether what the turn says may still be taken back. */
export function isProvisional({ sentences }: TranscriptMessage): boolean {
  return sentences?.endsWith("+") ?? false;
}

/**
 * A page that was switched to the original language sends the whole meeting untranslated. A sentence that would then
 * stand there in both ways is kept translated, or as it was said when its translation broke off.
 */
export function withEachSentenceOnce(messages: TranscriptMessage[], isTranslating: boolean): TranscriptMessage[] {
  const turns = messages.map((message) => ({ message, pieces: piecesOf(message) }));
  const sentences = countSentences(turns);
  const keepsTranslation = ({ said, translated }: Counts) =>
    translated !== null && (said === 0 || translated >= (isTranslating ? 0 : said));

  const kept: TranscriptMessage[] = [];
  const reached = new Map<string | undefined, number>();
  for (const { message, pieces } of turns) {
    const isKept = ({ sentence }: Piece) => keepsTranslation(sentences.get(sentence)!) === isTranslated(message);
    if (pieces.every(isKept)) insertAsSpoken(kept, message, reached);
    else if (pieces.some(isKept)) insertAsSpoken(kept, withPieces(message, pieces, isKept), reached);
  }
  return kept;
}

/**
 * Adds a turn. A translation comes late: what its speaker has gone on to say stands there already, and belongs after it.
 * `reached` tells how far each stream has come, since seeking every turn's place would take a long meeting too long.
 */
function insertAsSpoken(
  messages: TranscriptMessage[],
  message: TranscriptMessage,
  reached: Map<string | undefined, number>,
): void {
  const last = reached.get(message.originStreamId) ?? 0;
  const isLate = isTranslated(message) && last > firstSentence(message);
  reached.set(message.originStreamId, Math.max(last, firstSentence(message) || 0));
  let place = messages.length;
  for (let i = place - 1; i >= 0 && isLate; i--) {
    const earlier = messages[i]!;
    if (earlier.originStreamId !== message.originStreamId) continue;
    if (!(firstSentence(earlier) > firstSentence(message))) break;
    place = i;
  }
  messages.splice(place, 0, message);
}

const firstSentence = ({ sentences = "" }: TranscriptMessage) => Number.parseInt(sentences, 10);

function countSentences(turns: { message: TranscriptMessage; pieces: Piece[] }[]): Map<string, Counts> {
  const sentences = new Map<string, Counts>();
  for (const { message, pieces } of turns) {
    for (const { sentence, letters, originalLetters, isFinal } of pieces) {
      const counts = sentences.get(sentence) ?? { said: 0, translated: null };
      sentences.set(sentence, counts);
      if (isTranslated(message)) counts.translated = (counts.translated ?? 0) + (isFinal ? originalLetters : -Infinity);
      else counts.said += letters;
    }
  }
  return sentences;
}

/** Older transcripts don't tell their sentences, or not how long they are: their turns can't be divided. */
function piecesOf({ originStreamId, sentences }: TranscriptMessage): Piece[] {
  if (!sentences?.includes(":")) return [];
  return sentences.split(" ").map((mark) => {
    const [number, letters = 0, originalLetters = 0] = mark.split(/[:+]/).map(Number);
    const sentence = `${originStreamId}|${number}`;
    return { sentence, mark, letters, originalLetters, isFinal: !mark.endsWith("+") };
  });
}

function withPieces(message: TranscriptMessage, pieces: Piece[], isKept: (piece: Piece) => boolean): TranscriptMessage {
  const marks = pieces.filter(isKept).map(({ mark }) => mark);
  const cut = (text: string, lettersOf: (piece: Piece) => number) => {
    const texts = splitText(text, pieces.map(lettersOf));
    return texts
      .filter((_, i) => isKept(pieces[i]!))
      .join("")
      .trim();
  };
  return {
    ...message,
    text: cut(message.text, (piece) => piece.letters),
    originalText: cut(message.originalText ?? "", (piece) => piece.originalLetters) || undefined,
    sentences: marks.join(" "),
  };
}

/** Parts of so many letters. Spaces don't count: they are trimmed on a turn's way. */
function splitText(text: string, letters: number[]): string[] {
  let end = 0;
  return letters.map((count) => {
    const start = end;
    for (let left = count; left > 0 && end < text.length; end++) if (/\S/.test(text[end]!)) left--;
    return text.slice(start, end);
  });
}
