import { afterEach, expect, test, vi } from "vitest";
import { buildFormalityOptionValue, parseFormalityOptionValue } from "./participantOptions";
import { buildConnectRequest, type VcaConnectParams } from "./requests";
import { CONNECT_PARAMS } from "./testing/testClient";
import { withClientParams } from "./transport";

afterEach(() => {
  vi.unstubAllGlobals();
});

const guest = { ...CONNECT_PARAMS, orvelAccessToken: "", isAnonymous: undefined };
const joinUrl = CONNECT_PARAMS.meetingUrl;
const entry = { enableFrictionlessJoin: true, enableCleanGuestExperience: false };
const identity = (type: string, isAnonymous: boolean) => ({
  type,
  conferenceId: "81234567890",
  participantId: "P1",
  participantSecret: "",
  isAnonymous,
});

test.each<[string, VcaConnectParams, string | null, object]>([
  ["a guest in Zoom", guest, null, { ...identity("Zoom", true), participantJoinInfo: { zoom: { token: "" } } }],
  [
    "an account in Zoom",
    { ...CONNECT_PARAMS, possibleParticipantIds: ["a", "b", "a", "c", "d", "e", "f", "g", "h", "i"] },
    null,
    {
      ...identity("Zoom", false),
      possibleParticipantIds: ["a", "b", "c", "d", "e", "f", "g", "h"],
      orvelToken: "account-token",
      participantJoinInfo: { zoom: { token: "" } },
      joinInfo: { zoom: { joinUrl, useRecallBots: true, ...entry } },
    },
  ],
  [
    "a guest in Meet",
    { ...guest, platform: "meet", possibleParticipantIds: ["a"] },
    null,
    identity("GoogleMeet", true),
  ],
  [
    "a known participant in Meet",
    { ...guest, platform: "meet" },
    "tok-1",
    {
      ...identity("GoogleMeet", true),
      participantJoinInfo: { participant: { participantToken: "tok-1" } },
      joinInfo: { googleMeet: { joinUrl, ...entry } },
    },
  ],
  [
    "a guest in Teams",
    { ...guest, platform: "teams" },
    null,
    { ...identity("Teams", true), joinInfo: { msTeams: { joinUrl, useRecallBots: true, ...entry } } },
  ],
])("%s connects with exactly what the backend expects", (_, params, token, expected) => {
  // Compared as text, because the backend reads the fields in this order.
  expect(JSON.stringify(buildConnectRequest(params, token), null, 1)).toBe(JSON.stringify(expected, null, 1));
});

test("formality is asked for in every language that has it, and read from the first", () => {
  const value = buildFormalityOptionValue("formal");
  expect([value.split(";").length, value.slice(0, 9), value.slice(-12)]).toEqual([11, "ja=formal", "pt-BR=formal"]);
  const echoes = [value, "de=informal;ja=formal", "de=polite;ja=formal", "", 5];
  expect(echoes.map(parseFormalityOptionValue)).toEqual(["formal", "informal", null, null, null]);
});

test("the address tells what kind of client calls, and keeps its other keys", () => {
  vi.stubGlobal("window", { desktopAPI: { platform: "darwin" } });
  expect(withClientParams("wss://voice.example/ws?clientType=web&x=1")).toBe(
    "wss://voice.example/ws?clientType=app&x=1&clientPlatform=mac",
  );
  vi.unstubAllGlobals();
  expect(withClientParams("wss://voice.example/ws")).toBe("wss://voice.example/ws?clientType=app&clientPlatform=other");
});
