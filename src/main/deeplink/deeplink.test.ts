import { request } from "node:http";
import { expect, test } from "vitest";
import { findDeeplinkInArgv, parseAuthCallback, parseDeeplink, parseLoopbackAuthCallback } from "./links";
import { createLoopbackRedirect, type LoopbackRedirect } from "./loopbackRedirect";

const encode = (address: string) => Buffer.from(address).toString("base64url");
const join = (address: string, query = "", prefix = "m_") => `orvel-voice://join/${prefix}${encode(address)}${query}`;

const ZOOM = "https://zoom.us/j/81234567890?pwd=a_b-c";
const TEAMS = "https://teams.microsoft.com/l/meetup-join/19%3ameeting_X%40thread.v2/0?context=%7b%7d";
const SEAT = "0A1B2c3d-0000-4000-8000-00000000000f";

test.each([
  ["a link", join(ZOOM), { meetingUrl: ZOOM, prefilledCode: null, cell: null }],
  [
    "no prefix",
    join("https://zoom.us/j/1", "", ""),
    { meetingUrl: "https://zoom.us/j/1", prefilledCode: null, cell: null },
  ],
  [
    "no slashes after the scheme",
    join(ZOOM).replace("://", ":"),
    { meetingUrl: ZOOM, prefilledCode: null, cell: null },
  ],
  [
    "blanks around cell and code",
    join(ZOOM, "?cell=%20hnd%20&code=%20%20"),
    { meetingUrl: ZOOM, prefilledCode: null, cell: "hnd" },
  ],
  [
    "a Teams seat",
    join(TEAMS, `?participantId=${SEAT}&code=AB1`),
    { meetingUrl: TEAMS, prefilledCode: "AB1", participantId: SEAT, cell: null },
  ],
])("%s joins its meeting", (_, link, expected) => {
  expect(parseDeeplink(link)).toEqual(expected);
});

test.each([
  ["another scheme", join(ZOOM).replace("orvel-voice", "https")],
  ["another action", join(ZOOM).replace("join", "JOIN")],
  ["no id", "orvel-voice://join"],
  ["an empty id behind the prefix", "orvel-voice://join/m_"],
  ["an address that isn't https", join(ZOOM.replace("https", "http"))],
  ["no address at all", `orvel-voice://join/${encode("hello")}`],
  ["a cell named twice", join(ZOOM, "?cell=hnd&cell=pdx")],
  ["a blank cell", join(ZOOM, "?cell=%20")],
  ["two seats", join(TEAMS, `?participantId=${SEAT}&participantId=${SEAT}`)],
  ["nobody's seat", join(TEAMS, "?participantId=00000000-0000-0000-0000-000000000000")],
  ["a seat outside Teams", join(ZOOM, `?participantId=${SEAT}`)],
  [
    "a seat in a cloud the bot can't enter",
    join(TEAMS.replace("teams.microsoft.com", "gov.teams.microsoft.us"), `?participantId=${SEAT}`),
  ],
  ["a seat behind a password", join(TEAMS.replace("https://", "https://me:pw@"), `?participantId=${SEAT}`)],
  ["a seat in a short Teams link", join("https://teams.live.com/meet/123", `?participantId=${SEAT}`)],
])("a link with %s is refused", (_, link) => {
  expect(parseDeeplink(link)).toBeNull();
});

test("the longest meeting link is accepted, one character more isn't", () => {
  const address = `https://zoom.us/j/1?${"x".repeat(3072 - 20)}`;
  expect([parseDeeplink(join(address, "", "")), parseDeeplink(join(`${address}x`, "", ""))]).toEqual([
    { meetingUrl: address, prefilledCode: null, cell: null },
    null,
  ]);
});

test("a command line's first link counts, and each sign-in knows its own callback", () => {
  expect(findDeeplinkInArgv(["app", "--x=orvel-voice://a", "orvel-voice://b", "orvel-voice://c"])).toBe(
    "orvel-voice://b",
  );
  const callback = "orvel-voice://teams-auth/callback?code=1&state=2";
  expect([parseAuthCallback(callback), parseAuthCallback(callback, "teams-auth")]).toEqual([
    null,
    { code: "1", state: "2", error: null },
  ]);
  expect(parseLoopbackAuthCallback("http://localhost:1/auth/callback?code=1", "/auth/callback")).toBeNull();
});

function ask(redirect: LoopbackRedirect, path: string, method = "GET"): Promise<[status: number, body: string]> {
  return new Promise((resolve, reject) => {
    const call = request(new URL(path, redirect.redirectUri), { method }, (response) => {
      let body = "";
      response.on("data", (chunk) => {
        body += chunk;
      });
      response.on("end", () => resolve([response.statusCode!, body]));
    });
    call.on("error", reject);
    call.end();
  });
}

test("the loopback listener waits for its own path, answers once and tells a refusal from a success", async () => {
  const redirect = await createLoopbackRedirect("auth/callback");
  expect(await ask(redirect, "/auth/callback", "POST")).toEqual([405, ""]);
  expect(await ask(redirect, "/favicon.ico")).toEqual([404, ""]);
  expect(await ask(redirect, "/auth/callback?code=1&state=2")).toEqual([
    200,
    "Sign-in complete. You can return to Orvel Diduv.",
  ]);
  expect(await redirect.waitForCallback()).toBe(`${redirect.redirectUri}?code=1&state=2`);
  // On the connection that the browser kept open.
  expect(await ask(redirect, "/auth/callback")).toEqual([410, ""]);
  redirect.close();

  const refused = await createLoopbackRedirect("/auth/callback");
  expect(await ask(refused, "/auth/callback?error=access_denied")).toEqual([
    200,
    "Sign-in was not completed. You can return to Orvel Diduv.",
  ]);
});

test("a sign-in that is given up or takes too long ends the listener", async () => {
  const closed = await createLoopbackRedirect("/cb");
  closed.close();
  await expect(closed.waitForCallback()).rejects.toThrow("Loopback redirect closed");
  const late = await createLoopbackRedirect("/cb", 5);
  await expect(late.waitForCallback()).rejects.toThrow("Loopback redirect timed out");
});
