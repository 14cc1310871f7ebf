import { accessSync, constants } from "node:fs";
import { dirname, resolve } from "node:path";

/** Where its user may not write, a Mac would ask for an administrator's password with each look, and not on request alone. */
export function mayReplaceItself(): boolean {
  if (process.platform !== "darwin") return true;
  const bundle = resolve(process.resourcesPath, "../..");
  try {
    for (const folder of [bundle, dirname(bundle)]) accessSync(folder, constants.W_OK);
    return true;
  } catch (err) {
    // On a disk image the update has to fail at once: the user then hears that the application must be moved.
    return (err as NodeJS.ErrnoException).code === "EROFS";
  }
}
