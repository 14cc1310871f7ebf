import { readFile } from "node:fs/promises";
import { extname, join, sep } from "node:path";
import { protocol } from "electron";
import { APP_SCHEME, isOwnAddress } from "../ipc/ownPages";

const CONTENT_POLICY = [
  "default-src 'none'",
  // The audio decoder is WebAssembly.
  "script-src 'self' 'wasm-unsafe-eval'",
  // Some components write their own style tags and attributes.
  "style-src 'self' 'unsafe-inline'",
  "img-src 'self' data:",
  "font-src 'self'",
  "connect-src 'self' https: wss:",
  "base-uri 'none'",
  "form-action 'none'",
  "frame-ancestors 'none'",
].join("; ");

const CONTENT_TYPES: Record<string, string> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript; charset=utf-8",
  ".css": "text/css; charset=utf-8",
  ".json": "application/json",
  ".svg": "image/svg+xml",
  ".png": "image/png",
  ".woff2": "font/woff2",
  ".wasm": "application/wasm",
};

/** Has to run before the application is ready. */
export function registerPageScheme(): void {
  const privileges = { standard: true, secure: true, supportFetchAPI: true, codeCache: true };
  protocol.registerSchemesAsPrivileged([{ scheme: APP_SCHEME, privileges }]);
}

/** Serves the built pages and, by their names, a few files from elsewhere. */
export function servePageFiles(folder: string, others: Record<string, string> = {}): void {
  protocol.handle(APP_SCHEME, (request) => answerPageRequest(folder, request, others));
}

/** Answers with a file of the folder, and with nothing that lies outside it. */
export async function answerPageRequest(
  folder: string,
  { method, url }: Request,
  others: Record<string, string> = {},
): Promise<Response> {
  if (method !== "GET") return new Response(null, { status: 405 });
  const file = isOwnAddress(url) ? (others[new URL(url).pathname] ?? fileInside(folder, url)) : null;
  const content = file && (await readFile(file).catch(() => null));
  if (!content) return new Response(null, { status: 404 });
  return new Response(content, {
    headers: {
      "Content-Type": CONTENT_TYPES[extname(file)] ?? "application/octet-stream",
      "Content-Security-Policy": CONTENT_POLICY,
      "X-Content-Type-Options": "nosniff",
    },
  });
}

function fileInside(folder: string, address: string): string | null {
  try {
    const file = join(folder, decodeURIComponent(new URL(address).pathname));
    return file.startsWith(folder + sep) ? file : null;
  } catch {
    return null;
  }
}
