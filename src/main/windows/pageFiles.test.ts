import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, beforeAll, expect, test } from "vitest";
import { answerPageRequest } from "./pageFiles";

let parent: string;

beforeAll(() => {
  parent = mkdtempSync(join(tmpdir(), "diduv-pages-"));
  mkdirSync(join(parent, "pages/assets"), { recursive: true });
  mkdirSync(join(parent, "pages-private"));
  writeFileSync(join(parent, "pages/index.html"), "<p>page</p>");
  writeFileSync(join(parent, "secret"), "secret");
  writeFileSync(join(parent, "pages-private/secret"), "secret");
});
afterAll(() => rmSync(parent, { recursive: true }));

/** A request as it arrives, without the tidying that building a `Request` would do to its address. */
const ask = (url: string, method = "GET") => answerPageRequest(join(parent, "pages"), { url, method } as Request);

test("a page comes with its policy", async () => {
  const response = await ask("app://pages/index.html?replay=1");
  expect([response.status, await response.text()]).toEqual([200, "<p>page</p>"]);
  expect(response.headers.get("Content-Type")).toBe("text/html; charset=utf-8");
  expect(response.headers.get("Content-Security-Policy")).toContain("default-src 'none'");
});

test.each([
  ["a file outside", "app://pages/../secret", 404],
  ["a file outside, encoded", "app://pages/%2e%2e%2fsecret", 404],
  ["a folder whose name begins alike", "app://pages/..%2fpages-private%2fsecret", 404],
  ["a Windows path", "app://pages/..%5csecret", 404],
  ["a broken encoding", "app://pages/%zz", 404],
  ["a folder", "app://pages/assets", 404],
  ["another host", "app://other/index.html", 404],
])("%s is refused", async (_, url, status) => {
  expect((await ask(url)).status).toBe(status);
});

test("pages can only be read", async () => {
  expect((await ask("app://pages/index.html", "POST")).status).toBe(405);
});
