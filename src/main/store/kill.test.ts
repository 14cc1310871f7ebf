/*
 * Starts real writer processes, kills them with SIGKILL at random moments and then parses the
 * files they were replacing. The writer is bundled from a source text and switches between short
 * and long records, so old and new content differ in size. Several loops run side by side, each in
 * a folder that its successive writers share, so a new writer also has to cope with what a killed
 * one left.
 */
import { spawn } from "node:child_process";
import { mkdtempSync, readdirSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { buildSync } from "esbuild";
import { afterAll, expect, test } from "vitest";

/**
 * Shared among the loops: 100 / 4 gives each of them 25 kills.
 */
const KILLS = 100;
const AT_ONCE = 4;

/** Writes records until it is killed, or has outlived its test. Each says how long its text is, so that a cut one can't pass for whole. */
const WRITER = `
  import { app } from "electron";
  import { jsonFile, writeFileAtomicSync } from "./src/main/store";
  const folder = process.argv[2];
  app.setPath("userData", folder);
  const records = [1, 1e5, 4e6].map((length) => ({ length, text: "x".repeat(length) }));
  const texts = records.map((record) => Buffer.from(JSON.stringify(record)));
  for (let round = 0; performance.now() < 30_000; round++) {
    jsonFile.write("prefs", records[round % 2]);
    writeFileAtomicSync(folder + "/history.json", texts[round % 3]);
    if (round === 0) console.log("writing");
  }`;

const parent = mkdtempSync(join(tmpdir(), "diduv-kill-"));
afterAll(() => rmSync(parent, { recursive: true }));

function buildWriter(): string {
  const root = resolve(import.meta.dirname, "../../..");
  const outfile = join(parent, "writer.cjs");
  // The electron import is replaced by a testing module, so plain Node can run the bundle.
  // import.meta.dirname has no value in CommonJS output, hence __dirname.
  buildSync({
    stdin: { contents: WRITER, resolveDir: root },
    alias: { electron: "./dev/testing/electron.ts" },
    absWorkingDir: root,
    bundle: true,
    platform: "node",
    define: { "import.meta.dirname": "__dirname" },
    outfile,
  });
  return outfile;
}

/** Starts a writer and kills it a moment after it began to write. */
async function writeUntilKilled(writer: string, folder: string): Promise<void> {
  const child = spawn(process.execPath, [writer, folder], { stdio: ["ignore", "pipe", "inherit"] });
  // Listened for before the kill, so the exit can't be missed.
  const ended = new Promise((done) => child.once("exit", done));
  // The writer prints after its first round, so from here on both files exist.
  await new Promise((writing) => child.stdout.once("data", writing));
  await new Promise((passed) => setTimeout(passed, Math.random() * 20));
  child.kill("SIGKILL");
  await ended;
}

test("a process killed while it writes leaves every file whole", { timeout: 300_000 }, async () => {
  const writer = buildWriter();
  let cutShort = 0;
  await Promise.all(
    Array.from({ length: AT_ONCE }, async () => {
      const folder = mkdtempSync(join(parent, "user-"));
      for (let kill = 0; kill < KILLS / AT_ONCE; kill++) {
        await writeUntilKilled(writer, folder);
        // A leftover temporary file shows that the kill fell between its creation and the rename.
        if (readdirSync(folder).some((name) => name.endsWith(".tmp"))) cutShort++;
        for (const name of ["prefs.json", "history.json"]) {
          const { length, text } = JSON.parse(readFileSync(join(folder, name), "utf8"));
          expect(text).toHaveLength(length);
        }
      }
    }),
  );
  // Otherwise the kills would have missed the writes.
  expect(cutShort).toBeGreaterThan(KILLS / 20);
});
