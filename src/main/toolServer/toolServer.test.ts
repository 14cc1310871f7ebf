import { readFileSync, writeFileSync } from "node:fs";
import { request } from "node:http";
import { join } from "node:path";
import { Client } from "@modelcontextprotocol/sdk/client/index.js";
import { StreamableHTTPClientTransport } from "@modelcontextprotocol/sdk/client/streamableHttp.js";
import { app, ipcMain, type WebContents } from "electron";
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import type { MeetingHistoryEntry } from "../../common/history";
import { loadMeetingHistory, registerMeetingHistoryIpc } from "../history";
import { registerPage } from "../ipc";
import { saveBetaChannel } from "../updater/channel";
import { start, stopTranscriptMcp } from "./index";

const account = vi.hoisted(() => ({ signedIn: true }));
vi.mock("../accounts/account", () => ({ isUnlocked: () => account.signedIn }));

const tokenFile = join(app.getPath("userData"), "mcp-token");
let port: number;
let token: string;

beforeAll(() => {
  const page = {} as WebContents;
  registerPage(page, "mainWindow");
  registerMeetingHistoryIpc(() => {});
  loadMeetingHistory();
  const record = (entry: Partial<MeetingHistoryEntry>, text: string) => {
    const times = { startedAt: Date.now() - 60_000, endedAt: Date.now(), durationSeconds: 60 };
    const whole = { cid: "2:1", platform: "zoom", targetLanguage: "de", hadError: false, ...times, ...entry };
    const message = { participantName: "Ada", text, originalText: "Good morning", timestamp: 0, streamId: "s" };
    const transcript = {
      version: 2,
      id: whole.id,
      cid: whole.cid,
      savedAt: 0,
      targetLanguage: "de",
      messages: [message],
    };
    ipcMain.emit("meeting-history:append", { sender: page, senderFrame: null }, whole, transcript);
  };
  record({ id: "m1", title: "Plans" }, "Guten Morgen");
  record({ id: "old", expiresAt: Date.now() - 1 }, "Vergangen");
});

beforeEach(async () => {
  account.signedIn = true;
  saveBetaChannel(true);
  port = (await start(0))!;
  token = readFileSync(tokenFile, "utf8");
});
afterEach(() => stopTranscriptMcp());
afterAll(() => vi.restoreAllMocks());

interface Sent {
  path?: string;
  method?: string;
  body?: string;
  headers?: Record<string, string>;
}

/** Plain HTTP, since `fetch` writes the host's name itself. */
function send({ path = "/mcp", method = "POST", body = "", headers = {} }: Sent): Promise<[number, string]> {
  return new Promise((resolve, reject) => {
    const all = { host: `127.0.0.1:${port}`, authorization: `Bearer ${token}`, ...headers };
    const sent = request({ port, host: "127.0.0.1", path, method, headers: all }, (response) => {
      let text = "";
      response.setEncoding("utf8").on("data", (part) => (text += part));
      response.on("end", () => resolve([response.statusCode!, text]));
    });
    sent.on("error", reject).end(body);
  });
}

async function connect(bearer = token): Promise<Client> {
  const client = new Client({ name: "assistant", version: "1" });
  const headers = { authorization: `Bearer ${bearer}` };
  const transport = new StreamableHTTPClientTransport(new URL(`http://127.0.0.1:${port}/mcp`), {
    requestInit: { headers },
  });
  await client.connect(transport);
  return client;
}

test("an assistant lists the user's meetings and reads what was said", async () => {
  const client = await connect();
  const { tools } = await client.listTools();
  expect(tools.map(({ name }) => name)).toEqual(["list_meetings", "get_transcript"]);
  const call = async (name: string, args = {}) => {
    const { content } = (await client.callTool({ name, arguments: args })) as { content: { text: string }[] };
    return content[0]!.text;
  };
  expect(JSON.parse(await call("list_meetings"))).toEqual([
    {
      id: "m1",
      title: "Plans",
      platform: "zoom",
      startedAt: expect.stringMatching(/^\d{4}-.*\.\d{3}Z$/),
      endedAt: expect.any(String),
      durationSeconds: 60,
      targetLanguage: "de",
    },
  ]);
  expect(JSON.parse(await call("get_transcript", { id: "m1" }))).toEqual([
    { time: "1970-01-01T00:00:00.000Z", speaker: "Ada", text: "Guten Morgen", originalText: "Good morning" },
  ]);
  expect(await call("get_transcript", { id: "old" })).toBe("No saved transcript for that id.");
  await client.close();
  await expect(connect("x".repeat(43))).rejects.toThrow();
});

test.each<[string, Sent]>([
  ["a wrong token", { headers: { authorization: "Bearer x" } }],
  ["a web page", { headers: { origin: "https://evil.example" } }],
  ["a name that points here", { headers: { host: "evil.example:47823" } }],
])("%s never gets in", async (_who, sent) => {
  expect(await send({ body: '{"id":1,"method":"ping"}', ...sent })).toEqual([403, ""]);
});

test("whoever left the beta channel or signed out is served no longer, and comes back with the same token", async () => {
  account.signedIn = false;
  expect(await send({})).toEqual([403, ""]);
  account.signedIn = true;
  saveBetaChannel(false);
  expect(await send({})).toEqual([403, ""]);
  saveBetaChannel(true);
  stopTranscriptMcp();
  port = (await start(0))!;
  expect(await send({ method: "GET" })).toEqual([405, ""]);
});

const error = (id: unknown, code: number, message: string) => ({ jsonrpc: "2.0", id, error: { code, message } });

test.each<[Sent, number, unknown]>([
  [{ path: "/mcp/" }, 404, ""],
  [{ method: "GET" }, 405, ""],
  [{ body: "{" }, 200, error(null, -32700, "Parse error")],
  [{ body: "[]" }, 200, error(null, -32600, "Invalid request")],
  [{ body: '{"method":"no such"}' }, 202, ""],
  [{ body: '{"id":"a","method":1}' }, 200, error("a", -32600, "Invalid request")],
  [{ body: '{"id":1,"method":"resources/list"}' }, 200, error(1, -32601, "Method not found")],
  [{ body: '{"id":1,"method":"tools/call"}' }, 200, error(1, -32602, "Unknown tool")],
])("%j is answered %i", async (sent, status, expected) => {
  const [code, text] = await send(sent);
  expect([code, text && JSON.parse(text)]).toEqual([status, expected]);
});

test("a request that is too long to be one isn't read to its end", async () => {
  const body = `{"id":1,"method":"ping"${" ".repeat(1_000_000)}}`;
  expect(await send({ body })).toEqual([200, JSON.stringify(error(null, -32700, "Parse error"))]);
  expect(await send({ body: '{"id":1,"method":"ping"}' })).toEqual([200, '{"jsonrpc":"2.0","id":1,"result":{}}']);
});

test("a stop while the server starts wins, and an emptied token file gets a new token", async () => {
  stopTranscriptMcp();
  writeFileSync(tokenFile, "\n");
  const starting = start(0);
  stopTranscriptMcp();
  expect(await starting).toBeNull();
  expect(readFileSync(tokenFile, "utf8")).toMatch(/^[\w-]{43}$/);
});
