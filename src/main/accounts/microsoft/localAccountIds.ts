import { homedir } from "node:os";
import { join } from "node:path";
import { log } from "../../logging/log";
import { fullDiskAccessStatus } from "../../permissions/fullDiskAccess";
import { fsImpl } from "../../store";

/** Most people that a join names as possibly its user. */
export const MAX_POSSIBLE_PARTICIPANT_IDS = 8;
const OBJECT_ID = /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i;
const ORG_BLOB_SUFFIX = "_graph_organization";
/** Personal accounts are no participants of an organisation's meetings. */
const MSA_OBJECT_ID_PREFIX = "00000000-";
const RESOLVED_TTL_MS = 60_000;

/** The work accounts that Microsoft's own applications use on this computer: the one there is, or several candidates. */
export interface LocalTeamsAccountIds {
  userId: string | null;
  possibleParticipantIds: string[];
}

const NONE: LocalTeamsAccountIds = { userId: null, possibleParticipantIds: [] };

let resolved: { ids: LocalTeamsAccountIds; at: number } | undefined;
let deniedLogged = false;

export function oneAuthDirectory(platform: NodeJS.Platform): string | null {
  const { LOCALAPPDATA } = process.env;
  if (platform === "win32") return LOCALAPPDATA ? join(LOCALAPPDATA, "Microsoft", "OneAuth", "blobs") : null;
  if (platform !== "darwin") return null;
  return join(homedir(), "Library", "Group Containers", "UBF8T346G9.com.microsoft.oneauth", "BlobStore");
}

const isWorkObjectId = (id: string) => OBJECT_ID.test(id) && !id.startsWith(MSA_OBJECT_ID_PREFIX);

/** Reads the names of the files only; what they hold is Microsoft's business. */
function readOneAuthObjectIds(dir: string): string[] {
  if (!fsImpl.existsSync(dir)) {
    log.info("Teams", "no local account cache, keeping the code flow", { dir });
    return [];
  }
  try {
    const accounts = fsImpl.readdirSync(dir).filter((name) => name.endsWith(ORG_BLOB_SUFFIX));
    const ids = accounts.map((name) => name.slice(0, -ORG_BLOB_SUFFIX.length).toLowerCase()).filter(isWorkObjectId);
    return [...new Set(ids)].sort();
  } catch (err) {
    log.info("Teams", "local account id read failed, keeping the code flow", { err });
    return [];
  }
}

function readOneAuthAccountIds(dir: string): LocalTeamsAccountIds {
  const ids = readOneAuthObjectIds(dir);
  const [userId] = ids;
  if (ids.length === 1 && userId) {
    log.info("Teams", "participant id will come from the local account cache", { userIdPrefix: userId.slice(0, 8) });
    return { userId, possibleParticipantIds: [] };
  }
  log.info("Teams", "local account id not resolved, keeping the code flow", { candidates: ids.length });
  return { userId: null, possibleParticipantIds: ids.slice(0, MAX_POSSIBLE_PARTICIPANT_IDS) };
}

function lookUp(): LocalTeamsAccountIds {
  if (fullDiskAccessStatus() === "denied") {
    if (!deniedLogged) log.info("Teams", "no Full Disk Access, keeping the code flow");
    deniedLogged = true;
    return NONE;
  }
  const dir = oneAuthDirectory(process.platform);
  return dir ? readOneAuthAccountIds(dir) : NONE;
}

/** Asked whenever the state of Teams is shown, so what was found serves for a minute. */
export function getLocalTeamsAccountIds(): LocalTeamsAccountIds {
  if (!resolved || Date.now() - resolved.at >= RESOLVED_TTL_MS) resolved = { ids: lookUp(), at: Date.now() };
  return resolved.ids;
}
