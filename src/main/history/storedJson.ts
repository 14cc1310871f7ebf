/** History and transcripts are kept as base64, so that a search through the disk's files doesn't show what was said. */
export function encodeStoredJson(json: string): Uint8Array {
  // As bytes: a text of this size would be searched for special characters once more when it is written.
  return Buffer.from(Buffer.from(json, "utf8").toString("base64"), "latin1");
}

export function decodeStoredJson(text: string): string {
  return isPlainJson(text) ? text : Buffer.from(text, "base64").toString("utf8");
}

/** Old versions wrote the JSON itself. */
export function isPlainJson(text: string): boolean {
  return /^\s*[[{]/.test(text);
}
