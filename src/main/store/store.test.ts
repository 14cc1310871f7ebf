import fs, { mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { app } from "electron";
import { expect, onTestFinished, test, vi } from "vitest";
import { fsImpl, jsonFile, writeFileAtomicSync } from "./index";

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

/** Another program holds every file for so many milliseconds. */
function hold(duration: number, code: string): void {
  const freeAt = performance.now() + duration;
  const rename = vi.spyOn(fsImpl, "renameSync").mockImplementation((from, to) => {
    if (performance.now() < freeAt) throw Object.assign(new Error(code), { code });
    fs.renameSync(from, to);
  });
  onTestFinished(() => rename.mockRestore());
}

test.each(["EPERM", "EACCES", "EBUSY"])("a file that a virus scanner holds for a moment is replaced (%s)", (code) => {
  const path = join(folder, "scanned");
  writeFileAtomicSync(path, "old");
  hold(250, code);
  writeFileAtomicSync(path, "new");
  expect(readFileSync(path, "utf8")).toBe("new");
});

test("a file that stays held is not waited for without end", () => {
  hold(10_000, "EPERM");
  expect(() => writeFileAtomicSync(join(folder, "held"), "new")).toThrow("EPERM");
});

test("a new file is on the disk before it gets its name, or a power cut could empty it", () => {
  const flush = vi.spyOn(fs, "fsyncSync");
  const rename = vi.spyOn(fsImpl, "renameSync");
  writeFileAtomicSync(join(folder, "flushed"), "whole");
  expect(flush).toHaveBeenCalledBefore(rename);
  flush.mockRestore();
  rename.mockRestore();
});
