import type { TranscriptMessage } from "../../../common/history";
import {
  getLocalParticipantId,
  isOwnParticipant,
  type Participant,
  participantGroupingKey,
} from "../../transcriptModel/identity";
import {
  type ColorSequences,
  getParticipantColorSequences,
  getSpeakerColorClass,
  OWN_SPEAKER_COLOR_CLASS,
} from "../../transcriptModel/speakerColors";
import type { TranscriptBlock } from "../../transcriptModel/turns";

/** Who of the speakers is the user, and in which colour each one's name stands. Nobody's colour changes. */
export class Speakers {
  readonly #ownId = getLocalParticipantId();
  readonly #colors: ColorSequences = new Map();
  /** Further keys of speakers who have a colour: stored turns know them by name, and the backend may correct an id. */
  readonly #aliases = new Map<string, string>();
  #lastMessages: readonly TranscriptMessage[] = [];

  /** Gives newcomers their colours, in the order of the list. */
  meet(messages: readonly TranscriptMessage[], blocks: readonly TranscriptBlock[]): void {
    const ids = onlyIds(blocks);
    if (messages !== this.#lastMessages) {
      this.#lastMessages = messages;
      for (const { participantName } of messages) {
        const name = participantName.trim();
        this.#meet(name, ids.get(name));
      }
    }
    for (const block of blocks) {
      const key = participantGroupingKey(block);
      const name = block.participantName.trim();
      const isOnlyOne = ids.get(name) === key;
      this.#meet(key, isOnlyOne ? name : undefined);
      if (isOnlyOne) this.#meet(name, key);
    }
  }

  isOwn({ participantId }: Participant): boolean {
    return isOwnParticipant(participantId, this.#ownId);
  }

  colorClass(speaker: Participant, isOwn: boolean): string {
    if (isOwn) return OWN_SPEAKER_COLOR_CLASS;
    return getSpeakerColorClass({ participantName: this.#mainKey(participantGroupingKey(speaker)) }, this.#colors);
  }

  /** Whoever is known by another key already keeps their colour. */
  #meet(key: string, otherKey: string | undefined): void {
    if (this.#colors.has(this.#mainKey(key))) return;
    const known = otherKey && this.#mainKey(otherKey);
    if (known && this.#colors.has(known)) this.#aliases.set(key, known);
    else getParticipantColorSequences([{ participantName: key }], this.#colors);
  }

  #mainKey(key: string): string {
    return this.#aliases.get(key) ?? key;
  }
}

/** The participant id that goes with a name, for names that go with one id only. */
function onlyIds(blocks: readonly TranscriptBlock[]): Map<string, string | undefined> {
  const ids = new Map<string, string | undefined>();
  for (const { participantName, participantId } of blocks) {
    const name = participantName.trim();
    if (!name || !participantId) continue;
    ids.set(name, ids.has(name) && ids.get(name) !== participantId ? undefined : participantId);
  }
  return ids;
}
