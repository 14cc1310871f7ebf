import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

/** One folder for whatever a run of the Node tests leaves behind: test processes are ended, they can't tidy up. */
export default function makeTestFolder(): () => void {
  const folder = mkdtempSync(join(tmpdir(), "diduv-node-"));
  process.env.TEST_FOLDER = folder;
  return () => rmSync(folder, { recursive: true, force: true });
}
