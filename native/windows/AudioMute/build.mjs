// Builds the Windows helper with MinGW, on any system.
import { spawnSync } from "node:child_process";
import { mkdirSync, readdirSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";

const here = dirname(fileURLToPath(import.meta.url));
const WINDOWS_SESSIONS = "wasapi.c";
// Without -mwindows a console window would flash up at every start, which is every ten seconds.
const FLAGS = [
  "-municode",
  "-mwindows",
  "-O2",
  "-s",
  "-Wall",
  "-Wextra",
  "-Werror",
  "-DUNICODE",
  "-D_WIN32_WINNT=0x0A00",
];

/** Whether the helper can be built here, and run outside Windows. */
export const canTryHelper = () =>
  ["x86_64-w64-mingw32-gcc", "wine"].every((program) => !spawnSync(program, ["--version"]).error);

export function compile(sources, program) {
  mkdirSync(dirname(program), { recursive: true });
  const files = sources.map((name) => join(here, name));
  const { error, status } = spawnSync("x86_64-w64-mingw32-gcc", [...FLAGS, ...files, "-o", program, "-lole32"], {
    stdio: "inherit",
  });
  if (error) throw new Error("The compiler is missing: install the package gcc-mingw-w64-x86-64.", { cause: error });
  if (status !== 0) throw new Error(`${program} could not be built`);
}

/** `sessions` is the file that finds what plays on the computer. */
export function buildHelper(program, sessions = WINDOWS_SESSIONS) {
  const sources = readdirSync(here).filter((name) => name.endsWith(".c") && name !== WINDOWS_SESSIONS);
  compile([...sources, sessions], program);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) buildHelper(join(here, "bin/publish/AudioMute.exe"));
