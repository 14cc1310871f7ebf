/** The page's local storage may be switched off, full or unreadable; what is kept there is a convenience. */
export function readLocalStorage(key: string): string | null {
  try {
    return localStorage.getItem(key);
  } catch {
    return null;
  }
}

export function writeLocalStorage(key: string, value: string): void {
  try {
    localStorage.setItem(key, value);
  } catch {}
}

/** Removes whatever is kept under names that begin so. */
export function clearLocalStorage(prefix: string): void {
  try {
    for (const key of Object.keys(localStorage)) if (key.startsWith(prefix)) localStorage.removeItem(key);
  } catch {}
}

export function removeLocalStorage(key: string): void {
  try {
    localStorage.removeItem(key);
  } catch {}
}
