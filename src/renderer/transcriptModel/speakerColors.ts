import { type Participant, participantGroupingKey } from "./identity";

/**
 * The main window's styles, in the order in which speakers take them. Written out whole, since the style sheet is made
 * from the class names that stand in the source.
 */
export const SPEAKER_COLOR_CLASSES = [
  "text-(--oui-color-purple-700) dark:text-(--oui-color-purple-50)",
  "text-(--oui-color-green-700) dark:text-(--oui-color-green-50)",
  "text-(--oui-color-blue-800) dark:text-(--oui-color-blue-50)",
  "text-(--oui-color-red-700) dark:text-(--oui-color-red-50)",
  "text-(--oui-color-yellow-700) dark:text-(--oui-color-yellow-50)",
  "text-(--oui-color-purple-500) dark:text-(--oui-color-purple-100)",
  "text-(--oui-color-green-500) dark:text-(--oui-color-green-100)",
  "text-(--oui-color-blue-600) dark:text-(--oui-color-blue-100)",
  "text-(--oui-color-red-500) dark:text-(--oui-color-red-300)",
  "text-(--oui-color-yellow-500) dark:text-(--oui-color-yellow-100)",
] as const;

/** For a speaker without a name. */
export const SPEAKER_COLOR_FALLBACK_CLASS = "text-current";
/** Each legible on the user's own bubbles. */
export const OWN_SPEAKER_COLOR_CLASS = "text-(--oui-color-blue-600) dark:text-(--oui-color-blue-300)";

/** The same colours for the overlay, which has no design tokens. */
export const SPEAKER_COLOR_PALETTE_RESOLVED = [
  { light: "rgb(61, 49, 130)", dark: "rgb(244, 244, 255)" },
  { light: "rgb(0, 71, 48)", dark: "rgb(222, 253, 238)" },
  { light: "rgb(0, 31, 115)", dark: "rgb(224, 240, 255)" },
  { light: "rgb(111, 38, 28)", dark: "rgb(255, 233, 229)" },
  { light: "rgb(73, 61, 0)", dark: "rgb(255, 246, 197)" },
  { light: "rgb(109, 92, 216)", dark: "rgb(227, 227, 255)" },
  { light: "rgb(0, 127, 89)", dark: "rgb(156, 247, 209)" },
  { light: "rgb(0, 83, 169)", dark: "rgb(207, 231, 255)" },
  { light: "rgb(195, 67, 49)", dark: "rgb(255, 137, 120)" },
  { light: "rgb(130, 110, 0)", dark: "rgb(255, 229, 94)" },
] as const;

export const OWN_SPEAKER_COLOR_CSS = "rgb(0, 112, 201)";

/** Speakers by grouping key, each with a place in the palette. */
export type ColorSequences = Map<string, number>;

/** Gives new speakers the next colours. Hand the same map in again, so that everyone keeps theirs. */
export function getParticipantColorSequences(
  records: Iterable<Participant>,
  sequences: ColorSequences = new Map(),
): ColorSequences {
  for (const record of records) {
    const key = participantGroupingKey(record);
    if (key && !sequences.has(key)) sequences.set(key, sequences.size % SPEAKER_COLOR_CLASSES.length);
  }
  return sequences;
}

export function getSpeakerColorClass(participant: Participant, sequences: ColorSequences): string {
  const slot = sequences.get(participantGroupingKey(participant));
  return SPEAKER_COLOR_CLASSES[slot ?? -1] ?? SPEAKER_COLOR_FALLBACK_CLASS;
}

export function getSpeakerColorCssForOverlay(
  participant: Participant,
  sequences: ColorSequences,
  dark: boolean,
): string {
  const slot = sequences.get(participantGroupingKey(participant));
  const color = SPEAKER_COLOR_PALETTE_RESOLVED[slot ?? -1] ?? { light: "#2563eb", dark: "#5cb8ff" };
  return dark ? color.dark : color.light;
}
