import { existsSync } from "node:fs";
import { Computer } from "../computer";
import type { Run } from "../state";
import { runHelper } from "./helper";
import { runLogTool } from "./logTool";
import { runPowerShell } from "./powerShell";
import { runTaskKill } from "./taskKill";

/** Stands in for the system's programs: index.js PROGRAM [arguments], on the computer whose folder the variable names. */
const [program, ...args] = process.argv.slice(2) as [Run["program"], ...string[]];
const folder = process.env.PRETEND_COMPUTER!;
// The test that started this is over, and has tidied up.
if (!existsSync(folder)) process.exit();
const computer = new Computer(folder);
computer.note({ program, args, pid: process.pid });

// Whatever hangs or streams ends with a test that was killed.
const parent = process.ppid;
setInterval(() => process.ppid === parent || process.exit(), 5000).unref();

const programs: Record<Run["program"], (computer: Computer, args: string[]) => Promise<void>> = {
  AudioMute: runHelper("windows"),
  SoundWarden: runHelper("mac"),
  log: runLogTool,
  powershell: runPowerShell,
  taskkill: runTaskKill,
};
await programs[program](computer, args);
