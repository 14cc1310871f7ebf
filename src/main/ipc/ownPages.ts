import { app } from "electron";

export const APP_SCHEME = "app";
/** One origin for all pages, so that they share their stored settings. */
const PAGES_HOST = "pages";

/** Where the build tool serves the pages while they are being worked on. */
export function developmentServer(): URL | null {
  const address = process.env.ELECTRON_RENDERER_URL;
  return address && !app.isPackaged ? new URL(address) : null;
}

/** The address of one of the application's pages, such as "index.html". */
export function pageAddress(path: string, query: Record<string, string> = {}): string {
  const url = new URL(path, developmentServer() ?? `${APP_SCHEME}://${PAGES_HOST}`);
  for (const [name, value] of Object.entries(query)) url.searchParams.set(name, value);
  return url.href;
}

/** What the application is made of, as the build has written it. */
export const ACKNOWLEDGEMENTS = "acknowledgements.html";
/** The page engine's own licences. Only builds that have Electron's program at hand can bring them. */
export const ENGINE_LICENCES = "LICENSES.chromium.html";

/** The address of a file that is delivered beside the pages, also while those come from the development server. */
export const ownFileAddress = (file: string): string => `${APP_SCHEME}://${PAGES_HOST}/${file}`;

/** Whether an address or origin is the application's own. Everything else is a stranger. */
export function isOwnAddress(address: string): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, host } = new URL(address);
  const own = developmentServer();
  return (protocol === `${APP_SCHEME}:` && host === PAGES_HOST) || (protocol === own?.protocol && host === own.host);
}
