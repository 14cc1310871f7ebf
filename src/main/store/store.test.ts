import { mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { app } from "electron";
import { expect, test } from "vitest";
import { jsonFile, writeFileAtomicSync } from "./index";

const folder = app.getPath("userData");
const file = (name: string) => join(folder, `${name}.json`);

test("a record is kept whole, with keys taken literally", () => {
  expect(jsonFile.read("prefs")).toEqual({});
  jsonFile.write("prefs", { old: 1 });
  jsonFile.write("prefs", { "account.7": { id: null } });
  expect(jsonFile.read("prefs")).toEqual({ "account.7": { id: null } });
  jsonFile.clear("prefs");
  expect(JSON.parse(readFileSync(file("prefs"), "utf8"))).toEqual({});
});

test.each(["{", "", "[1]", "null", '"text"'])(
  "a file holding %j reads as empty and the next write mends it",
  (text) => {
    writeFileSync(file("damaged"), text);
    expect(jsonFile.read("damaged")).toEqual({});
    jsonFile.write("damaged", { whole: true });
    expect(jsonFile.read("damaged")).toEqual({ whole: true });
  },
);

test("an atomic write replaces a leftover of a broken-off one and keeps the file private", () => {
  const path = join(folder, "history");
  writeFileSync(`${path}.tmp`, "half a rec");
  writeFileAtomicSync(path, "whole");
  expect(readFileSync(path, "utf8")).toBe("whole");
  expect(statSync(path).mode & 0o777).toBe(0o600);
  expect(readdirSync(folder)).not.toContain("history.tmp");
});

test("a write that cannot begin leaves the old content", () => {
  const path = join(folder, "kept");
  writeFileAtomicSync(path, "old");
  mkdirSync(`${path}.tmp`);
  expect(() => writeFileAtomicSync(path, "new")).toThrow();
  expect(readFileSync(path, "utf8")).toBe("old");
  rmSync(`${path}.tmp`, { recursive: true });
});
