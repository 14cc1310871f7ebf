import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { signInToTeams } from "../../../../dev/desktop/teamsAccount";
import { pretendComputer } from "../../../../dev/testing/computer";

beforeEach(() => vi.resetModules());
afterEach(() => vi.unstubAllEnvs());

const id = (digit: string, start = digit.repeat(8)) =>
  `${start}-${[4, 4, 4, 12].map((n) => digit.repeat(n)).join("-")}`;
const candidates = (ids: string[]) => ({ userId: null, possibleParticipantIds: ids });

/** What the application finds on a computer where these accounts have signed in to Teams. */
async function lookUp(accounts: string[], platform: "win32" | "darwin" = "win32", fullDiskAccess = true) {
  const computer = await pretendComputer(platform);
  computer.change({ permissions: { ...computer.state.permissions, fullDiskAccess } });
  vi.stubEnv("LOCALAPPDATA", computer.folder);
  vi.stubEnv("HOME", computer.folder);
  signInToTeams(platform, computer.folder, ...accounts);
  const { getLocalTeamsAccountIds } = await import("./localAccountIds");
  return getLocalTeamsAccountIds();
}

const one = { userId: id("a"), possibleParticipantIds: [] };

test.each([
  ["the one work account", [id("a").toUpperCase(), id("b", "00000000")], one],
  ["several", [id("c"), id("a").toUpperCase(), id("a")], candidates([id("a"), id("c")])],
  [
    "no more than eight",
    [..."fedcba98765"].map((digit) => id(digit)),
    candidates([..."56789abc"].map((digit) => id(digit))),
  ],
  ["no other files", ["notes", `x${id("a")}`, "."], candidates([])],
])("of this computer's accounts it takes %s", async (_, accounts, expected) => {
  expect(await lookUp(accounts)).toEqual(expected);
});

test("a Mac shows its accounts only with Full Disk Access", async () => {
  expect(await lookUp([id("a")], "darwin", false)).toEqual(candidates([]));
  vi.resetModules();
  expect(await lookUp([id("a")], "darwin")).toEqual(one);
});

test("a computer without Microsoft's applications has no account", async () => {
  vi.stubEnv("LOCALAPPDATA", "/nowhere");
  const { getLocalTeamsAccountIds } = await import("./localAccountIds");
  expect(getLocalTeamsAccountIds()).toEqual(candidates([]));
});
