// Plain JavaScript: it runs before anything is installed.
import { spawnSync } from "node:child_process";
import { copyFileSync, existsSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { canTryHelper } from "../../native/windows/AudioMute/build.mjs";

const root = join(dirname(fileURLToPath(import.meta.url)), "../..");
// Not the whole path: the shell below would cut it at its first space.
const bin = (name) => join("node_modules", ".bin", name);

function run(command, args, options = {}) {
  // What npm installs for Windows are scripts, and those start in a shell only.
  const shell = process.platform === "win32";
  const { status } = spawnSync(command, args, { cwd: root, stdio: "inherit", shell, ...options });
  if (status !== 0) process.exit(status ?? 1);
}

/** What is installed is told by a copy of its lock file: times would be wrong after a checkout or a copied folder. */
function installPackages() {
  const wanted = join(root, "package-lock.json");
  const installed = join(root, "node_modules/.installed-lock.json");
  if (existsSync(installed) && readFileSync(installed).equals(readFileSync(wanted))) return;
  run("npm", ["ci", "--loglevel", "error"]);
  copyFileSync(wanted, installed);
}

/** Page tests and the development shell need a Chromium; Debian has one in its packages. */
function installChromium() {
  if (process.env.CHROMIUM || ["/usr/bin/chromium", "/usr/bin/google-chrome"].some((path) => existsSync(path))) return;
  if (existsSync("/usr/bin/apt-get") && process.getuid?.() === 0) {
    const env = { ...process.env, DEBIAN_FRONTEND: "noninteractive" };
    run("apt-get", ["update", "-qq"], { env });
    run("apt-get", ["install", "-y", "-qq", "chromium"], { env, stdio: ["ignore", "ignore", "inherit"] });
    return;
  }
  console.error("No Chromium found: install your system's package `chromium`, or set CHROMIUM to its program.");
  process.exit(1);
}

/** Electron's package brings its program only when it is asked to. */
const hasElectron = () => existsSync(join(root, "node_modules/electron/path.txt"));

const tasks = {
  start: () => {
    if (!hasElectron()) installChromium();
    // Ctrl+C is for the application, which quits in order; the prompt returns when it has.
    process.on("SIGINT", () => {});
    run(bin("electron-vite"), ["build", "--logLevel", "warn"]);
    run(bin("tsx"), ["dev/start.ts", ...process.argv.slice(3)]);
  },
  test: () => {
    installChromium();
    if (!canTryHelper())
      console.log("Without MinGW and Wine the Windows helper is left out; only its stand-in is tested.");
    run("npm", ["run", "--silent", "types"]);
    run("npm", ["run", "--silent", "lint"]);
    run(bin("electron-vite"), ["build", "--logLevel", "warn"]);
    run(bin("vitest"), ["run", ...process.argv.slice(3)]);
  },
  package: () => {
    if (!hasElectron())
      console.log("Chromium's licences are missing in the acknowledgements: `npx install-electron` brings them.");
    // Without its helper an installed application could neither notice nor silence a meeting.
    const isForWindows = process.platform === "win32" || process.argv.includes("--win");
    if (isForWindows) run("node", ["native/windows/AudioMute/build.mjs"]);
    run(bin("electron-vite"), ["build", "--logLevel", "warn"]);
    run(bin("electron-builder"), ["--config", "electron-builder.config.ts", ...process.argv.slice(3)]);
  },
  bench: () => {
    installChromium();
    run(bin("electron-vite"), ["build", "--logLevel", "warn"]);
    run(bin("tsx"), ["dev/bench/run.ts", ...process.argv.slice(3)]);
  },
};

const task = tasks[process.argv[2]];
if (!task) {
  console.error(`usage: run.mjs ${Object.keys(tasks).join("|")}`);
  process.exit(2);
}
installPackages();
task();
