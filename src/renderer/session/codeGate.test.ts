import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { parseSecurityCode } from "./securityCode";
import { askedForCode, botJoined, coupled, letInWithoutCode, openSession, ZOOM } from "./testing/openSession";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const passing = (ms: number) => vi.advanceTimersByTimeAsync(ms);
const strict = botJoined({ disableCodeFlow: false });
const lenient = botJoined({ disableCodeFlow: true });
const codeAnswer = (answer: object) => ({ supplyBotToAppParticipantTokenResponse: answer });
const wrongCode = codeAnswer({ failure: { errorMessage: { message: "wrong code" } } });
const pairing = (token: string) => ({ showAppToBotParticipantTokenViewResponse: { token } });

/** In a meeting that has just asked who the user is; `dialog` follows what the page shows of it. */
async function askedWhoTheyAre(meeting: object, challenge: object = askedForCode, code: string | null = null) {
  const driver = openSession();
  const { session, bridge, accept, receive } = driver;
  const dialog: (string | undefined)[] = [];
  bridge.showCodePopup.mockImplementation((_type, token) => void dialog.push(token ?? "code"));
  bridge.closeCodePopup.mockImplementation(() => void dialog.push("closed"));
  bridge.codePopupSuccess.mockImplementation(() => void dialog.push("verified"));
  bridge.codePopupError.mockImplementation(() => void dialog.push("rejected"));
  session.setPendingAccessCode(code);
  session.connect(...ZOOM);
  await accept();
  receive(meeting, challenge);
  return { ...driver, dialog };
}

test("a meeting that insists on the code shows the dialog after two seconds, and is left with it", async () => {
  const { session, dialog, receive, bridge } = await askedWhoTheyAre(strict);
  await passing(1999);
  expect([dialog, session.getState().phase]).toEqual([[], "connected"]);
  await passing(1);
  expect([dialog, session.getState().phase, session.isJoining()]).toEqual([["code"], "awaiting_code", true]);
  receive(strict, wrongCode);
  expect([dialog, session.getState().phase]).toEqual([["code", "rejected"], "awaiting_code"]);
  session.cancelCodeChallenge();
  expect(session.isActive()).toBe(false);
  expect(bridge.updateConnected).toHaveBeenLastCalledWith(false);
});

test("a code whose answer is lost with the connection can be sent again, but not while it is on its way", async () => {
  const { session, dialog, receive, accept, connections, asked } = await askedWhoTheyAre(strict);
  session.requestCodeChallenge();
  receive(letInWithoutCode, askedForCode);
  session.submitVerificationCode("ABCDEF");
  await passing(2000);
  expect(dialog.filter((shown) => shown === "code")).toHaveLength(1);
  connections.at(-1)!.close();
  await passing(2000);
  await accept();
  await passing(2000);
  expect(dialog.filter((shown) => shown === "code")).toHaveLength(2);
  expect(asked("supplyBotToAppParticipantTokenRequest")).toEqual([{ token: "ABCDEF" }]);
});

test("closing the dialog in its last moment, when the code is verified, doesn't leave the meeting", async () => {
  const { session, dialog, receive } = await askedWhoTheyAre(strict);
  await passing(2000);
  receive(codeAnswer({ success: {} }));
  session.cancelCodeChallenge();
  expect(session.getState()).toMatchObject({ phase: "connected", participantCoupled: true });
  await passing(750);
  expect(dialog).toEqual(["code", "verified", "closed", "closed"]);
});

test("a meeting that does without the code asks for it only when the user wants voice", async () => {
  const { session, dialog, receive, bridge } = await askedWhoTheyAre(strict);
  receive(lenient);
  await passing(2000);
  expect(dialog).toEqual([]);
  session.setDiduvEnabled(true);
  expect(dialog).toEqual(["code"]);
  session.cancelCodeChallenge();
  expect(session.getState()).toMatchObject({ phase: "connected", diduvEnabled: false, diduvPlaybackAvailable: false });
  expect([dialog.at(-1), bridge.setDiduvOn.mock.calls]).toEqual(["closed", [[false]]]);
});

