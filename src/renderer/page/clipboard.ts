import { desktop } from "../desktop";

/** The clipboard's text, or null when it can't be read. */
export async function readClipboard(): Promise<string | null> {
  try {
    const text = desktop()?.readClipboardText();
    if (typeof text === "string") return text;
  } catch {}
  try {
    return await navigator.clipboard.readText();
  } catch {
    return null;
  }
}
