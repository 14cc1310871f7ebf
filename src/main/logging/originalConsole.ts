/**
 * The console as it was at the start. The log replaces the console's methods later, and its own output must not come
 * back to it.
 */
const { log, info, warn, error, debug } = console;

export const originalConsole = { log, info, warn, error, debug };
