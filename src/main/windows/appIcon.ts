import { existsSync } from "node:fs";
import { type NativeImage, nativeImage } from "electron";
import { resourcePath } from "../instance/paths";

let didLoad = false;
let icon: NativeImage | undefined;

/** The application's icon, or nothing when its file is missing or empty. */
export function loadAppIcon(): NativeImage | undefined {
  if (didLoad) return icon;
  didLoad = true;
  const file = resourcePath(process.platform === "darwin" ? "icon-mac.png" : "icon.png");
  const image = existsSync(file) ? nativeImage.createFromPath(file) : undefined;
  icon = image?.isEmpty() ? undefined : image;
  return icon;
}
