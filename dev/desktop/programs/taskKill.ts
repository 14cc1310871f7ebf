import type { Computer } from "../computer";
import { answer, refuse } from "./answer";

/** Windows' `taskkill`. The ended process gets no chance to tidy up. */
export async function runTaskKill(computer: Computer, args: string[]): Promise<void> {
  const given = args.map((argument) => argument.toUpperCase());
  const pid = Number(given[given.indexOf("/PID") + 1]);
  if (!given.includes("/PID") || !pid) refuse("ERROR: Invalid syntax.");
  if (!given.includes("/F")) refuse("ERROR: This process can only be terminated forcefully (with /F option).");
  await answer(computer, "taskkill", () => {
    process.kill(pid, "SIGKILL");
    return `SUCCESS: The process with PID ${pid} has been terminated.\r\n`;
  });
}
