let quitting = false;

/** True once windows may really close; until then the main window only hides. */
export const isQuitting = () => quitting;

export function markQuitting(): void {
  quitting = true;
}

/** The quit did not come about: closing the main window hides it again, and its meeting goes on. */
export function takeQuitBack(): void {
  quitting = false;
}
