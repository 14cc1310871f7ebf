let quitting = false;

/** True once windows may really close; until then the main window only hides. */
export const isQuitting = () => quitting;

export function markQuitting(): void {
  quitting = true;
}
