import type { TranscriptBlock } from "../../transcriptModel/turns";

/** A pause this long parts one occurrence of a meeting from the next. */
const OCCURRENCE_GAP_MS = 15 * 60 * 1000;

interface Turn {
  kind?: "notice";
}

/** Whether somebody said it, rather than the application. */
export const isSpeech = ({ kind }: Turn) => !kind;

export function isNewOccurrence(previousTime: number | undefined, time: number): boolean {
  return previousTime !== undefined && time - previousTime > OCCURRENCE_GAP_MS;
}

/** For each turn, whether it begins a run of turns with one key. Notices neither begin nor break a run. */
export function groupStarts<T extends Turn>(turns: readonly T[], groupKey: (turn: T) => string): boolean[] {
  let current: string | undefined;
  return turns.map((turn) => {
    if (!isSpeech(turn)) return false;
    const previous = current;
    current = groupKey(turn);
    return current !== previous;
  });
}

/** When the live turns began. Their first ones leave the top of a long meeting, so it has to be remembered. */
export class FirstLiveTime {
  #time: number | undefined;

  update(blocks: readonly TranscriptBlock[]): number | undefined {
    const first = blocks.find(isSpeech);
    this.#time = first && (this.#time ?? first.createdAt);
    return this.#time;
  }
}