test.each([
  ["insists on the code", strict],
  ["does without the code", lenient],
])("who was let in without the code, and wants voice in a meeting that %s, is asked for it", async (_, meeting) => {
  const { session, dialog, receive, bridge, asked } = await askedWhoTheyAre(meeting, letInWithoutCode);
  const prompts = () => asked("requestAccessCodePromptRequest").length;
  session.setDiduvEnabled(true);
  receive(askedForCode);
  expect([prompts(), dialog.at(-1)]).toEqual([1, "code"]);
  session.submitVerificationCode("ABCDEF");
  session.cancelCodeChallenge();
  expect(session.getState()).toMatchObject({ diduvEnabled: false, diduvPlaybackAvailable: false });
  receive(wrongCode);
  await passing(5000);
  expect([session.getState().phase, dialog.at(-2)]).toEqual(["connected", "closed"]);
  // Else the subtitles would wait for the code.
  expect(bridge.updateVcaState.mock.lastCall).toMatchObject([{ codeVerificationOptional: true }]);

  session.setDiduvEnabled(true);
  expect([prompts(), dialog.at(-1)]).toEqual([2, "code"]);
  receive(codeAnswer({ success: {} }));
  await passing(0);
  expect([session.getState().phase, bridge.meeting.isMuted]).toEqual(["connected", true]);
  session.setDiduvEnabled(true);
  expect(prompts()).toBe(2);
});

test("the badge's request opens the dialog, and a renewed challenge refreshes it", async () => {
  const { session, dialog, receive, asked } = await askedWhoTheyAre(lenient, pairing("AB12"));
  session.requestCodeChallenge();
  receive(pairing("CD34"));
  expect(dialog).toEqual(["AB12", "CD34"]);
  receive(letInWithoutCode);
  session.requestCodeChallenge();
  expect([dialog.at(-1), asked("requestAccessCodePromptRequest")]).toEqual(["closed", [{}]]);
  receive(pairing("EF56"));
  expect(dialog.at(-1)).toBe("EF56");
});

test.each([
  [" abcDEF ", ["abcDEF"]],
  ["ABC123", []],
  ["ABCDEFG", []],
])("a link's access code %j answers the first prompt if it can be one", async (code, sent) => {
  const { session, asked, dialog, receive } = await askedWhoTheyAre(strict, askedForCode, code);
  expect(asked("supplyBotToAppParticipantTokenRequest")).toEqual(sent.map((token) => ({ token })));
  receive(coupled, askedForCode);
  expect(asked("supplyBotToAppParticipantTokenRequest")).toHaveLength(sent.length);
  await passing(2000);
  expect(dialog).toContain("code");
  // The meeting has run: it is no join any more that the loss of the account would end.
  expect([session.getState().phase, session.isJoining()]).toEqual(["awaiting_code", false]);
});

test("a link's access code outlives the meeting that its own replaces", async () => {
  const { session, accept, receive, asked } = await askedWhoTheyAre(strict, coupled);
  session.setPendingAccessCode("ABCDEF");
  session.connect(...ZOOM);
  await accept();
  receive(askedForCode);
  expect(asked("supplyBotToAppParticipantTokenRequest")).toEqual([{ token: "ABCDEF" }]);
});

test("who loses the backend's recognition has no voice until they ask for it", async () => {
  const { session, bridge, receive } = await askedWhoTheyAre(lenient, coupled);
  await passing(0);
  expect(bridge.meeting.isMuted).toBe(true);
  receive(askedForCode);
  await passing(0);
  expect([bridge.meeting.isMuted, session.getState().diduvPlaybackAvailable]).toEqual([false, false]);
  session.setDiduvEnabled(true);
  expect(session.getState().diduvPlaybackAvailable).toBe(true);
});

test.each([
  ["your code: abc\u200Bdef!", "ABCDEF"],
  ["ABCDEFG", "ABCDEF"],
  ["ABCDEFGHIJKL", "GHIJKL"],
  ["abc", null],
])("the access code in %j", (text, code) => {
  expect(parseSecurityCode(text)).toBe(code);
});
