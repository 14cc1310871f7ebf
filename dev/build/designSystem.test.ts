import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { expect, test } from "vitest";
import { tokenStyleSheet } from "../../src/renderer/design-system/tokens/styleSheet";

const renderer = join(import.meta.dirname, "../../src/renderer");

test("every token that a page or a component names is defined", () => {
  const sheet = tokenStyleSheet();
  const defined = new Set(sheet.match(/--oui-[\w-]+(?=:)/g));
  const sources = readdirSync(renderer, { recursive: true, encoding: "utf8" }).filter((file) =>
    /\.(css|tsx?)$/.test(file),
  );
  const named = sources.flatMap((file) => {
    const text = readFileSync(join(renderer, file), "utf8");
    // With a fallback the name is a setting that may be absent.
    return [...text.matchAll(/var\((--oui-[\w-]+)\)/g)].map(([, name]) => `${file}: ${name}`);
  });
  const undefinedNames = [...named, ...(sheet.match(/(?<=var\()--oui-[\w-]+/g) ?? [])].filter(
    (entry) => !defined.has(entry.split(": ").at(-1)!),
  );
  expect(undefinedNames).toEqual([]);
});
