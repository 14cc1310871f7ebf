import { readdirSync, readFileSync } from "node:fs";
import { dirname, join, relative, sep } from "node:path";

const IMPORT = /(?:from\s|import\s*\(?|@import)\s*["'](\.[^"'?]+)/g;

/** Which folders each folder of a side of the application imports, each with one file that does it. */
export type Imports = Map<string, Map<string, string>>;

/** Reads all imports between the folders below `root`: those of types, styles and pictures, too. */
export function readImports(root: string): Imports {
  const imports: Imports = new Map();
  const paths = readdirSync(root, { recursive: true, encoding: "utf8" }).map((path) => join(root, path));
  for (const file of paths.filter((path) => /\.(tsx?|css)$/.test(path) && !/\.test\.|\btesting\b/.test(path))) {
    const folder = folderOf(root, file);
    for (const [, path] of readFileSync(file, "utf8").matchAll(IMPORT)) {
      const target = folderOf(root, join(dirname(file), path!));
      // Files beside the folders stand on no floor of their own.
      if (target === folder || `${folder}${target}`.includes(".")) continue;
      if (!imports.has(folder)) imports.set(folder, new Map());
      imports.get(folder)!.set(target, relative(root, file));
    }
  }
  return imports;
}

const folderOf = (root: string, path: string) => relative(root, path).split(sep)[0]!;

/** A road that leads from a folder back to itself, as the files that pave it, or null. */
export function findCircle(imports: Imports): string[] | null {
  const done = new Set<string>();
  const walk = (folder: string, road: string[]): string[] | null => {
    if (road.includes(folder)) return [...road.slice(road.indexOf(folder)), folder];
    if (done.has(folder)) return null;
    for (const target of imports.get(folder)?.keys() ?? []) {
      const circle = walk(target, [...road, folder]);
      if (circle) return circle;
    }
    done.add(folder);
    return null;
  };
  for (const folder of imports.keys()) {
    const circle = walk(folder, []);
    if (circle)
      return circle.slice(1).map((target, at) => `${imports.get(circle[at]!)!.get(target)} imports ${target}`);
  }
  return null;
}
