/** History and transcripts are kept as base64, so that a search through the disk's files doesn't show what was said. */
export function encodeStoredJson(json: string | Buffer): Uint8Array {
  const bytes = typeof json === "string" ? Buffer.from(json) : json;
  // As bytes: a text of this size would be searched for special characters once more when it is written.
  return Buffer.from(bytes.toString("base64"), "latin1");
}

export function decodeStoredJson(text: string): string {
  return isPlainJson(text) ? text : Buffer.from(text, "base64").toString("utf8");
}

/** Old versions wrote the JSON itself. */
export function isPlainJson(text: string): boolean {
  return /^\s*[[{]/.test(text);
}
