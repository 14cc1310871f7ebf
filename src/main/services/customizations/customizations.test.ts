import { ipcMain, net, shell, type WebContents } from "electron";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { type Services, startServices } from "../../../../dev/services";
import { people } from "../../../../dev/services/accounts";
import { eventually } from "../../../../dev/testing/until";
import type { Requests } from "../../../common/ipcContract";
import { loginWithOrvel } from "../../accounts/browserLogin";
import { clearTokens } from "../../accounts/tokenStore";
import { registerPage } from "../../ipc";
import { mainLog, setLogSink } from "../../logging/log";
import { termbaseUrl } from "./jsonRpc";
import { registerCustomizationsIpc } from "./lists";
import { registerStyleProfilesIpc } from "./styleProfiles";

const page = {} as WebContents;
registerPage(page, "mainWindow");
registerStyleProfilesIpc(() => "dev");
registerCustomizationsIpc(() => "dev");

mainLog.start({ dir: undefined, threshold: "debug", echo: false, header: "" });
const errors: string[] = [];
setLogSink(({ level, msg }) => level === "error" && errors.push(msg));

let services: Services;
const opened: string[] = [];
vi.spyOn(shell, "openExternal").mockImplementation(async (address) => {
  opened.push(address);
});

beforeEach(async () => {
  errors.length = 0;
  opened.length = 0;
  services = await startServices();
  Object.assign(net, { servicesPort: services.port });
});
afterEach(() => services.close());

async function signIn(person = people[0]!): Promise<void> {
  const done = loginWithOrvel("dev");
  await eventually(() => expect(opened).toHaveLength(1));
  await fetch(services.accounts.approve(opened.pop()!, person));
  await done;
}

type Channel = Extract<keyof Requests, `customizations:${string}`>;

/** What the page gets for a request. */
const ask = (channel: Channel, ...args: unknown[]) =>
  (ipcMain as unknown as { ask(event: object, ...message: unknown[]): Promise<unknown> }).ask(
    { sender: page, senderFrame: null },
    channel,
    ...args,
  );

const answer = (value: unknown) => ({ ok: true, value });
const failure = (message: string) => ({ ok: false, message });
const rpc = (result: unknown) => () => Response.json({ jsonrpc: "2.0", id: 1, result });

test("a choice of style profile holds until it is cleared, and comes with its glossaries", async () => {
  await signIn();
  expect(await ask("customizations:list", "dev")).toEqual(
    answer({
      glossaries: [
        { id: "g-astronomy", name: "Astronomy" },
        { id: "g-house-names", name: "Names of our houses" },
        { id: "g-open-evening", name: "Open evening" },
      ],
      spokenTerms: [{ id: "s-stars", name: "Stars and constellations" }],
    }),
  );
  expect(await ask("customizations:list-profiles", "dev")).toEqual(
    answer(
      answer([
        { id: "p-press", name: "Press office", shared: false },
        { id: "p-visitors", name: "Talking to visitors", shared: true },
      ]),
    ),
  );
  const none = answer({ profile: null, usageControl: null });
  expect(await ask("customizations:active-profile", "dev")).toEqual(none);
  await ask("customizations:update-user-customization", "p-visitors", "dev");
  const { value: profile } = (await ask("customizations:get-profile", "p-visitors", "dev")) as { value: unknown };
  expect(profile).toMatchObject({
    value: {
      glossaries: [{ id: "g-astronomy" }, { id: "g-open-evening" }],
      glossaryPriorityEnabled: true,
      spokenTermsListId: "s-stars",
    },
  });
  expect(await ask("customizations:active-profile", "dev")).toEqual(
    answer({ profile: (profile as { value: unknown }).value, usageControl: null }),
  );
  await ask("customizations:update-user-customization", null, "dev");
  expect(await ask("customizations:active-profile", "dev")).toEqual(none);
  expect([services.violations, errors]).toEqual([[], []]);
});

