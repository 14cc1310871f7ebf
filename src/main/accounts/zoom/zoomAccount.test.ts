import { mkdirSync, mkdtempSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, expect, test, vi } from "vitest";
import { followZoomAccount, getZoomState } from "./zoomAccount";

afterEach(() => {
  vi.unstubAllGlobals();
  vi.unstubAllEnvs();
  vi.useRealTimers();
});

/** A Windows computer on which these accounts have used Zoom. */
function zoomFolder(accounts: string[]): string {
  const appData = mkdtempSync(join(process.env.TEST_FOLDER ?? tmpdir(), "zoom-"));
  vi.stubGlobal("process", Object.create(process, { platform: { value: "win32" } }));
  vi.stubEnv("APPDATA", appData);
  const data = join(appData, "Zoom", "data");
  mkdirSync(join(data, id("folder-without-chats")), { recursive: true });
  for (const account of accounts) signIn(data, account);
  return data;
}

function signIn(data: string, account: string): void {
  for (const name of [account, `${account.toLowerCase()}@xmpp.zoom.us`]) mkdirSync(join(data, name));
}

const id = (name: string) => name.padEnd(22, "_");
const nine = Array.from({ length: 9 }, (_, i) => id(`Account${i}`));

test.each([
  [[], null, []],
  [[id("Ada")], id("Ada"), []],
  [[id("b"), id("A")], null, [id("A"), id("b")]],
  [nine, null, nine.slice(0, 8)],
])("of the accounts %j, Zoom meetings are joined as %s", (accounts, userId, possibleParticipantIds) => {
  zoomFolder(accounts);
  expect(getZoomState()).toEqual({ userId, possibleParticipantIds });
});

test("a new sign-in to Zoom is told within a minute, and only once", () => {
  vi.useFakeTimers();
  const data = zoomFolder([]);
  const told: unknown[] = [];
  followZoomAccount((state) => told.push(state));
  vi.advanceTimersByTime(60_000);
  expect(told).toEqual([]);
  signIn(data, id("Ada"));
  vi.advanceTimersByTime(180_000);
  expect(told).toEqual([{ userId: id("Ada"), possibleParticipantIds: [] }]);
});
