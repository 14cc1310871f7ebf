import { homedir, tmpdir, userInfo } from "node:os";
import { join } from "node:path";
import { Computer } from "../desktop/computer";
import { replacePrograms } from "../desktop/replace";
import { machine, options } from "./options";
import { machineChanges } from "./system";

/** Everything around the application: other programs, the microphone, what is muted. */
export const computer = new Computer(options.computer ?? join(tmpdir(), `orvel-computer-${userInfo().uid}`));

const AUDIO_CAPTURE = { granted: "granted", denied: "denied", restricted: "denied" } as const;

/** The programs outside this process ask the computer's state for them. */
function copyPermissions(): void {
  const screen = machine.mediaAccess.screen as keyof typeof AUDIO_CAPTURE;
  const audioCapture = AUDIO_CAPTURE[screen] ?? "undetermined";
  const { accessibilityTrusted: accessibility, fullDiskAccess } = machine;
  computer.change({ permissions: { accessibility, audioCapture, fullDiskAccess } });
}

/** Before the application loads: its modules take hold of Node's functions then. */
export function startComputer(): void {
  copyPermissions();
  machineChanges.on("change", copyPermissions);
  replacePrograms(() => computer);
  // Windows always names these two.
  if (process.platform !== "win32") return;
  process.env.APPDATA ??= join(homedir(), "AppData/Roaming");
  process.env.LOCALAPPDATA ??= join(homedir(), "AppData/Local");
}