test("an account in another cell is served there", async () => {
  await signIn(people[1]);
  expect(await ask("customizations:list", "dev")).toEqual(answer({ glossaries: [], spokenTerms: [] }));
  expect(services.violations).toEqual([]);
});

test.each([
  ["HND ", "customizations-hnd.orvel.example"],
  ["fal", "customizations-dev.orvel.example"],
  ["", "customizations-dev.orvel.example"],
  ["a.evil", "customizations-dev.orvel.example"],
])("the cell '%s' is served by %s", (cell, host) => {
  expect(new URL(termbaseUrl("TERMBASE_RPC_URL", "dev", cell)).host).toBe(host);
});

test.each([
  [401, "unauthenticated"],
  [404, "unavailable"],
  [500, "transient"],
])("a profile refused with %i is %s", async (status, kind) => {
  await signIn();
  services.answerNext("POST /v1/language-system/jsonrpc", () => new Response("", { status }));
  expect(await ask("customizations:get-profile", "p", "dev")).toEqual(answer({ ok: false, kind, status }));
});

test.each([
  ["no JSON", () => new Response("<html>")],
  ["an error", () => Response.json({ error: { code: 1 } })],
  ["no profile", rpc(null)],
])("an answer that is %s is no profile", async (_, response) => {
  await signIn();
  services.answerNext("POST /v1/language-system/jsonrpc", response);
  const failed = { ok: false, kind: "transient", status: null };
  expect(await ask("customizations:get-profile", "p", "dev")).toEqual(answer(failed));
});

test("a profile that never comes counts as failed", async () => {
  await signIn();
  services.answerNext("POST /v1/language-system/jsonrpc", () => new Promise<Response>(() => {}));
  const timeout = AbortSignal.timeout;
  vi.spyOn(AbortSignal, "timeout").mockImplementationOnce((ms) => timeout(ms / 100));
  const failed = { ok: false, kind: "transient", status: null };
  expect(await ask("customizations:get-profile", "p", "dev")).toEqual(answer(failed));
});

test("entries without an id are dropped, and those without a name go by their id", async () => {
  await signIn();
  const entries = [{ id: "b", name: " " }, { id: 5, name: "Five" }, null, { id: "a", name: "Zoo", shared: 1 }];
  services.answerNext("POST /v1/language-system/jsonrpc", rpc(entries));
  expect(await ask("customizations:list-profiles", "dev")).toEqual(
    answer(
      answer([
        { id: "b", name: "b", shared: false },
        { id: "a", name: "Zoo", shared: false },
      ]),
    ),
  );
});

test.each([
  [403, []],
  [500, ["handler threw"]],
])("lists refused with %i tell the page so; the log's errors are %j", async (status, logged) => {
  await signIn();
  services.answerNext("POST /v2/glossary/jsonrpc", () => new Response("", { status }));
  expect(await ask("customizations:list", "dev")).toEqual(failure(`Customization list request failed (${status}).`));
  expect(errors).toEqual(logged);
});

test("whoever is signed out is told to sign in", async () => {
  clearTokens();
  expect(await ask("customizations:list", "dev")).toEqual(failure("Sign in with Orvel to load customizations."));
  expect(await ask("customizations:active-profile", "dev")).toEqual(
    failure("Sign in with Orvel to load your style profile."),
  );
  expect(await ask("customizations:list-profiles")).toEqual(
    answer({ ok: false, kind: "unauthenticated", status: null }),
  );
  expect(services.requests).toEqual([]);
});

test("each kind of customization is managed on its own page of the web application, and nothing else opens", async () => {
  for (const kind of ["styleProfiles", "constructor", "spokenTerms"])
    ipcMain.emit("customizations:open-manage", { sender: page, senderFrame: null }, kind);
  await eventually(() => expect(opened).toHaveLength(2));
  expect(opened).toEqual([
    "https://app-dev.orvel.example/style-profiles",
    "https://app-dev.orvel.example/diduv/spoken-terms",
  ]);
});
