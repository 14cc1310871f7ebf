import { readFileSync } from "node:fs";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { WebSocket } from "ws";
import { resolveVcaBackend } from "../../../src/common/environments";
import { toggleGlossaries } from "../../../src/renderer/customizations/sectionSwitches";
import { commitGlossarySelection, toggleGlossary } from "../../../src/renderer/customizations/store";
import { WebSocketVcaTransport } from "../../../src/renderer/protocol/transport";
import { openSession, ZOOM } from "../../../src/renderer/session/testing/openSession";
import { eventually } from "../../testing/until";
import { type Services, startServices } from "..";

// A client waits two seconds before it returns to a meeting.
vi.setConfig({ testTimeout: 15_000 });

let services: Services;
beforeEach(async () => {
  services = await startServices();
});
afterEach(() => services.close());

const conference = () => services.voice.conference("Zoom", "81234567890");
const asked = (action: string) =>
  services.voice.requests.flatMap((request) => (request.action === action ? [request.payload] : []));

/** The application's session, whose backend is the local one. */
function open(options: { signedIn: boolean }) {
  const driver = openSession({ ...options, createTransport: () => new WebSocketVcaTransport() });
  const ca = readFileSync(services.certificate);
  vi.stubGlobal(
    "WebSocket",
    class extends WebSocket {
      constructor(url: string) {
        super(url, { ca });
      }
    },
  );
  const VCA_WS_URL = `wss://localhost:${services.port}/diduv/con/app/ws`;
  driver.bridge.getSelectedVcaBackend.mockImplementation(async () => ({ ...resolveVcaBackend("dev"), VCA_WS_URL }));
  const shows = (state: object) => eventually(() => expect(driver.session.getState()).toMatchObject(state));
  return { ...driver, shows };
}

test("a host hears the meeting translated, also after a lost connection, and gets it back in the end", async () => {
  conference().configure({ botDelayMs: 10 });
  const { session, bridge, speech, shows, log } = open({ signedIn: true });
  session.connect(...ZOOM);
  await shows({ phase: "connected", participantCoupled: true, language: "de", title: "Weekly sync" });
  await eventually(() => expect(bridge.meeting.isMuted).toBe(true));
  await eventually(() => expect(asked("chooseSubtitlesRequest").at(-1)).toMatchObject({ translatedSpeeches: ["de"] }));
  const chunk = { pcm: Buffer.alloc(4800), capturedAt: Date.now() };
  conference().translatedSpeech("Ada", "de", chunk);
  await eventually(() => expect(speech.heard).toContain("Ada in de"));

  conference().drop();
  await eventually(() => expect(log()).toContain("Reconnect scheduled"));
  void session.changeLanguage("fr");
  await eventually(() => expect(asked("chooseSubtitlesRequest").at(-1)).toMatchObject({ translatedSpeeches: ["fr"] }));
  conference().translatedSpeech("Ada", "fr", chunk);
  await eventually(() => expect(speech.heard).toContain("Ada in fr"));

  await session.disconnect();
  expect([bridge.meeting.isMuted, speech.heard.at(-1)]).toEqual([false, "silence"]);
  expect(bridge.recordMeeting.mock.lastCall).toMatchObject([{ targetLanguage: "fr", title: "Weekly sync" }]);
  expect(services.violations).toEqual([]);
});

test("a guest without an account reads along once the code from the meeting's chat is right", async () => {
  conference().configure({ botDelayMs: 0, disableCodeFlow: false, verification: "none" });
  const { session, bridge, shows } = open({ signedIn: false });
  session.connect(...ZOOM);
  await shows({ phase: "connected" });
  const code = conference().promptCode();
  await shows({ vcaState: { codeVerification: { state: "unverified" } } });
  session.requestCodeChallenge();
  expect(bridge.showCodePopup).toHaveBeenCalledWith("userProvidesCode");
  session.submitVerificationCode("WRONGX");
  await shows({ phase: "awaiting_code", vcaState: { codeVerification: { state: "error" } } });
  session.submitVerificationCode(code);
  await shows({ phase: "connected", participantCoupled: true, language: "de" });

  await eventually(() =>
    expect(asked("chooseSubtitlesRequest")).toEqual([
      { transcription: true, translations: ["de"], originalSpeech: false, translatedSpeeches: [] },
    ]),
  );
  expect([asked("startProcessingAudioRequest"), bridge.muteApp.mock.calls, services.violations]).toEqual([[], [], []]);
});

