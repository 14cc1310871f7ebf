/*
 * Checks which id and name are taken from a payload in either casing, and which participant counts
 * as the user. Each row of the table sends one payload through three getters, so it shows where
 * the effective id and the authenticated values part ways. The second test covers the stored id
 * when there is no storage to keep it.
 */
import { expect, test } from "vitest";
import {
  getAuthenticatedParticipantId,
  getAuthenticatedParticipantName,
  getEffectiveParticipantId,
  getLocalParticipantId,
  isOwnParticipant,
  type ParticipantFields,
  setActiveParticipantId,
} from "./identity";

/**
 * Has an id but no name, so when spread together with the other casing the id comes from here and
 * the name from there.
 */
const authenticated = { participantInfo: { participantId: "auth" } };
const otherCasing = { participant_info: { participant_id: "auth2", participant_name: "Ada" } };
const vendor = { participantInfo: { participantIdFromVendor: "zoom-7" }, participantId: "plain" };

test.each<[string, ParticipantFields, { effective: string; id: string; name: string }]>([
  ["nothing", {}, { effective: "", id: "", name: "" }],
  ["the authenticated id", { ...otherCasing, ...authenticated }, { effective: "auth", id: "auth", name: "Ada" }],
  ["the other casing", { ...otherCasing, participantId: "plain" }, { effective: "auth2", id: "auth2", name: "Ada" }],
  ["the platform's id", vendor, { effective: "zoom-7", id: "", name: "" }],
  ["the plain id", { participantId: "plain", participantName: "Bo" }, { effective: "plain", id: "", name: "" }],
  [
    "an empty authenticated name",
    { ...otherCasing, participantInfo: { participantName: "" } },
    { effective: "auth2", id: "auth2", name: "" },
  ],
])("a payload with %s", (_, payload, expected) => {
  expect({
    effective: getEffectiveParticipantId(payload),
    id: getAuthenticatedParticipantId(payload),
    name: getAuthenticatedParticipantName(payload),
  }).toEqual(expected);
});

test("without local storage nobody is the user, and nothing fails", () => {
  setActiveParticipantId("me");
  expect(getLocalParticipantId()).toBeNull();
  // Two empty ids are equal, yet they must not match, or speakers without an id would pass for the
  // user.
  expect(isOwnParticipant("", "")).toBe(false);
  expect(isOwnParticipant("me", null)).toBe(false);
  expect(isOwnParticipant("me", "me")).toBe(true);
});
