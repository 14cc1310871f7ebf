import { ipcMain, type WebContents } from "electron";
import { beforeEach, expect, test, vi } from "vitest";
import { eventually } from "../../../dev/testing/until";
import { mainLog, setLogSink } from "../logging/log";
import { registerObservabilityIpc } from "../reporting/observabilityIpc";
import { registerCustomizationsIpc } from "../services/customizations/lists";
import { registerPostCallSurveyIpc } from "../survey/postCallSurvey";
import { ExpectedIpcError, handleIpc, isTransientNetError, onIpc, registerPage } from "./index";
import type { PageKind } from "./pages";

const PAGE = "app://pages/index.html";
const answer = vi.fn<() => string | null>();
const hear = vi.fn<(status: unknown) => void>();
const logged: string[] = [];

mainLog.start({ dir: undefined, threshold: "debug", echo: false, header: "" });
setLogSink(({ level, msg }) => logged.push(`${level}: ${msg}`));
handleIpc("get-orvel-access-token", () => answer());
onIpc("update-status", (_sender, status) => hear(status));

beforeEach(() => {
  logged.length = 0;
  vi.resetAllMocks();
});

/** A message as it arrives from a page. */
function from(page: PageKind | null, url = PAGE) {
  const mainFrame = { url };
  const sender = { mainFrame } as unknown as WebContents;
  if (page) registerPage(sender, page);
  return { sender, senderFrame: mainFrame };
}

const ask = (event: object) =>
  (ipcMain as unknown as { ask(event: object, channel: string): Promise<unknown> }).ask(
    event,
    "get-orvel-access-token",
  );

test("a request gets its answer", async () => {
  answer.mockReturnValue("token");
  expect(await ask(from("mainWindow"))).toEqual({ ok: true, value: "token" });
});

test.each([
  [new Error("no cell"), "no cell", ["error: handler threw"]],
  [new Error("net::ERR_INTERNET_DISCONNECTED"), "net::ERR_INTERNET_DISCONNECTED", ["warn: handler failed offline"]],
  [new ExpectedIpcError("signed out"), "signed out", []],
  [new ExpectedIpcError("net::ERR_TIMED_OUT"), "net::ERR_TIMED_OUT", ["warn: handler failed offline"]],
  ["just a text", "just a text", ["error: handler threw"]],
])("the failure %s reaches the page in its own words", async (failure, message, lines) => {
  answer.mockImplementation(() => {
    throw failure;
  });
  expect(await ask(from("mainWindow"))).toEqual({ ok: false, message });
  expect(logged).toEqual(lines);
});

test.each([
  ["another page's", from("playbackPill")],
  ["an unknown window's", from(null)],
  ["a foreign address's", from("mainWindow", "https://evil.example/")],
  ["an embedded frame's", { ...from("mainWindow"), senderFrame: { url: PAGE } }],
])("%s messages are refused", async (_, event) => {
  ipcMain.emit("update-status", event, "Connecting...");
  expect(await ask(event)).toMatchObject({ ok: false });
  expect([hear.mock.calls, answer.mock.calls]).toEqual([[], []]);
});

test("a message that its listener can't digest ends nothing", async () => {
  hear.mockImplementation((status) => void (status as string).toLowerCase());
  ipcMain.emit("update-status", from("mainWindow"), null);
  await eventually(() => expect(logged).toEqual(["error: listener threw"]));
});

registerObservabilityIpc(() => false);
registerCustomizationsIpc(() => "dev");
registerPostCallSurveyIpc({ send: () => {}, focusMainWindow: () => hear("shown") });

test.each([
  ["observability:audio-latency", null],
  ["observability:product-event", null],
  ["post-call-survey:trigger", null],
  ["post-call-survey:open", { toString: null }],
  ["customizations:open-manage", { toString: null }],
])("%s ignores %j", async (channel, wrong) => {
  ipcMain.emit(channel, from("mainWindow"), wrong);
  await new Promise(setImmediate);
  expect([logged, hear.mock.calls]).toEqual([[], []]);
});

test.each([
  ["net::ERR_NAME_NOT_RESOLVED", true],
  ["net::ERR_CERT_DATE_INVALID", false],
  ["net::ERR_PROXY_CONNECTION_FAILED", false],
  ["first net::ERR_TIMED_OUT, then net::ERR_SSL_PROTOCOL_ERROR", false],
  ["HTTP 500", false],
])("%s only means being offline: %s", (message, expected) => {
  expect(isTransientNetError(message)).toBe(expected);
});
