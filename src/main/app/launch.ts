import { app } from "electron";
import { messageOf } from "../../common/logging";
import { enableRecording, loadReplay } from "../replay";
import { hasSwitch, readDeveloperSwitches } from "./switches";

/** What this run was started for. */
export interface Launch {
  /** Whether a replay was asked for, even one that can't be loaded. Such a run reports nothing to anybody. */
  replayRequested: boolean;
  /** Why the application can't start as asked, in words for the user. */
  startupError: string | null;
}

const launch: Launch = { replayRequested: false, startupError: null };

export const getLaunch = (): Readonly<Launch> => launch;

export function readLaunch(): void {
  launch.replayRequested = hasSwitch("replay");
  try {
    const { replay, recordDir } = readDeveloperSwitches(app.isPackaged);
    if (replay !== null) loadReplay(replay);
    if (recordDir !== null) enableRecording(recordDir);
  } catch (err) {
    launch.startupError = messageOf(err);
  }
}
