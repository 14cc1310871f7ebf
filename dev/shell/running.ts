import { readFileSync } from "node:fs";

/** Whether a process still does anything; one that has ended may keep its number until somebody asks how it went. */
export function isRunning(pid: number): boolean {
  try {
    process.kill(pid, 0);
  } catch {
    return false;
  }
  try {
    const [state] = readFileSync(`/proc/${pid}/stat`, "utf8").split(") ").at(-1)!;
    return state !== "Z";
  } catch {
    // Only Linux tells.
    return true;
  }
}
