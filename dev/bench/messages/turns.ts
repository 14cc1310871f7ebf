/*
 * Derives speaker and text from the turn's number alone, so live and stored turns of one number
 * match.
 */
import type { TranscriptMessage } from "../../../src/common/history";

const SPEAKERS = ["Ada", "Bo", "Cy", "Di", "Eve", "Flo"];
export const TEXT = "We could look at the figures together before we decide. ";

export const speakerOf = (turn: number) => SPEAKERS[turn % SPEAKERS.length]!;
/**
 * Turns 0, 1 and 2 repeat it once, twice and three times.
 */
export const textOf = (turn: number) => TEXT.repeat(1 + (turn % 3));

/** What was said and translated earlier. */
export function storedMessages(turns: number): TranscriptMessage[] {
  // The last of them is four seconds old.
  const began = Date.now() - turns * 4000;
  return Array.from({ length: turns }, (_, turn) => ({
    participantName: speakerOf(turn),
    text: textOf(turn),
    originalText: textOf(turn),
    translatedLanguage: "DE",
    timestamp: began + turn * 4000,
  }));
}
