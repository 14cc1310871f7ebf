import { join } from "node:path";
import { expect, test } from "vitest";
import { acknowledgementsPage, shippedPackages } from "./acknowledgements";

test("everything that ships is named with its licence, tools that only build are not", () => {
  const packages = shippedPackages(join(import.meta.dirname, "../.."));
  const names = packages.map(({ name }) => name);
  expect(names).toEqual(
    expect.arrayContaining(["react", "radix-ui", "opus-decoder", "lucide-static", "@fontsource/roboto"]),
  );
  expect(names).not.toContain("vitest");
  expect(packages.filter(({ texts }) => texts.join("").length < 20)).toEqual([]);
  expect(packages.find(({ name }) => name === "opus-decoder")?.texts.join()).toContain("Xiph.Org");
});

test("a licence text can't break out of the page", () => {
  const page = acknowledgementsPage([
    { name: "a", version: "1", license: "MIT", homepage: "http://a.example", texts: ["<script>alert(1)</script>"] },
  ]);
  expect(page).toContain("&lt;script&gt;alert(1)&lt;/script&gt;");
  expect(page).not.toContain("http://a.example");
});
