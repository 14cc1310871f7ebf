/**
 * The console as it was at the start. The log replaces the console's methods later, and its own output must not come
 * back to it.
 */
const { log, info, warn, error, debug } = console;

export const originalConsole = { log, info, warn, error, debug };

// Whoever read the output may have gone: `npm start | head`. Without a listener that would end the application.
for (const stream of [process.stdout, process.stderr]) stream.on("error", () => {});
