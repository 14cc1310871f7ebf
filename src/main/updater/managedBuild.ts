import { readFileSync } from "node:fs";
import { join } from "node:path";
import { app } from "electron";
import { log } from "../logging/log";

/** A build that an organisation brings to its computers, and to new versions, with tools of its own. */
export function isManagedBuild(): boolean {
  try {
    const { managedUpdates } = JSON.parse(readFileSync(join(app.getAppPath(), "package.json"), "utf8"));
    return managedUpdates === true || managedUpdates === "true";
  } catch (err) {
    log.warn("Updater", "could not read the managed-build flag", { err });
    return false;
  }
}
