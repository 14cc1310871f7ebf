#!/usr/bin/env node
// Stands in for Electron's own program: electron.mjs [switches] APPLICATION [arguments].
// Plain JavaScript, because it has the TypeScript beside it bundled first.
import { readFileSync, statSync } from "node:fs";
import Module, { register } from "node:module";
import { dirname, join, resolve } from "node:path";
import { pathToFileURL } from "node:url";
import { bundleWhenStale } from "./bundle.mjs";

const argv = process.argv.slice(2);
const at = argv.findIndex((argument) => !argument.startsWith("-"));
const application = argv[at];
if (!application) {
  console.error("usage: electron.mjs [switches] APPLICATION [arguments]");
  process.exit(2);
}

const address = pathToFileURL((await bundleWhenStale()).electron).href;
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
