import { BOT_LEAVE_BUCKETS, type BotLeaveBucket, UNRECOVERABLE_BOT_LEAVE_BUCKETS } from "./botLeaveReasons";

type BotLeaveKey = `botLeave.${BotLeaveBucket}`;

/** What the user is told about a failed meeting: a place among the error card's texts. */
export type ErrorCardKey =
  | BotLeaveKey
  | "botUnavailable"
  | "conferenceGone.inactivity"
  | "conferenceGone.ended"
  | "screenPermission"
  | "muteFailed"
  | "signInRequired"
  | "invalidLink"
  | "network"
  | "verification"
  | "notHost"
  | "generic";

/** The first row counts of which the text holds one word, and one of the further words where there are any. */
const rules: [key: ErrorCardKey, words: string[], furtherWords?: string[]][] = [
  ["screenPermission", ["permission"], ["screen", "audio"]],
  ["muteFailed", ["failed to mute"]],
  ["signInRequired", ["no authentication provided"]],
  ["invalidLink", ["join url is not a valid conference url"]],
  ["network", ["websocket", "network", "fetch", "econn", "timeout"]],
  ["verification", ["verification", "code"]],
  ["botUnavailable", ["bot"], ["unavailable", "not present"]],
  [
    "notHost",
    [
      "not the host",
      "cannot start audio processing",
      "become host",
      "become meeting manager",
      "invalid subscription for conference",
    ],
  ],
];

/** Makes sense of the session's error: a message of the backend or the client, or one of two forms that the session builds. */
export function interpretError(rawError: string): ErrorCardKey {
  const text = rawError.toLowerCase();
  if (text.startsWith("botleave:")) {
    const bucket = BOT_LEAVE_BUCKETS.get(text.slice("botleave:".length));
    return bucket ? `botLeave.${bucket}` : "botUnavailable";
  }
  if (text.startsWith("conferencegone:"))
    return text === "conferencegone:noaudiotimeout" ? "conferenceGone.inactivity" : "conferenceGone.ended";

  const holdsOne = (words: string[]) => words.some((word) => text.includes(word));
  const rule = rules.find(([, words, furtherWords]) => holdsOne(words) && (!furtherWords || holdsOne(furtherWords)));
  return rule?.[0] ?? "generic";
}

export const isBotLeave = (key: ErrorCardKey): key is BotLeaveKey => key.startsWith("botLeave.");

/** Whether the bot may get in when the meeting is joined once more. */
export function isRetryableBotError(key: ErrorCardKey): boolean {
  if (!isBotLeave(key)) return key === "botUnavailable";
  return !UNRECOVERABLE_BOT_LEAVE_BUCKETS.has(key.slice("botLeave.".length) as BotLeaveBucket);
}
