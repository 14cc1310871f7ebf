import { join } from "node:path";
import { app } from "electron";

/** A file or folder that the build made. */
export const builtPath = (...path: string[]) => join(app.getAppPath(), "out", ...path);

/** A file that is delivered as it is: icons, licence texts, helper programs. */
export function resourcePath(...path: string[]): string {
  return join(app.isPackaged ? process.resourcesPath : join(app.getAppPath(), "resources"), ...path);
}
