import { app, session, type WebContents } from "electron";
import { isOwnAddress } from "../ipc/ownPages";
import { log } from "../logging/log";
import { openExternal } from "./openExternal";

/** What no page may do, whatever its window: go elsewhere, open windows or embed other pages. */
export function installPageRules(): void {
  app.on("web-contents-created", (_event, contents) => {
    contents.on("will-navigate", (details) => {
      if (!isReload(contents, details.url)) details.preventDefault();
    });
    contents.on("will-attach-webview", (event) => event.preventDefault());
    contents.setWindowOpenHandler(({ url }) => {
      if (url.startsWith("https://")) {
        openExternal(url).catch((err) => log.warn("Windows", "could not open the browser", { err }));
      }
      return { action: "deny" };
    });
  });
}

function isReload(contents: WebContents, address: string): boolean {
  const withoutHash = (url: string) => url.split("#")[0];
  return withoutHash(address) === withoutHash(contents.getURL());
}

/** The application's own pages may use the audio devices and whatever else they ask for; no other page may. */
export function installPermissionRules(): void {
  session.defaultSession.setPermissionCheckHandler((_contents, _permission, origin) => isOwnAddress(origin));
  session.defaultSession.setPermissionRequestHandler((_contents, _permission, answer, { requestingUrl }) =>
    answer(isOwnAddress(requestingUrl)),
  );
}
