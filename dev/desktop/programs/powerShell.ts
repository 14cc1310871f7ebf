import type { Computer } from "../computer";
import { answer, refuse } from "./answer";

/** Runs two scripts only: the one that reads a browser's address bar, and the one that reads a file's signature. */
export async function runPowerShell(computer: Computer, args: string[]): Promise<void> {
  const script = args[args.indexOf("-Command") + 1] ?? "";
  const reply = args.includes("-Command") && (signature(script) ?? addressBar(computer, script));
  if (!reply) refuse("The script names neither a process in its first line nor a signed file, in single quotes.");
  await answer(computer, "powershell", () => reply);
}

function addressBar(computer: Computer, script: string): string | undefined {
  const browser = /^\s*\$\w+\s*=\s*'([^']*)'/.exec(script)?.[1];
  if (!browser) return undefined;
  const [address] = computer.state.applications[browser]?.tabs ?? [];
  return ["GAC    Version", "", ...(address ? [address] : []), "done", ""].join("\r\n");
}

/** Every file carries a valid signature. */
function signature(script: string): string | undefined {
  const file = /Get-AuthenticodeSignature -LiteralPath '((?:[^']|'')+)' \| ConvertTo-Json/.exec(script)?.[1];
  return file && JSON.stringify({ SignerCertificate: { Subject: "CN=Orvel, O=Orvel" }, Path: file, Status: 0 });
}
