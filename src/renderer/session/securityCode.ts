/** The access code in a line of the meeting's chat, in capitals: the last six letters that stand together. */
export function parseSecurityCode(text: string): string | null {
  // Chats may break a code up with invisible spaces.
  return (
    text
      .replaceAll("\u200B", "")
      .toUpperCase()
      .match(/[A-Z]{6}/g)
      ?.at(-1) ?? null
  );
}

/** A text that is an access code and nothing else. */
export const STRICT_CODE = /^[A-Z]{6}$/i;
