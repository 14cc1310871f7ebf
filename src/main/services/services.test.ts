import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { type Services, startServices } from "../../../dev/services";
import { until } from "../../../dev/testing/until";
import type { SupportedLanguages } from "../../common/languages";

let services: Services;

beforeEach(async () => {
  // The language cache and its retry state live in module variables. Resetting modules, together
  // with the dynamic imports in the tests, gives each test fresh ones.
  vi.resetModules();
  services = await startServices();
  const { net } = await import("electron");
  Object.assign(net, { servicesPort: services.port });
});

afterEach(async () => {
  vi.restoreAllMocks();
  vi.useRealTimers();
  await services.close();
});

const question = { conferenceId: "81234567890", participantId: "p1", conferenceType: "Zoom" } as const;
const answer = { userRole: "guest", guestUserRetentionPolicy: "oneDay", organizationUserRetentionPolicy: "long" };
const DAY = 86_400_000;

// Each row holds the fields that override the base answer, the expected resolution and the number
// of requests. Settled and unrecognised answers take one request; failed ones use up all three
// attempts.
test.each([
  [{}, { status: "settled", policy: "oneDay", retentionMs: DAY }, 1],
  [{ guestUserRetentionPolicy: "TWOWEEKS" }, { status: "settled", policy: "twoWeeks", retentionMs: 14 * DAY }, 1],
  [
    { guestUserRetentionPolicy: "ephemeral", isUnattributed: false },
    { status: "settled", policy: "ephemeral", retentionMs: null },
    1,
  ],
  [{ guestUserRetentionPolicy: "forever" }, { status: "unrecognised" }, 1],
  [{ guestUserRetentionPolicy: "ephemeral" }, { status: "failed" }, 3],
  [{ isUnattributed: true }, { status: "failed" }, 3],
  [{ userRole: "loggedIn" }, { status: "failed" }, 3],
  [{ userRole: "boss" }, { status: "failed" }, 3],
])("a guest's answer %j means %j", async (fields, expected, asked) => {
  const { fetchEffectiveRetentionPolicy } = await import("./retentionPolicy");
  // Three answers are queued because a rejected one is asked for again, and each attempt must meet
  // the same answer.
  for (let i = 0; i < 3; i++) {
    services.answerNext("GET /diduv/con/app/retention-policy", () => Response.json({ ...answer, ...fields }));
  }
  expect(await fetchEffectiveRetentionPolicy("dev:fal", question, { backoffMs: 1 })).toEqual(expected);
  expect(services.requests).toHaveLength(asked);
});

test("a question that hangs is asked again", async () => {
  const { fetchEffectiveRetentionPolicy } = await import("./retentionPolicy");
  services.answerNext("GET /diduv/con/app/retention-policy", () => new Promise<Response>(() => {}));
  // The real function is kept first, as the mock would otherwise call itself. Dividing by 20 makes
  // a limit of 10,000 ms run out after 500 ms.
  const timeout = AbortSignal.timeout;
  vi.spyOn(AbortSignal, "timeout").mockImplementation((ms) => timeout(ms / 20));
  expect(await fetchEffectiveRetentionPolicy("dev:fal", question, { backoffMs: 1 })).toMatchObject({
    policy: "oneDay",
  });
});

test("a backend that nobody knows is not asked", async () => {
  const { fetchEffectiveRetentionPolicy } = await import("./retentionPolicy");
  expect(await fetchEffectiveRetentionPolicy("dev:evil.example", question)).toEqual({ status: "failed" });
  expect(services.requests).toEqual([]);
});

test("the languages come with a later attempt, and a newer question drops the older answer", async () => {
  const { refreshSupportedLanguages, getCachedSupportedLanguages } = await import("./supportedLanguages");
  const path = "GET /diduv/con/app/supported-languages";
  // Empty lists are well-formed JSON but fail the shape check, so this answer leads to a retry.
  services.answerNext(path, () => Response.json({ transcription: [], translation: [], translatedSpeech: [] }));
  // Only these two timer functions are faked; the retry's delay then stands still until the test
  // moves the clock.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const heard: SupportedLanguages[] = [];
  refreshSupportedLanguages("dev", (languages) => heard.push(languages));
  await until(() => vi.getTimerCount() === 1);
  expect(getCachedSupportedLanguages()).toBeNull();
  // 2000 ms is the first retry delay, just enough to fire the waiting timer.
  vi.advanceTimersByTime(2000);
  vi.useRealTimers();
  await until(() => heard.length === 1);
  expect(getCachedSupportedLanguages()).toBe(heard[0]);

  let late = () => {};
  const old = {
    transcription: [{ language: "la" }],
    translation: [{ language: "la" }],
    translatedSpeech: [{ language: "la" }],
  };
  services.answerNext(
    path,
    () =>
      new Promise((resolve) => {
        late = () => resolve(Response.json(old));
      }),
  );
  refreshSupportedLanguages("dev", (languages) => heard.push(languages));
  // The third request is the held one, after the empty answer and its retry. Waiting for it makes
  // sure that the next refresh supersedes a question already sent.
  await until(() => services.requests.length === 3);
  refreshSupportedLanguages("dev", (languages) => heard.push(languages));
  await until(() => heard.length === 2);
  const info = vi.spyOn((await import("../logging/log")).log, "info");
  late();
  // Waiting for this log line proves that the old answer was handled. Without it, the last check
  // could pass merely because the answer hadn't arrived yet.
  await until(() => info.mock.calls.some(([, message]) => message === "response superseded, dropping"));
  expect([heard.length, getCachedSupportedLanguages()]).toEqual([2, heard[1]]);
});
