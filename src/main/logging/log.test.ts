import { pbkdf2 } from "node:crypto";
import { mkdtempSync, readdirSync, readFileSync, rmSync, statSync, utimesSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { eventually } from "../../../dev/testing/until";
import { type LogLevel, messageOf } from "../../common/logging";
import { formatExtra, formatLine } from "./format";
import { MAX_FILE_BYTES } from "./logFiles";
import { MainLog } from "./mainLog";
import { originalConsole } from "./originalConsole";
import { redact } from "./redact";

const NOON = new Date(2026, 2, 5, 12);
const stamp = { now: new Date("2026-03-05T09:14:07.123Z"), sid: "a41c0e" };

let dir: string;
let now: Date;
let mainLog: MainLog;

beforeEach(() => {
  dir = mkdtempSync(join(tmpdir(), "diduv-log-"));
  now = NOON;
  mainLog = new MainLog(() => now);
});
afterEach(() => rmSync(dir, { recursive: true }));

const start = (threshold: LogLevel = "info") =>
  mainLog.start({ dir, threshold, echo: false, header: `=== sid=${mainLog.sid} ===` });

async function lines(name = "companion-2026-03-05.log"): Promise<string[]> {
  // The log gives a busy disk only a quarter of a second.
  for (let patience = 40; patience > 0; patience--) await mainLog.flush();
  return readFileSync(join(dir, name), "utf8").trimEnd().split("\n");
}

/** What was logged, without time, level and ids. */
const texts = (all: string[]) =>
  all.map((line) =>
    line
      .split(" | ")
      .at(-1)!
      .replace(/ sid=.*/, ""),
  );

describe("a line", () => {
  test("carries time, level, source, message, fields and ids", () => {
    const entry = { level: "info", source: "Session", msg: "Meeting begins", extra: { mid: "3fa2c91b" } } as const;
    expect(formatLine(entry, { ...stamp, mid: "3fa2c91b" })).toBe(
      "2026-03-05T09:14:07.123Z | INFO  | Session          | Meeting begins  mid=3fa2c91b sid=a41c0e mid=3fa2c91b",
    );
  });

  test.each([
    ["indents a stack", { name: "E", message: "m", stack: "E: m\n at a\n at b" }, "\n    E: m\n     at a\n     at b"],
    ["names an error without a stack", { name: "E", message: "m" }, "\n    E: m"],
  ])("%s", (_, err, expected) => {
    expect(formatLine({ level: "error", source: "A source of its own", msg: "x", err }, stamp)).toBe(
      `2026-03-05T09:14:07.123Z | ERROR | A source of its own | x sid=a41c0e${expected}`,
    );
  });

  test("writes each kind of field in its own way", () => {
    const loop: Record<string, unknown> = {};
    loop.self = loop;
    expect(formatExtra({ a: "bare", b: 'two "words"', c: null, d: undefined, e: { f: [1] }, g: 1.5, loop })).toBe(
      '  a=bare b="two \\"words\\"" c=null e={"f":[1]} g=1.5 loop=[unserializable]',
    );
    expect(formatExtra({ a: undefined })).toBe("");
  });

  test("can't be ended, or made to look like another one, by what comes from outside", () => {
    const faked = "\r\n2026-03-05T09:14:07.123Z | ERROR";
    const extra = { link: `x:${faked}`, bell: "\x07\x9b2J", title: { text: "\u2028" } };
    const err = { name: "E", message: faked };
    const lines = formatLine({ level: "info", source: "Deeplink", msg: `a${faked}`, extra, err }, stamp).split(/\r|\n/);
    expect(lines.filter((line) => !line.startsWith("    "))).toHaveLength(1);
    expect(lines[1]).toContain('bell="\\u0007\\u009b2J" title={"text":"\\u2028"}');
  });

  test("stays short, whatever a backend sends", () => {
    const flood = "x".repeat(1_000_000);
    const extra = { detail: flood, streamId: { id: flood } };
    expect(formatLine({ level: "info", source: "VCA", msg: "Stream created", extra }, stamp).length).toBeLessThan(1200);
  });
});

/** What the engine says of a text that is no JSON. */
function unreadable(text: string): string {
  try {
    return JSON.parse(text);
  } catch (err) {
    return messageOf(err);
  }
}

test.each([
  ["access_token=abc.def-1", "access_token=***"],
  ['{"accessToken":"abc","idToken": "x/y"}', '{"accessToken":"***","idToken": "***"}'],
  ['{"refresh-token":"r"}', '{"refresh-token":"***"}'],
  ["Authorization: Bearer ey.J0=", "Authorization: Bearer ***"],
  ['{"Authorization":"Bearer eyJ0"}', '{"Authorization":"Bearer ***"}'],
  ['Authorization="Bearer eyJ0"', 'Authorization="Bearer ***"'],
  ['{"participantToken":"12345678"}', '{"participantToken":"***"}'],
  ['body="{\\"token\\":\\"abcdef\\"}"', 'body="{\\"token\\":\\"***\\"}"'],
  ["token=abcdef", "token=***"],
  ["token=yes", "token=yes"],
  ["refresh_token=AA%2BBB%252F%3D&next=1", "refresh_token=***&next=1"],
  ["back=%3Frefresh_token=AA%2BBB%26next=1", "back=?refresh_token=***&next=1"],
  ["https://zoom.example/j/1?pwd=s%20x&a=b", "https://zoom.example/j/1?pwd=***&a=b"],
  ["next=https%3A%2F%2Fzoom.example%2Fj%2F1%3Fpwd%3Ds%2520x", "next=https://zoom.example/j/1?pwd=***"],
  ["%22accessToken%22%3A%22abc%2Fdef%22", '"accessToken":"***"'],
  ["100%25 of https://zoom.example/a%20b", "100%25 of https://zoom.example/a%20b"],
  [unreadable("We buy the zebra finch."), "Unexpected token *** is not valid JSON"],
  [unreadable('{"text":We buy\nthe zebra finch today}'), "Unexpected token *** is not valid JSON"],
])("the log masks secrets: %s", (text, masked) => {
  expect(redact(text)).toBe(masked);
});

test("entries from before the start are written once the threshold is known", async () => {
  mainLog.log.info("A", "early");
  mainLog.log.warn("A", "early warning");
  start("warn");
  mainLog.log.info("A", "late");
  expect(texts(await lines())).toEqual([expect.stringContaining("==="), "early warning"]);
});

test("a day's runs share one file with one header, and midnight begins the next", async () => {
  start();
  mainLog.log.info("A", "first run");
  await mainLog.flush();
  mainLog = new MainLog(() => now);
  start();
  mainLog.log.info("A", "second run");
  expect(texts(await lines())).toEqual([expect.stringContaining("==="), "first run", "second run"]);
  now = new Date(2026, 2, 6, 0, 0, 1);
  mainLog.log.info("A", "next day");
  expect(texts(await lines("companion-2026-03-06.log"))).toEqual([expect.stringContaining("==="), "next day"]);
});

test("a full file is moved aside with its last lines, and the meeting's start is forgotten", async () => {
  writeFileSync(join(dir, "companion-2026-03-05.1.log"), "moved earlier");
  start();
  mainLog.setMid("3fa2c91b");
  mainLog.log.info("A", "x".repeat(MAX_FILE_BYTES));
  expect(mainLog.meetingStart).toMatchObject({ file: join(dir, "companion-2026-03-05.log") });
  mainLog.log.info("A", "after");
  expect(texts(await lines())).toEqual([expect.stringContaining("==="), "after"]);
  expect(mainLog.meetingStart).toBeUndefined();
  await eventually(() =>
    expect(readFileSync(join(dir, "companion-2026-03-05.2.log")).length).toBeGreaterThan(MAX_FILE_BYTES),
  );
});

test("a meeting's lines begin at the remembered place and name the meeting", async () => {
  start();
  mainLog.log.info("A", "before");
  mainLog.setMid("3fa2c91b");
  mainLog.setMid(undefined);
  await mainLog.flush();
  const { file, byte } = mainLog.meetingStart!;
  const slice = readFileSync(file).subarray(byte).toString();
  expect(slice).toMatch(
    /^.*\| Meeting correlation id set {2}mid=3fa2c91b sid=\w+ mid=3fa2c91b\n.*cleared {2}mid=- sid=\w+\n$/,
  );
  expect(mainLog.lastMid).toBe("3fa2c91b");
});

test("a line that a kill has cut off doesn't swallow the next run's first", async () => {
  writeFileSync(join(dir, "companion-2026-03-05.log"), "half a li");
  start();
  mainLog.log.info("A", "next run");
  expect(texts(await lines())).toEqual(["half a li", "next run"]);
});

test("only this application's logs of more than two weeks are deleted, and nobody else reads the others", () => {
  const day = 24 * 3600;
  const age = (name: string, days: number) => {
    writeFileSync(join(dir, name), "old");
    utimesSync(join(dir, name), NOON.getTime() / 1000 - days * day, NOON.getTime() / 1000 - days * day);
  };
  age("companion-2026-02-18.1.log", 15);
  age("companion-2026-02-20.log", 13);
  age("notes.log", 99);
  start();
  expect(readdirSync(dir).sort()).toEqual(["companion-2026-02-20.log", "companion-2026-03-05.log", "notes.log"]);
  const modeOf = (name: string) => statSync(join(dir, name)).mode & 0o777;
  expect(["companion-2026-02-20.log", "companion-2026-03-05.log"].map(modeOf)).toEqual([0o600, 0o600]);
});

test("a line for a dying process is in the file at once, after all earlier lines", async () => {
  // Whoever writes the log in the background is busy elsewhere for a moment.
  for (let i = 0; i < 8; i++) pbkdf2("", "", 10_000, 64, "sha512", () => {});
  start();
  mainLog.log.info("A", "waiting");
  mainLog.logSync("A", "last words");
  const text = readFileSync(join(dir, "companion-2026-03-05.log"), "utf8");
  const written = [expect.stringContaining("==="), "waiting", "last words"];
  expect(texts(text.trimEnd().split("\n"))).toEqual(written);
  expect(texts(await lines())).toEqual(written);
});

test("the log can be written to after its end", async () => {
  start();
  mainLog.end();
  mainLog.log.info("A", "afterwards");
  expect(texts(await lines()).at(-1)).toBe("afterwards");
});

test("the sink gets raw entries above debug, and never those it logs itself", async () => {
  const seen: unknown[] = [];
  mainLog.setSink((entry) => {
    seen.push([entry.msg, entry.extra]);
    mainLog.log.error("Sink", "sink's own");
    throw new Error("a failing sink");
  });
  start("debug");
  mainLog.log.debug("A", "detail");
  mainLog.log.info("A", "news", { token: "abcdefgh" });
  expect(seen).toEqual([["news", { token: "abcdefgh" }]]);
  expect(texts(await lines())).toContain("sink's own");
});

test("without a usable folder the sink still hears everything", () => {
  const printed = vi.spyOn(originalConsole, "error").mockImplementation(() => {});
  const file = join(dir, "a file");
  writeFileSync(file, "");
  const seen: string[] = [];
  mainLog.setSink((entry) => seen.push(entry.msg));
  mainLog.start({ dir: file, threshold: "info", echo: false, header: "" });
  mainLog.log.info("A", "heard");
  expect(seen).toEqual(["heard"]);
  expect(printed).toHaveBeenCalledWith("[logging] Failed to open log file:", expect.any(Error));
});
