import { DEEPLINK_SCHEME } from "../deeplink/links";

/** What a developer asked of this run on its command line. */
export interface DeveloperSwitches {
  /** A recorded meeting to play instead of a real one. */
  replay: string | null;
  /** A folder for recordings of the voice backend's messages. */
  recordDir: string | null;
}

export function hasSwitch(name: string, args = process.argv): boolean {
  return findSwitch(name, args) !== null;
}

/** Raises what is wrong with the switches, in words for the error box. */
export function readDeveloperSwitches(isPackaged: boolean, args = process.argv): DeveloperSwitches {
  const replay = devOnlyFlag("replay", isPackaged, args);
  const recordDir = devOnlyFlag("record-dir", isPackaged, args);
  if (replay !== null && recordDir !== null) throw new Error("--record-dir cannot be combined with --replay");
  return { replay, recordDir };
}

function devOnlyFlag(name: string, isPackaged: boolean, args: readonly string[]): string | null {
  const value = findSwitch(name, args);
  if (value === "") throw new Error(`--${name} requires a path`);
  if (value !== null && isPackaged) throw new Error(`--${name} is only available in development builds`);
  return value;
}

/** The command line without a link. What follows a link came with it: it is data, whatever it looks like. */
export function ownArguments(args: readonly string[]): readonly string[] {
  const end = args.findIndex((arg) => arg === "--" || arg.toLowerCase().startsWith(`${DEEPLINK_SCHEME}:`));
  return end < 0 ? args : args.slice(0, end);
}

/** The value of `--name=value` or `--name value`, empty when there is none, or null without the switch. */
function findSwitch(name: string, args: readonly string[]): string | null {
  const own = ownArguments(args);
  const at = own.findIndex((arg) => arg === `--${name}` || arg.startsWith(`--${name}=`));
  const found = own[at];
  if (found === undefined) return null;
  if (found.includes("=")) return found.slice(found.indexOf("=") + 1);
  const next = own[at + 1];
  return next === undefined || next.startsWith("--") ? "" : next;
}
