export type QuitReason = "user quit" | "system quit" | "update install";

let quitting = false;
let quitReason: QuitReason | undefined;

/** True once windows may really close; until then the main window only hides. */
export const isQuitting = () => quitting;

export function markQuitting(): void {
  quitting = true;
}

export const getQuitReason = () => quitReason ?? "external";

export function setQuitReason(reason: QuitReason): void {
  quitReason = reason;
}
