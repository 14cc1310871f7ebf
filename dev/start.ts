import { spawn } from "node:child_process";
import { resolve } from "node:path";
import { DEMO_MEETING, startServices } from "./services";

/** Starts the built application, and the online services that it talks to. */
const root = resolve(import.meta.dirname, "..");
const services = await startServices({
  conversation: true,
  chat: (line) => console.log(`In the meeting's chat: ${line}`),
});
console.log(`A meeting to join, where two people talk: ${DEMO_MEETING}`);

const shell = resolve(root, "dev/shell/electron.mjs");
const child = spawn(process.execPath, [shell, ...services.launch.args, root, ...process.argv.slice(2)], {
  stdio: "inherit",
  env: { VCA_ENV: "dev", ...process.env, ...services.launch.env },
});
child.on("exit", async (code) => {
  await services.close();
  process.exit(code ?? 1);
});
