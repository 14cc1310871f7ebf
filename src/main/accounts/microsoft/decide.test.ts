import { expect, test } from "vitest";
import { decide, type PollOutcome } from "./decide";
import { initialPickState, type TeamsPick } from "./pick";
import { initialTeamsState, type TeamsPollState } from "./pollState";

const A = "https://teams.microsoft.com/l/meetup-join/19%3ameeting_AAAAAAAAAAAA%40thread.v2/0";
const B = A.replaceAll("A", "B");

const pick = (joinUrl: string | null, isInMeeting = true): TeamsPick => ({
  isInMeeting,
  joinUrl,
  subject: "Planning",
  source: "meeting-chat",
  chatId: null,
});
const saw = (seen: Partial<PollOutcome>): PollOutcome => ({
  pick: pick(null, false),
  pickState: initialPickState,
  unauthorized: false,
  presenceError: false,
  userId: "u-1",
  meetingNumber: "345",
  endedRecorded: false,
  ...seen,
});

const inA = saw({ pick: pick(A) });
const inB = saw({ pick: pick(B) });
const out = saw({});
const noPresence = saw({ presenceError: true });
const noLink = saw({ pick: pick(null) });

/** The gates of polls that follow each other, with "!" where a meeting is offered and "?" where the survey is. */
function gates(from: Partial<TeamsPollState>, connected: boolean, outcomes: PollOutcome[]): string {
  let state = { ...initialTeamsState(), userId: "u-1", ...from };
  const passed = outcomes.map((outcome) => {
    const { state: next, effects } = decide(state, outcome, connected);
    state = next;
    return `${effects.gate}${effects.detect ? "!" : ""}${effects.fireEarlySurvey ? "?" : ""}`;
  });
  return passed.join(" ");
}

test.each<[string, Partial<TeamsPollState>, boolean, PollOutcome[], string]>([
  ["a meeting is offered once", {}, false, [inA, inA, inA], "emitted! pending pending"],
  ["the next meeting is offered, too", { handledUrl: A }, false, [inA, inB, inB], "handled emitted! pending"],
  [
    "a dismissed meeting silences all until the user has left",
    { handledUrl: A, dismissed: true },
    false,
    [inA, inB, out, inB],
    "dismissed dismissed left emitted!",
  ],
  [
    "a failed presence is no leave",
    { handledUrl: A },
    false,
    [noPresence, inA, out, out],
    "presence-error handled left idle",
  ],
  [
    "without a number or a link nothing is offered",
    {},
    false,
    [{ ...inA, meetingNumber: null }, noLink],
    "no-conference-id no-url",
  ],
  [
    "the survey comes at the third poll without a meeting, once",
    {},
    true,
    [inA, out, noPresence, out, out, out],
    "connected out-of-meeting presence-error out-of-meeting out-of-meeting? out-of-meeting",
  ],
  [
    "whoever comes back in between has not left",
    {},
    true,
    [inA, out, out, noLink, out, out],
    "connected out-of-meeting out-of-meeting connected out-of-meeting out-of-meeting",
  ],
  [
    "a meeting that presence never showed can't be left",
    {},
    true,
    [out, out, out, out],
    "out-of-meeting out-of-meeting out-of-meeting out-of-meeting",
  ],
])("%s", (_, from, connected, outcomes, expected) => {
  expect(gates(from, connected, outcomes)).toBe(expected);
});

test("an offer names the meeting and its user; the leave forgets all of it", () => {
  const first = decide(initialTeamsState(), inA, false);
  expect(first.effects).toEqual({
    gate: "emitted",
    userIdChanged: "u-1",
    detect: { meetingUrl: A, meetingNumber: "345", subject: "Planning", userId: "u-1" },
  });
  const left = decide({ ...first.state, endedPendingUrl: A }, out, false);
  expect(left.effects).toEqual({ gate: "left", recordEnded: A });
  expect(left.state).toEqual({ ...initialTeamsState(), userId: "u-1" });
});

test("a refused token leaves nothing behind", () => {
  const signedIn = { ...initialTeamsState(), loggedIn: true, userEmail: "ada@orvel.example", pendingUrl: A };
  expect(decide(signedIn, saw({ unauthorized: true }), false)).toEqual({
    state: initialTeamsState(),
    effects: { gate: "unauthorized", logout: true },
  });
});
