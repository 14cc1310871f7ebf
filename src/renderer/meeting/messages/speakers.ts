import type { TranscriptMessage } from "../../../common/history";
import { getLocalParticipantId, isOwnParticipant, type Participant } from "../../transcriptModel/identity";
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
  #lastMessages: readonly TranscriptMessage[] = [];

  /** Gives newcomers their colours, in the order of the list. */
  meet(messages: readonly TranscriptMessage[], blocks: readonly TranscriptBlock[]): void {
    const ids = onlyIds(blocks);
    if (messages !== this.#lastMessages) {
      for (const { participantName } of messages)
        this.#takeOver(participantName.trim(), ids.get(participantName.trim()));
      getParticipantColorSequences(messages, this.#colors);
      this.#lastMessages = messages;
    }
    // Stored messages carry no ids: whoever is known by name alone is the live speaker of that name, if there is only one.
    for (const [name, id] of ids) this.#takeOver(id, name);
    getParticipantColorSequences(blocks, this.#colors);
  }

  isOwn({ participantId }: Participant): boolean {
    return isOwnParticipant(participantId, this.#ownId);
  }

  colorClass(speaker: Participant, isOwn: boolean): string {
    return isOwn ? OWN_SPEAKER_COLOR_CLASS : getSpeakerColorClass(speaker, this.#colors);
  }

  #takeOver(key: string | undefined, otherKey: string | undefined): void {
    const color = otherKey && this.#colors.get(otherKey);
    if (key && typeof color === "number" && !this.#colors.has(key)) this.#colors.set(key, color);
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
