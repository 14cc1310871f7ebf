import { desktop } from "../../desktop";
import { readClipboard } from "../../page/clipboard";
import { parseSecurityCode } from "../../session/securityCode";

/** Takes a used code out of the clipboard, and leaves alone what was copied since. */
export async function clearCodeFromClipboard(code: string): Promise<void> {
  const text = await readClipboard();
  if (!text || parseSecurityCode(text) !== code) return;
  try {
    const clear = desktop()?.clearClipboard;
    if (clear) clear();
    else await navigator.clipboard.writeText("");
  } catch {
    // The code is used up; that it can still be pasted does no harm.
  }
}
