/*
 * Reads Linux's `/proc` to find a process with its descendants, and adds up their proportional
 * memory.
 */
import { readdirSync, readFileSync } from "node:fs";

const MEBIBYTE = 1024;

interface ProcessMemory {
  command: string;
  mebibytes: number;
}

/** A process and all it has started; what several of them share counts once. */
export function processesOf(pid: number): ProcessMemory[] {
  const read = (id: number, file: string) => {
    try {
      return readFileSync(`/proc/${id}/${file}`, "utf8");
    } catch {
      // A process may end after it was listed; it then counts with no memory.
      return "";
    }
  };
  const parents = new Map<number, number>();
  for (const name of readdirSync("/proc").filter((name) => /^\d+$/.test(name))) {
    // The name may hold spaces and brackets, so fields count from the last ") ": "7 (a) b) S 3"
    // gives parent 3. An empty text gives NaN, which ends the climb in `belongs`.
    parents.set(Number(name), Number(read(Number(name), "stat").split(") ").at(-1)!.split(" ")[1]));
  }
  const belongs = (id: number | undefined): boolean => id === pid || (!!id && belongs(parents.get(id)));
  return [...parents.keys()].filter(belongs).map((id) => ({
    command: read(id, "cmdline"),
    mebibytes: Number(read(id, "smaps_rollup").match(/^Pss:\s+(\d+)/m)?.[1] ?? 0) / MEBIBYTE,
  }));
}

export const sumOf = (processes: ProcessMemory[]) => processes.reduce((sum, { mebibytes }) => sum + mebibytes, 0);
