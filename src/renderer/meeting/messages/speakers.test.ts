import { expect, test } from "vitest";
import type { TranscriptMessage } from "../../../common/history";
import { SPEAKER_COLOR_CLASSES } from "../../transcriptModel/speakerColors";
import type { TranscriptBlock } from "../../transcriptModel/turns";
import { Speakers } from "./speakers";

const turn = (participantName: string, participantId = "") => ({ participantName, participantId });
const colorOf = (speakers: Speakers, name: string, id = "") =>
  SPEAKER_COLOR_CLASSES.indexOf(speakers.colorClass(turn(name, id), false) as (typeof SPEAKER_COLOR_CLASSES)[0]);

test("speakers keep their colours when more becomes known of them, and leave none out", () => {
  const speakers = new Speakers();
  const stored = [turn("Ana"), turn("Bo ")] as unknown as TranscriptMessage[];
  const live = [turn("Ana", "a"), turn("Cy", "c")] as unknown as TranscriptBlock[];
  speakers.meet(stored, live);
  live[1]!.participantId = "c2";
  speakers.meet(stored, [...live, turn("Di", "d") as unknown as TranscriptBlock]);
  expect([
    colorOf(speakers, "Ana"),
    colorOf(speakers, "Ana", "a"),
    colorOf(speakers, "Bo"),
    colorOf(speakers, "Cy", "c2"),
    colorOf(speakers, "Di", "d"),
  ]).toEqual([0, 0, 1, 2, 3]);
});

test("two who share a name have colours of their own, and their stored turns a third", () => {
  const speakers = new Speakers();
  speakers.meet(
    [turn("Ana")] as unknown as TranscriptMessage[],
    [turn("Ana", "a"), turn("Ana", "b")] as unknown as TranscriptBlock[],
  );
  expect([colorOf(speakers, "Ana"), colorOf(speakers, "Ana", "a"), colorOf(speakers, "Ana", "b")]).toEqual([0, 1, 2]);
});
