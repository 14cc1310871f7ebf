import { readdirSync } from "node:fs";
import { pathToFileURL } from "node:url";
import type { Figure } from "./figure";

/** Runs every `*.bench.ts` of this folder, or those whose names begin with an argument, and prints their figures. */
const wanted = process.argv.slice(2);
const files = readdirSync(import.meta.dirname)
  .filter((file) => file.endsWith(".bench.ts"))
  .filter((file) => wanted.length === 0 || wanted.some((name) => file.startsWith(name)))
  .sort();

const print = (name: string, measured: string, budget: string, ratio: string) =>
  console.log(`${name.padEnd(54)}  ${measured.padEnd(12)}  ${budget.padEnd(9)}  ${ratio}`.trimEnd());

/** All of them take some minutes: who waits at a terminal sees what for. */
function showProgress(text: string): void {
  if (process.stdout.isTTY) process.stdout.write(`\r\x1b[K${text}`);
}

print("figure", "measured", "budget", "ratio");
for (const file of files) {
  showProgress(`(measuring: ${file.replace(".bench.ts", "")})`);
  const { default: measure } = (await import(pathToFileURL(`${import.meta.dirname}/${file}`).href)) as {
    default: () => Promise<Figure[]>;
  };
  const figures = await measure();
  showProgress("");
  for (const { name, value, unit, budget } of figures) {
    const show = (n: number) => `${Number(n.toPrecision(3))} ${unit}`;
    print(name, show(value), budget ? show(budget) : "", budget ? (value / budget).toFixed(2) : "");
  }
}
