import {
  BrowserClient,
  chromeStackLineParser,
  dedupeIntegration,
  eventFiltersIntegration,
  getCurrentScope,
  globalHandlersIntegration,
  linkedErrorsIntegration,
} from "@sentry/browser";
import { createStackParser } from "@sentry/core";
import { callsOf, HARMLESS_ERRORS, NO_DATA_COLLECTION } from "../../common/errorClient";

const parseStack = createStackParser(chromeStackLineParser);

/**
 * Starts the client of the error service in this page. It has no road of its own: each report goes to the main process.
 * It describes no clicks and requests by itself, as it would by the names of people and meetings.
 */
export function startErrorClient(report: (event: object) => void): void {
  const client = new BrowserClient({
    // Without an address it would not report at all.
    dsn: "https://page@main-process.invalid/1",
    dataCollection: NO_DATA_COLLECTION,
    sendClientReports: false,
    attachStacktrace: false,
    traceLifecycle: "static",
    ignoreErrors: HARMLESS_ERRORS,
    integrations: [
      eventFiltersIntegration(),
      linkedErrorsIntegration(),
      dedupeIntegration(),
      globalHandlersIntegration(),
    ],
    stackParser: (stack, ...rest) => parseStack(callsOf(stack), ...rest),
    transport: () => ({
      async send([, items]) {
        for (const [{ type }, event] of items) if (type === "event") report(event as object);
        return {};
      },
      flush: async () => true,
    }),
  });
  getCurrentScope().setClient(client);
  client.init();
}

export { captureException, captureMessage, getCurrentScope } from "@sentry/browser";
