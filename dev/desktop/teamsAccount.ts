import { mkdirSync, writeFileSync } from "node:fs";
import { join } from "node:path";

/** Where Microsoft's applications keep their accounts: on Windows below LOCALAPPDATA, on a Mac below the user's home. */
const FOLDERS = {
  win32: "Microsoft/OneAuth/blobs",
  darwin: "Library/Group Containers/UBF8T346G9.com.microsoft.oneauth/BlobStore",
};

/** Leaves what Teams leaves on a computer where somebody has signed in with a work account. */
export function signInToTeams(platform: keyof typeof FOLDERS, folder: string, ...userIds: string[]): void {
  const accounts = join(folder, FOLDERS[platform]);
  mkdirSync(accounts, { recursive: true });
  for (const id of userIds) writeFileSync(join(accounts, `${id}_graph_organization`), "");
}
