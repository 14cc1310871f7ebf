import { mkdtempSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { onTestFinished } from "vitest";
import { Computer } from "../desktop/computer";
import { replacePrograms } from "../desktop/replace";
import { bundleWhenStale } from "../shell/bundle.mjs";

let current: Computer | null = null;

// Loaded before every file of Node tests, and so before the code that they test.
replacePrograms(() => current);

/** A pretend computer around one Node test: what it tests starts the native helper and the system's tools there. */
export async function pretendComputer(platform: "win32" | "darwin" = "win32"): Promise<Computer> {
  await bundleWhenStale();
  current = new Computer(mkdtempSync(join(process.env.TEST_FOLDER ?? tmpdir(), "computer-")));
  const before = process.platform;
  Object.defineProperty(process, "platform", { value: platform });
  onTestFinished(() => {
    Object.defineProperty(process, "platform", { value: before });
    current = null;
  });
  return current;
}
