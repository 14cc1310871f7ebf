import { mkdirSync, mkdtempSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, beforeEach, expect, test, vi } from "vitest";

beforeEach(() => vi.resetModules());
afterEach(() => vi.unstubAllEnvs());

const id = (digit: string, start = digit.repeat(8)) =>
  `${start}-${[4, 4, 4, 12].map((n) => digit.repeat(n)).join("-")}`;
const work = (digit: string) => `${id(digit).toUpperCase()}_graph_organization`;
const candidates = (ids: string[]) => ({ userId: null, possibleParticipantIds: ids });

/** What the application finds on a Windows computer whose account folder holds these files. */
async function lookUp(files: string[]) {
  const home = mkdtempSync(join(process.env.TEST_FOLDER ?? tmpdir(), "accounts-"));
  const blobs = join(home, "Microsoft/OneAuth/blobs");
  mkdirSync(blobs, { recursive: true });
  for (const file of files) writeFileSync(join(blobs, file), "");
  vi.stubEnv("LOCALAPPDATA", home);
  vi.spyOn(process, "platform", "get").mockReturnValue("win32");
  const { getLocalTeamsAccountIds } = await import("./localAccountIds");
  return getLocalTeamsAccountIds();
}

test.each([
  [
    "the one work account",
    [work("a"), `${id("b", "00000000")}_graph_organization`],
    { userId: id("a"), possibleParticipantIds: [] },
  ],
  ["several", [work("c"), work("a"), work("a").toLowerCase()], candidates([id("a"), id("c")])],
  ["no more than eight", [..."fedcba98765"].map(work), candidates([..."56789abc"].map((digit) => id(digit)))],
  ["no other files", [id("a"), "notes_graph_organization", `${work("a")}.tmp`], candidates([])],
])("of this computer's accounts it takes %s", async (_, files, expected) => {
  expect(await lookUp(files)).toEqual(expected);
});

test("a computer without Microsoft's applications has no account", async () => {
  vi.stubEnv("LOCALAPPDATA", "/nowhere");
  const { getLocalTeamsAccountIds } = await import("./localAccountIds");
  expect(getLocalTeamsAccountIds()).toEqual(candidates([]));
});
