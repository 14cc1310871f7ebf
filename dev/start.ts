import { spawn } from "node:child_process";
import { resolve } from "node:path";

/** Starts the built application. */
const root = resolve(import.meta.dirname, "..");
const child = spawn(process.execPath, [resolve(root, "dev/shell/electron.mjs"), root, ...process.argv.slice(2)], {
  stdio: "inherit",
  env: { VCA_ENV: "dev", ...process.env },
});
child.on("exit", (code) => process.exit(code ?? 1));
