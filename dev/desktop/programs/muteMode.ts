import { createInterface } from "node:readline";
import { setTimeout as wait } from "node:timers/promises";
import type { Computer } from "../computer";
import type { ComputerState } from "../state";
import { answer, forever } from "./answer";

const scan = { devicesScanned: 2, devicesFailed: 0 };

/** Mutes a target until "unmute", or the end of the input, comes. */
export async function mute(computer: Computer, system: "mac" | "windows", targets: string[]): Promise<void> {
  const { state } = computer;
  const muted = audibleTargets(state, targets);
  const error = failure(state, system, targets, muted);
  if (error) {
    await answer(computer, "mute", () => `${JSON.stringify({ ...error, ...scan })}\n`);
    process.exit(1);
  }
  // Set back also where the state has another answer in place of this one.
  process.on("exit", () => {
    // Only Windows remembers what has ended while it was muted.
    if (system === "mac") computer.mute(process.pid, []);
    computer.unmute(process.pid);
  });
  process.on("SIGTERM", () => process.exit());
  await answer(computer, "mute", () => {
    computer.mute(process.pid, muted);
    const sessions = { sessions: muted.length, sessionsMatched: muted.length };
    return `${JSON.stringify({ status: "muted", deviceIds: ["speakers"], ...sessions, ...scan })}\n`;
  });
  await untilUnmute(state.faults.mute?.onceMuted);
  process.exit(0);
}

const isSame = (a: string) => (b: string) => a.toLowerCase() === b.toLowerCase();

function audibleTargets({ applications }: ComputerState, targets: string[]): string[] {
  if (targets[0] === "--system") return ["--system"];
  return Object.keys(applications).filter((name) => applications[name]!.audible && targets.some(isSame(name)));
}

function failure({ applications, permissions }: ComputerState, system: string, targets: string[], muted: string[]) {
  if (system === "mac" && permissions.audioCapture !== "granted") {
    return { error: "The recording of system audio is not allowed", errorCode: "permission_required" };
  }
  if (muted.length > 0) return null;
  const isRunning = Object.keys(applications).some((name) => targets.some(isSame(name)));
  return { error: `${isRunning ? "No active audio session for" : "Process not found:"} ${targets[0]}` };
}

async function untilUnmute(fault?: "deaf" | "closes input" | "crashes"): Promise<void> {
  if (fault === "deaf") await forever();
  if (fault === "crashes") process.kill(process.pid, "SIGKILL");
  if (fault === "closes input") {
    process.stdin.destroy();
    await forever();
  }
  const parent = process.ppid;
  for await (const line of createInterface({ input: process.stdin })) if (line.trim() === "unmute") return;
  if (process.env.PRETEND_BOUND) await endWith(parent);
}

/** Where the application has ended, nothing bound to it gets a chance to tidy up. */
async function endWith(parent: number): Promise<void> {
  await wait(50);
  if (process.ppid !== parent) process.kill(process.pid, "SIGKILL");
}
