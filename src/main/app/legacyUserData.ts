import fs from "node:fs";
import { basename, dirname, join } from "node:path";
import { log } from "../logging/log";

const USER_DATA_DIRNAME = "Orvel Diduv";
const LEGACY_USER_DATA_DIRNAME = "Orvel Diduv Companion";
/** Without it, files that the user deleted since would come back at every start. */
const MERGED_MARKER = ".legacy-data-merged";
const UNFINISHED = ".unfinished";

/** Takes over the user's data from the folder that the application used under its former name. */
export function migrateLegacyUserData(userData: string): void {
  if (basename(userData) !== USER_DATA_DIRNAME) return;
  const legacy = join(dirname(userData), LEGACY_USER_DATA_DIRNAME);
  try {
    if (!isOtherFolder(legacy, userData)) return;
    const isThere = fs.existsSync(userData);
    if (!isThere || isEmptyDirectory(userData)) {
      if (isThere) fs.rmdirSync(userData);
      fs.renameSync(legacy, userData);
      log.info("Persistence", "userData directory renamed from legacy name");
    } else if (!fs.existsSync(join(userData, MERGED_MARKER))) {
      const copied = copyMissingEntries(legacy, userData);
      fs.writeFileSync(join(userData, MERGED_MARKER), "");
      if (copied > 0) log.info("Persistence", "copied legacy userData entries", { copied });
    }
  } catch (err) {
    log.error("Persistence", "userData migration failed", { err });
  }
}

function isEmptyDirectory(path: string): boolean {
  return fs.statSync(path).isDirectory() && fs.readdirSync(path).length === 0;
}

/** A link from one name to the other would make the folder its own source. */
function isOtherFolder(legacy: string, userData: string): boolean {
  if (!fs.existsSync(legacy) || !fs.statSync(legacy).isDirectory()) return false;
  return !fs.existsSync(userData) || fs.realpathSync(legacy) !== fs.realpathSync(userData);
}

/** An entry gets its name once it is whole, so that a broken-off copy is made again at the next start. */
function copyMissingEntries(from: string, to: string): number {
  // By name, not by `existsSync`, which misses the link that marks a running instance.
  const present = new Set(fs.readdirSync(to));
  const missing = fs.readdirSync(from).filter((name) => !present.has(name));
  for (const name of missing) {
    const unfinished = join(to, `${name}${UNFINISHED}`);
    fs.rmSync(unfinished, { recursive: true, force: true });
    fs.cpSync(join(from, name), unfinished, { recursive: true });
    fs.renameSync(unfinished, join(to, name));
  }
  return missing.length;
}
