import type { ErrorEvent } from "@sentry/core";
import { expect, test } from "vitest";
import { homePattern, pseudonymize, redactText, sanitizeErrorMessage } from "./redactText";
import { sanitizeFields, scrubSentryEvent, scrubUrls } from "./scrub";

test.each([
  ["open https://zoom.us/j/81234567890?pwd=a.b now", "open [redacted] now"],
  ["ada.moreau+x@orvel.example isn't known", "[redacted] isn't known"],
  ["got eyJhbGci.eyJzdWIi.c2ln_-x+y/z= back", "got [redacted] back"],
  ["connect ECONNREFUSED 10.0.0.12:8443", "connect ECONNREFUSED [redacted]"],
  ["from 2001:db8:0:0:0:0:0:1", "from [redacted]"],
  ["Authorization: Bearer ab+cd/ef==", "Authorization: [redacted]"],
  ["x-access-token=ab/cd+ef, accessToken: gh", "[redacted], [redacted]"],
  ['{"refresh_token": "a b","n":1}', '{[redacted],"n":1}'],
  [String.raw`{\"pwd\":\"secret\"}`, "{[redacted]}"],
  ["participant_token: ab.cd?", "[redacted]?"],
  ["refresh_token=AA%2BBB%3D&next=1, access_token=AA%2fBB", "[redacted]&next=1, [redacted]"],
  ["to ada%40orvel.example at https%253A%252F%252Fzoom.us%252Fj%252F81234567890", "to [redacted] at [redacted]"],
  ["ENOENT: '/home/ada/x/y.json'", "ENOENT: '[redacted]/x/y.json'"],
  ["in /Users/ada/Library", "in [redacted]/Library"],
  [String.raw`C:\Users\ada\AppData`, String.raw`[redacted]\AppData`],
  [String.raw`"C:\\Users\\ada\\AppData"`, String.raw`"[redacted]\\AppData"`],
])("a text loses what could tell of people and secrets: %s", (text, redacted) => {
  expect(redactText(text, [])).toBe(redacted);
});

test.each([
  [String.raw`C:\Users\Ada Moreau`, String.raw`C:\Users\Ada Moreau\x`, String.raw`[redacted]\x`],
  [String.raw`C:\Users\Ada Moreau`, String.raw`c:\\users\\ada moreau\\x`, String.raw`[redacted]\\x`],
  [String.raw`C:\Users\Ada Moreau`, "in C:/Users/Ada%20Moreau/x", "in [redacted]/x"],
  [
    String.raw`\\files\people$\ada\Roaming`,
    String.raw`EACCES, open '\\files\people$\ada\Roaming\x'`,
    String.raw`EACCES, open '[redacted]\x'`,
  ],
  ["/srv/people/ada", "at /srv/people/ada/x, not /other/srv/people/ada", "at [redacted]/x, not /other/srv/people/ada"],
])("the user's own home folder %s is found in %s", (home, text, redacted) => {
  expect(redactText(text, [homePattern(home)])).toBe(redacted);
});

test("a long text is cut between two words before it is searched", () => {
  const began = performance.now();
  expect(redactText("word.".repeat(40_000))).toBe("");
  expect(redactText(`${"x ".repeat(2040)}Bearer abcdefghijklmnopqrstuvwxyz`)).toBe(`${"x ".repeat(2040)}Bearer `);
  expect(performance.now() - began).toBeLessThan(1000);
});

test("a message is cut after it was cleaned", () => {
  const message = sanitizeErrorMessage(`${"x ".repeat(250)}10.0.0.12:8443 ${"y".repeat(100)}`);
  expect([message.length, message.includes("[redacted]"), message.includes("10.0")]).toEqual([512, true, false]);
});

test.each([
  [{ Token: "a", sessionKey: "a", displayName: "a", callbackUrl: "a", AudioLevel: 1, other: 1, profileId: "a" }, {}],
  [{ meetingPlatform: "webex", fps: 59.5, queueMs: -2, attemptCount: 0, vcaReasonCode: "4030000" }, {}],
  [{ phaseTo: "elsewhere", trigger: "x", muteCode: "x", uiLagMs: -1, code: undefined }, {}],
])("fields that may not leave: %j", (fields, safe) => {
  expect(sanitizeFields(fields)).toEqual(safe);
});

test("the other fields leave, ids as pseudonyms", () => {
  const safe = { meetingPlatform: "zoom", queueMs: -1, vcaReasonCode: 4030000, phaseTo: "awaiting_code", count: 3 };
  const fields = { ...safe, participantId: "ada", meetingId: 42, installId: "", errMessage: "at 10.0.0.1" };
  expect(sanitizeFields(fields)).toEqual({
    ...safe,
    participantId: pseudonymize("ada"),
    meetingId: 42,
    errMessage: "at [redacted]",
  });
  expect(pseudonymize("ada")).toMatch(/^px_[0-9a-f]{12}$/);
});

test("a report keeps what helps, and nothing that tells who sent it", () => {
  const event: ErrorEvent = {
    type: undefined,
    user: { id: "installation", email: "ada@orvel.example", ip_address: "10.0.0.1" },
    request: { url: "app://diduv/index.html?x" },
    breadcrumbs: [{ category: "VCA", message: "to ada@orvel.example", data: { code: 1006, reason: "Ada left" } }],
    contexts: { v2e_event: { event: "v2e.ws_unstable", count: 3 }, react: { componentStack: "at App" } },
    extra: { fps: 60, title: "Planning" },
    tags: { installId: "installation", channel: "beta", authState: "x" },
    message: "for ada@orvel.example",
    exception: { values: [{ type: "Error", value: "at 10.0.0.1" }] },
  };
  expect(scrubSentryEvent(scrubUrls(event))).toEqual({
    type: undefined,
    user: { id: "installation" },
    request: { url: "[redacted]" },
    breadcrumbs: [{ category: "VCA", message: "to [redacted]", data: { code: 1006 } }],
    contexts: { v2e_event: { count: 3 }, react: { componentStack: "at App" } },
    extra: { fps: 60 },
    tags: { installId: pseudonymize("installation"), channel: "beta" },
    message: "for [redacted]",
    exception: { values: [{ type: "Error", value: "at [redacted]" }] },
  });
});
