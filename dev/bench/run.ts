import { readdirSync } from "node:fs";
import { pathToFileURL } from "node:url";
import type { Figure } from "./figure";

/** Runs every `*.bench.ts` of this folder, or those whose names begin with an argument, and prints their figures. */
const wanted = process.argv.slice(2);
const files = readdirSync(import.meta.dirname)
  .filter((file) => file.endsWith(".bench.ts"))
  .filter((file) => wanted.length === 0 || wanted.some((name) => file.startsWith(name)))
  .sort();

const rows: string[][] = [["figure", "measured", "budget", "ratio"]];
for (const file of files) {
  const { default: measure } = (await import(pathToFileURL(`${import.meta.dirname}/${file}`).href)) as {
    default: () => Promise<Figure[]>;
  };
  for (const { name, value, unit, budget } of await measure()) {
    const show = (n: number) => `${Number(n.toPrecision(3))} ${unit}`;
    rows.push([name, show(value), budget ? show(budget) : "", budget ? (value / budget).toFixed(2) : ""]);
  }
}

const widths = rows[0]!.map((_, column) => Math.max(...rows.map((row) => row[column]!.length)));
for (const row of rows)
  console.log(
    row
      .map((cell, column) => cell.padEnd(widths[column]!))
      .join("  ")
      .trimEnd(),
  );
