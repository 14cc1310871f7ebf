import type { Computer } from "../computer";
import { answer, refuse } from "./answer";

/** Runs one script only: the one that reads a browser's address bar, whose first line names the browser's process. */
export async function runPowerShell(computer: Computer, args: string[]): Promise<void> {
  const script = args[args.indexOf("-Command") + 1] ?? "";
  const browser = /^\s*\$\w+\s*=\s*'([^']*)'/.exec(script)?.[1];
  if (!args.includes("-Command") || !browser) refuse("The script's first line names no process in single quotes.");
  await answer(computer, "powershell", () => {
    const [address] = computer.state.applications[browser]?.tabs ?? [];
    return ["GAC    Version", "", ...(address ? [address] : []), "done", ""].join("\r\n");
  });
}
