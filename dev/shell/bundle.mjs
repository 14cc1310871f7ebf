import { existsSync, mkdirSync, readdirSync, renameSync, statSync } from "node:fs";
import { join } from "node:path";
import { fileURLToPath } from "node:url";

const dev = fileURLToPath(new URL("..", import.meta.url));
const out = join(dev, "../out/shell");

/** The shell and the programs of its pretend computer, each in one file of plain JavaScript. */
const bundles = { electron: join(out, "electron.js"), programs: join(out, "programs.js") };
const entries = { electron: join(dev, "shell/electron.ts"), programs: join(dev, "desktop/programs/index.ts") };
const folders = ["shell", "desktop", "desktop/programs"].map((name) => join(dev, name));

const changedAt = (folder) =>
  readdirSync(folder)
    .filter((name) => name.endsWith(".ts") && !name.endsWith(".test.ts"))
    .map((name) => statSync(join(folder, name)).mtimeMs);

/** Bundles what has changed; answers where the bundles are. */
export async function bundleWhenStale() {
  const changed = Math.max(...folders.flatMap(changedAt));
  const isFresh = (file) => existsSync(file) && statSync(file).mtimeMs > changed;
  if (Object.values(bundles).every(isFresh)) return bundles;
  const { buildSync } = await import("esbuild");
  mkdirSync(out, { recursive: true });
  for (const [name, bundle] of Object.entries(bundles)) {
    // Written aside and renamed: several instances may start at once.
    const outfile = `${bundle}.${process.pid}`;
    buildSync({
      entryPoints: [entries[name]],
      outfile,
      bundle: true,
      platform: "node",
      format: "esm",
      target: "node20",
      logLevel: "warning",
      banner: { js: 'import { createRequire } from "node:module"; const require = createRequire(import.meta.url);' },
    });
    renameSync(outfile, bundle);
  }
  return bundles;
}
