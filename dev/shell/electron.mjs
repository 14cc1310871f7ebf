#!/usr/bin/env node
// Stands in for Electron's own program: electron.mjs [switches] APPLICATION [arguments].
// Plain JavaScript, because it bundles the TypeScript beside it when that has changed.
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, statSync } from "node:fs";
import Module, { register } from "node:module";
import { dirname, join, resolve } from "node:path";
import { fileURLToPath, pathToFileURL } from "node:url";

const here = dirname(fileURLToPath(import.meta.url));
const bundle = join(here, "../../out/shell/electron.js");

async function bundleWhenStale() {
  const sources = readdirSync(here).filter((name) => name.endsWith(".ts") && !name.endsWith(".test.ts"));
  const changed = Math.max(...sources.map((name) => statSync(join(here, name)).mtimeMs));
  if (existsSync(bundle) && statSync(bundle).mtimeMs > changed) return;
  const { buildSync } = await import("esbuild");
  mkdirSync(dirname(bundle), { recursive: true });
  // Written aside and renamed: several instances may start at once.
  const outfile = `${bundle}.${process.pid}`;
  buildSync({
    entryPoints: [join(here, "electron.ts")],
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

const argv = process.argv.slice(2);
const at = argv.findIndex((argument) => !argument.startsWith("-"));
const application = argv[at];
if (!application) {
  console.error("usage: electron.mjs [switches] APPLICATION [arguments]");
  process.exit(2);
}
await bundleWhenStale();

const address = pathToFileURL(bundle).href;
const electron = await import(address);
const names = /^electron(\/(main|common))?$/;
const hook = `export const resolve = (name, context, next) =>
  ${names}.test(name) ? { url: ${JSON.stringify(address)}, shortCircuit: true } : next(name, context);`;
register(`data:text/javascript,${encodeURIComponent(hook)}`);
const load = Module._load;
Module._load = (name, ...rest) => (names.test(name) ? electron : load(name, ...rest));

const folder = resolve(application);
const isFolder = statSync(folder).isDirectory();
const root = isFolder ? folder : dirname(folder);
const manifest = isFolder ? JSON.parse(readFileSync(join(root, "package.json"), "utf8")) : {};
// Only what stands before the application's name is meant for the browser.
await electron.developmentShell.launch(root, isFolder ? resolve(root, manifest.main) : folder, argv.slice(0, at));
