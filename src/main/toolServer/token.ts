import { randomBytes } from "node:crypto";
import { join } from "node:path";
import { app } from "electron";
import { readIfPresent, writeFileAtomicSync } from "../store/atomicFile";

const TOKEN_FILE = "mcp-token";

/** What a client has to show, as the user has copied it from its file. Raises the file system's errors. */
export function loadToken(): string {
  const file = join(app.getPath("userData"), TOKEN_FILE);
  const stored = readIfPresent(file)?.trim();
  if (stored) return stored;
  const token = randomBytes(32).toString("base64url");
  writeFileAtomicSync(file, token);
  return token;
}
