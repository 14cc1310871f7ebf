/** The thread that a meeting's chat and its join link have in common. */
export function threadOf(chatIdOrLink: string | null): string | null {
  return /meeting_([\w-]+)(?:@|%40)/i.exec(chatIdOrLink ?? "")?.[1] ?? null;
}

/** What the log calls a meeting. */
export function shortThread(chatIdOrLink: string | null): string {
  return /meeting_([\w-]{10})/.exec(chatIdOrLink ?? "")?.[1] ?? "none";
}
