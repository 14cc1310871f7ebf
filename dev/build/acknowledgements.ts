import { copyFileSync, existsSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import type { Plugin } from "vite";

/** Packages that are needed for building only, and yet leave something of theirs in the application. */
const shippedByBuild = ["electron", "lucide-static", "@fontsource/inter", "@fontsource/roboto", "tailwindcss", "zod"];

export interface ShippedPackage {
  name: string;
  version: string;
  license: string;
  homepage?: string;
  /** The licence files of the package, in full. */
  texts: string[];
}

/** Writes `resources/acknowledgements.html`, the page that names what the application is made of. */
export function acknowledgements(root: string): Plugin {
  return {
    name: "acknowledgements",
    buildStart() {
      const page = acknowledgementsPage(shippedPackages(root), bringEngineLicences(root));
      writeFileSync(join(root, "resources/acknowledgements.html"), page);
    },
  };
}

const ENGINE_LICENCES = "LICENSES.chromium.html";

/** The page engine's licences lie beside Electron's program, which not every machine has. */
function bringEngineLicences(root: string): boolean {
  const file = join(root, "node_modules/electron/dist", ENGINE_LICENCES);
  if (existsSync(file)) copyFileSync(file, join(root, "resources", ENGINE_LICENCES));
  return existsSync(file);
}

export function shippedPackages(root: string): ShippedPackage[] {
  const lock = JSON.parse(readFileSync(join(root, "package-lock.json"), "utf8")) as {
    packages: Record<string, { dev?: boolean; devOptional?: boolean }>;
  };
  const folders = Object.entries(lock.packages)
    .filter(([folder, { dev, devOptional }]) =>
      dev || devOptional
        ? shippedByBuild.includes(folder.slice("node_modules/".length))
        : folder && !/@types/.test(folder),
    )
    .map(([folder]) => join(root, folder))
    .filter(existsSync);
  // One version of a package may be installed in several places.
  const packages = new Map(
    folders.map((folder) => readPackage(root, folder)).map((one) => [`${one.name} ${one.version}`, one]),
  );
  return [...packages.values()].sort((a, b) => a.name.localeCompare(b.name));
}

function readPackage(root: string, folder: string): ShippedPackage {
  const { name, version, license, homepage, author } = JSON.parse(readFileSync(join(folder, "package.json"), "utf8"));
  const files = readdirSync(folder).filter((file) => /^(licen[cs]e|copying|notice)([.-]|$)/i.test(file));
  const texts = files.map((file) => readFileSync(join(folder, file), "utf8").trim());
  if (texts.length === 0)
    texts.push(`Copyright ${author?.name ?? author ?? `the authors of ${name}`}. Licence: ${license}.`);
  // The codec is compiled into this package, which brings no licence file for it.
  if (name === "opus-decoder") texts.push(readFileSync(join(root, "dev/build/licences/libopus.txt"), "utf8"));
  return { name, version, license, homepage, texts };
}

export function acknowledgementsPage(packages: ShippedPackage[], withEngine = false): string {
  const engine = withEngine ? `<p><a href="${ENGINE_LICENCES}" target="_blank">Chromium</a></p>` : "";
  const entries = packages.map(({ name, version, license, homepage, texts }) => {
    const link = homepage?.startsWith("https:")
      ? `<p><a href="${asHtml(homepage)}" target="_blank">${asHtml(homepage)}</a></p>`
      : "";
    const body = texts.map((text) => `<pre>${asHtml(text)}</pre>`).join("");
    return `<details><summary>${asHtml(name)} <small>${asHtml(`${version}, ${license}`)}</small></summary>${link}${body}</details>`;
  });
  return `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<title>Acknowledgements</title>
<style>
:root { color-scheme: light dark; font: 0.875rem/1.5 system-ui, sans-serif; }
body { max-width: 42rem; margin: 0 auto; padding: 2rem 1.5rem; color: light-dark(#292929, #f5f5f5); background: light-dark(#fff, #191919); }
h1 { margin: 0 0 0.5rem; font-size: 1.5rem; line-height: 1.75rem; }
h1 + p { margin: 0 0 1.5rem; }
details { border-top: 1px solid light-dark(#e5e5e5, #555); }
summary { padding: 0.5rem 0; font-weight: 600; cursor: pointer; }
small { font-size: 0.75rem; font-weight: 400; }
small, h1 + p { color: light-dark(#6f6f6f, #ababab); }
a { color: light-dark(#0070c9, #60afff); }
pre { padding: 1rem; overflow: auto; font: 0.75rem/1.5 ui-monospace, monospace; white-space: pre-wrap; background: light-dark(#f5f5f5, #292929); border-radius: 0.5rem; }
</style>
</head>
<body>
<h1>Acknowledgements</h1>
<p>This application contains the work of many people. Here are the components it is made of, with their licences.</p>
${engine}${entries.join("\n")}
</body>
</html>
`;
}

const asHtml = (text: string) =>
  text.replaceAll("&", "&amp;").replaceAll("<", "&lt;").replaceAll(">", "&gt;").replaceAll('"', "&quot;");
