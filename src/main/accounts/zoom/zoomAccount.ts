import { existsSync, readdirSync } from "node:fs";
import { homedir } from "node:os";
import { join } from "node:path";
import { INITIAL_ZOOM_STATE, type ZoomAccountState } from "../../../common/accounts";
import { ZOOM_JOIN_HOST } from "../../../common/meetingLinks/hosts";
import { log } from "../../logging/log";
import { fullDiskAccessStatus } from "../../permissions/fullDiskAccess";
import { MAX_POSSIBLE_PARTICIPANT_IDS } from "../microsoft/localAccountIds";

const ZOOM_STATE_REFRESH_MS = 60_000;
const ACCOUNT_ID = /^[\w-]{22}$/;

let deniedLogged = false;

/** Who is signed in to Zoom on this computer: with one account, its meetings can be joined as that person. */
export function getZoomState(): ZoomAccountState {
  if (fullDiskAccessStatus() === "denied") {
    if (!deniedLogged) log.info("Zoom", "no Full Disk Access, keeping the code flow");
    deniedLogged = true;
    return INITIAL_ZOOM_STATE;
  }
  const dir = zoomDataDirectory();
  return dir ? readZoomAccountState(dir) : INITIAL_ZOOM_STATE;
}

/** Tells whenever somebody else is signed in to Zoom, for as long as the application runs. */
export function followZoomAccount(onChanged: (state: ZoomAccountState) => void): void {
  let last = getZoomState();
  setInterval(() => {
    const state = getZoomState();
    if (JSON.stringify(state) === JSON.stringify(last)) return;
    last = state;
    const { userId, possibleParticipantIds } = state;
    log.info("Zoom", "local account state changed", {
      resolved: userId !== null,
      candidates: possibleParticipantIds.length,
    });
    onChanged(state);
  }, ZOOM_STATE_REFRESH_MS);
}

function zoomDataDirectory(): string | null {
  if (process.platform === "darwin") return join(homedir(), "Library/Application Support", ZOOM_JOIN_HOST, "data");
  const { APPDATA } = process.env;
  return process.platform === "win32" && APPDATA ? join(APPDATA, "Zoom", "data") : null;
}

function readZoomAccountState(dir: string): ZoomAccountState {
  const ids = readZoomAccountIds(dir);
  const [userId] = ids;
  if (userId && ids.length === 1) {
    const fields = { userIdPrefix: userId.slice(0, 8) };
    log.debug("Zoom", "participant id will come from the local account cache", fields);
    return { userId, possibleParticipantIds: [] };
  }
  log.debug("Zoom", "local account id not resolved, keeping the code flow", { candidates: ids.length });
  return { userId: null, possibleParticipantIds: ids.slice(0, MAX_POSSIBLE_PARTICIPANT_IDS) };
}

/** Zoom keeps a folder for each account, and one for its chats. A folder without the second belongs to no account. */
function readZoomAccountIds(dir: string): string[] {
  if (!existsSync(dir)) {
    log.debug("Zoom", "no local account cache, keeping the code flow", { dir });
    return [];
  }
  try {
    const folders = readdirSync(dir, { withFileTypes: true }).filter((entry) => entry.isDirectory());
    const names = new Set(folders.map(({ name }) => name));
    const isAccount = (name: string) =>
      ACCOUNT_ID.test(name) && names.has(`${name.toLowerCase()}@xmpp.${ZOOM_JOIN_HOST}`);
    return [...names].filter(isAccount).sort();
  } catch (err) {
    log.debug("Zoom", "local account id read failed, keeping the code flow", { err });
    return [];
  }
}
