/** What the error service's clients in the main process and in the pages have in common. */

/** Notices of the page's layout engine, up to one for each frame. */
export const HARMLESS_ERRORS = [
  "ResizeObserver loop completed with undelivered notifications.",
  "ResizeObserver loop limit exceeded",
];

/** By default the client gathers whatever it can reach. */
export const NO_DATA_COLLECTION = {
  userInfo: false,
  cookies: false,
  httpHeaders: { request: false, response: false },
  httpBodies: [],
  urlQueryParams: false,
  graphQL: { document: false, variables: false },
  genAI: { inputs: false, outputs: false },
  mcp: { inputs: false, outputs: false },
  databaseQueryData: false,
  queues: false,
  stackFrameVariables: false,
  frameContextLines: 0,
};

/** The calls of a stack without the error's message, whose lines the client would take for calls as well. */
export const callsOf = (stack: string): string =>
  stack
    .split("\n")
    // The client counts the lines that it skips.
    .map((line) => (/^\s+at /.test(line) ? line : ""))
    .join("\n");
