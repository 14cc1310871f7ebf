import type { Event } from "@sentry/core";

const withSlashes = (path: string) => path.replaceAll("\\", "/").replace(/^\/(?=[a-z]:\/)/i, "");

/**
 * Where a call stands, seen from the application's own folder. A whole path can name the user, or the disk of a friend.
 */
export function shortPath(file: string, appPath: string): string {
  if (/^(?:node|native|<)/.test(file)) return file;
  if (URL.canParse(file) && /^(?:app|https?):/.test(file)) return `app://${new URL(file).pathname}`;
  const path = withSlashes(file.replace(/^file:\/\//, ""));
  const root = `${withSlashes(appPath)}/`;
  if (path.toLowerCase().startsWith(root.toLowerCase())) return `app:///${path.slice(root.length)}`;
  return path.split("/").at(-1)!;
}

export function shortenPaths<E extends Event>(event: E, appPath: string): E {
  for (const { stacktrace } of event.exception?.values ?? []) {
    for (const frame of stacktrace?.frames ?? []) {
      if (frame.filename) frame.filename = shortPath(frame.filename, appPath);
      delete frame.abs_path;
      delete frame.module;
    }
  }
  delete event.debug_meta;
  return event;
}