test("an access code typed while the connection is down counts as soon as it is back", async () => {
  conference().configure({ botDelayMs: 0, verification: "none", repeatsVerification: false });
  const { session, shows, log } = open({ signedIn: true });
  session.connect(...ZOOM);
  await shows({ phase: "connected" });
  const code = conference().promptCode();
  await shows({ vcaState: { codeVerification: { state: "unverified" } } });
  conference().drop();
  await eventually(() => expect(log()).toContain("Reconnect scheduled"));
  session.submitVerificationCode(code);
  await shows({ participantCoupled: true });
  expect([asked("supplyBotToAppParticipantTokenRequest"), services.violations]).toEqual([[{ token: code }], []]);
});

test("a guest with an account, whom the backend no longer knows, joins anew by itself", async () => {
  conference().configure({ botDelayMs: 0, hostName: "Grace" });
  const { session, bridge, shows, states } = open({ signedIn: true });
  session.connect(...ZOOM);
  await eventually(() => expect(bridge.meeting.isMuted).toBe(true));
  services.voice.refuseNextJoin(403, 4030000);
  session.retryJoin();
  await eventually(() => expect(asked("connectRequest")).toHaveLength(3));
  await shows({ phase: "connected", participantCoupled: true, error: null });
  await eventually(() => expect(bridge.meeting.isMuted).toBe(true));

  const held = { participantJoinInfo: { participant: { participantToken: expect.any(String) } } };
  expect(asked("connectRequest")).toMatchObject([{}, held, { participantJoinInfo: { zoom: { token: "" } } }]);
  expect([states.some(({ error }) => error !== null), services.violations]).toEqual([false, []]);
});

test("a meeting in another cell, and one that nobody may join any more", async () => {
  conference().configure({ botDelayMs: 0 });
  services.voice.redirectNextJoin("hnd");
  const { session, bridge, shows } = open({ signedIn: true });
  session.connect(...ZOOM);
  await shows({ phase: "connected" });
  expect(bridge.getSelectedVcaBackend.mock.calls).toEqual([[undefined], ["hnd"]]);
  services.voice.refuseNextJoin(410, undefined, "over");
  session.retryJoin();
  await shows({ phase: "idle", error: "Connect failed: over (status 410)" });
  await eventually(() => expect(bridge.meeting.isMuted).toBe(false));
});

const GLOSSARY = "translation.glossary.id";
const TERMS = "transcription.stream.spokenterms.id";
const inForce = (options: object) => eventually(() => expect(conference().options).toEqual(options));

test("who takes the translation over can take back all that the last manager has set", async () => {
  conference().configure({ botDelayMs: 0, hostName: "Grace" });
  conference().setOptions({ [GLOSSARY]: "theirs,more", [TERMS]: "list" });
  const { session, shows } = open({ signedIn: true });
  session.connect(...ZOOM);
  await shows({ phase: "connected", vcaState: { isHost: false, remoteSpokenTermsId: "list" } });
  session.becomeHost();
  await shows({ vcaState: { isHost: true } });
  toggleGlossary("more");
  await inForce({ [GLOSSARY]: "theirs", [TERMS]: "list" });
  toggleGlossaries(false);
  await inForce({ [TERMS]: "list" });
  conference().setOptions({ [GLOSSARY]: "again" });
  await shows({ vcaState: { remoteGlossaryId: "again" } });
  session.setGlossaryId("");
  await inForce({ [TERMS]: "list" });
  session.setSpokenTermsId("");
  await inForce({});
  await session.disconnect();
  expect(services.violations).toEqual([]);
});

test("who gets the role back, and whose connection comes back, has their own choice in force again", async () => {
  conference().configure({ botDelayMs: 0 });
  const { session, shows } = open({ signedIn: true });
  session.connect(...ZOOM);
  await shows({ phase: "connected", vcaState: { isHost: true } });
  commitGlossarySelection(["mine"]);
  await inForce({ [GLOSSARY]: "mine" });
  conference().takeRole("Grace");
  conference().setOptions({ [GLOSSARY]: "theirs" });
  await shows({ vcaState: { isHost: false, remoteGlossaryId: "theirs" } });
  session.becomeHost();
  await inForce({ [GLOSSARY]: "mine" });

  conference().drop();
  await eventually(() => expect(conference().listeners).toEqual([]));
  conference().options = {};
  await inForce({ [GLOSSARY]: "mine" });
  await session.disconnect();
  expect(services.violations).toEqual([]);
});
