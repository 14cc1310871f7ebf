import { test as base } from "vitest";
import { Application, type LaunchOptions, removeHome } from "./application";

export type { Application, LaunchOptions } from "./application";

interface Fixtures {
  /** Starts the built application. Whatever a test leaves running or lying about is gone after it. */
  launch: (options?: LaunchOptions) => Application;
}

export const test = base.extend<Fixtures>({
  // biome-ignore lint/correctness/noEmptyPattern: the test runner reads the fixture's needs from this pattern
  launch: async ({}, use) => {
    const started: Application[] = [];
    await use((options) => {
      const application = new Application(options);
      started.push(application);
      return application;
    });
    await Promise.all(started.map((application) => application.end()));
    await Promise.all([...new Set(started.map((application) => application.home))].map(removeHome));
  },
});
