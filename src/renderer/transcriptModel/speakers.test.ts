/*
 * Checks that speakers take colours in the order in which they appear and keep them, and that a
 * list of languages yields the right text direction.
 */
import { expect, test } from "vitest";
import { getParticipantColorSequences, getSpeakerColorClass, getSpeakerColorCssForOverlay } from "./speakerColors";
import { textDirectionAttributes } from "./textDirection";

const speaker = (participantName: string, participantId = "") => ({ participantName, participantId });

test("speakers keep their colours, the eleventh shares the first's, and notices take none", () => {
  const speakers = Array.from({ length: 11 }, (_, i) => speaker(`Speaker ${i}`, `${i}`));
  // The nameless record has no grouping key and uses up no colour, so the two speakers get 0 and
  // 1. The next call goes on from there, and the eleventh gets 10 % 10 = 0.
  const sequences = getParticipantColorSequences([speaker(""), ...speakers.slice(0, 2)]);
  expect(getParticipantColorSequences(speakers, sequences)).toBe(sequences);
  expect([...sequences.values()]).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 0]);

  // The id is the key, so a new name keeps colour 1.
  expect(getSpeakerColorClass(speaker("Renamed", "1"), sequences)).toContain("green-700");
  expect(getSpeakerColorClass(speaker(" "), sequences)).toBe("text-current");
  expect(getSpeakerColorCssForOverlay(speaker("", "1"), sequences, true)).toBe("rgb(222, 253, 238)");
  expect(getSpeakerColorCssForOverlay(speaker("Unknown"), sequences, true)).toBe("#5cb8ff");
});

test.each([
  [["ar-EG"], "rtl", "ar-EG"],
  [["he_IL"], "rtl", "he_IL"],
  [["FA"], "rtl", "FA"],
  [[undefined, "ORIGINAL", "ur", "en"], "rtl", "ur"],
  [["arn"], "ltr", "arn"],
  [["ORIGINAL", ""], "ltr", undefined],
])("the text direction of %s", (languages, dir, lang) => {
  expect(textDirectionAttributes(...languages)).toEqual({ dir, lang });
});
