import { randomUUID } from "node:crypto";
import { log } from "../logging/log";
import { jsonFile } from "../store";

const STORE = "install-id";

let cached: string | undefined;

function stored(): string | null {
  try {
    const { installId } = jsonFile.read(STORE);
    return typeof installId === "string" && installId ? installId : null;
  } catch (err) {
    log.warn("Persistence", "install-id load failed, minting a new one", { err });
    return null;
  }
}

function mint(): string {
  const installId = randomUUID();
  try {
    jsonFile.write(STORE, { installId });
  } catch (err) {
    log.error("Persistence", "install-id write failed, using in-memory id", { err });
  }
  return installId;
}

/** The next use makes a new one. */
export function resetInstallId(): void {
  cached = undefined;
  try {
    jsonFile.clear(STORE);
  } catch (err) {
    log.error("Persistence", "install-id reset failed", { err });
  }
}

/** The random id by which the maker's services know this installation, and nothing else of it. */
export function getInstallId(): string {
  cached ??= stored() ?? mint();
  return cached;
}
