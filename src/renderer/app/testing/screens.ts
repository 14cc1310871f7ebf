import { page } from "vitest/browser";
import { INITIAL_ORVEL_STATE } from "../../../common/accounts";
import type { MeetingHistoryEntry, MeetingTranscript } from "../../../common/history";
import { BETA_CHANNEL_GATE, DIDUV_STYLE_GATE } from "../../gates/featureGates";
import { INITIAL_VCA_STATE } from "../../protocol/conference";
import type { SessionState } from "../../session/sessionState";
import { showMeeting } from "../../session/testing/showMeeting";
import { setAccounts } from "../../stores/authStore";
import { setDetectedMeeting } from "../../stores/detectedMeetingStore";
import {
  type CodeChallenge,
  closeMeeting,
  finishOnboarding,
  openMeeting,
  setCodeChallenge,
  setProxyAuthRequest,
  setSurveyUrl,
  setView,
  showOnboarding,
} from "../../stores/uiStore";
import { setUpdateStatus } from "../../stores/updaterStore";
import type { Screen } from "../../testing/everyLanguage";
import { fakeMainProcess, initialState } from "../../testing/mainProcess";

const pastMeeting: MeetingHistoryEntry = {
  id: "A",
  cid: "2:81111111111",
  platform: "teams",
  title: "Weekly planning",
  startedAt: 1_700_000_000_000,
  endedAt: 1_700_000_060_000,
  durationSeconds: 60,
  targetLanguage: "de",
  hadError: true,
  meetingUrl: "https://zoom.us/j/81111111111",
};

const transcript: MeetingTranscript = {
  version: 2,
  cid: pastMeeting.cid,
  savedAt: 0,
  targetLanguage: "de",
  messages: [
    { participantName: "Ada", text: "Guten Morgen.", timestamp: pastMeeting.startedAt, isOwn: true },
    { participantName: "Ben", text: "Hallo!", timestamp: pastMeeting.startedAt + 5000 },
  ],
};

const meeting = (state: Partial<SessionState>) => () => void showMeeting(state);

const challenge = (changes: Partial<CodeChallenge>) => () =>
  setCodeChallenge({ type: "userProvidesCode", token: null, status: "idle", error: null, ...changes });

const press = (name: string | RegExp, role: "button" | "tab" = "button") =>
  page.getByRole(role, { name, exact: true }).first().click();

async function leaveSettings() {
  await press("Cancel");
  showOnboarding();
}

async function walkThrough(steps: string[]) {
  for (const step of steps) await press(step);
}

/**
 * The main window's screens, one after the other, as a user could come past them. Each is checked for accessibility faults,
 * and for texts that are cut in any language.
 */
export const screens: Screen[] = [
  ["the join form over past meetings", () => setUpdateStatus({ kind: "available", version: "2.0.0" }), "Past meetings"],
  [
    "a detected meeting",
    () =>
      setDetectedMeeting({ platform: "zoom", joinMode: "auto", meetingUrl: null, title: null, detectedAt: Date.now() }),
    "Zoom meeting detected",
  ],
  ["help", () => setView("help"), "Privacy Policy"],
  ["the settings", () => setView("settings"), "Display language"],
  ["the permissions", () => press("Permissions", "tab"), "macOS permissions"],
  ["the advanced settings", () => press("Advanced", "tab"), "Danger zone"],
  ["the question before a reset", () => press("Reset all…"), "Reset all settings?"],
  ["the first start", leaveSettings, "Which meeting app do you use?"],
  ["the sign-in with Teams", () => press(/^Microsoft Teams/), "Continue without signing in"],
  ["missing permissions", () => press("Continue without signing in"), "Give Orvel Diduv access"],
  ["going on without them", () => walkThrough(["Next", "Next", "Continue"]), "Continue without all permissions?"],
  ["the user's voice", () => press("Continue anyway"), "How others hear you"],
  ["tips", () => press("Continue"), "Before your first meeting"],
  ["consent", () => walkThrough(["Next", "Next", "Next", "Continue"]), "Help us make things better"],
  ["back from it", finishOnboarding, "Past meetings"],
  [
    "a past meeting",
    () => {
      setView("home");
      openMeeting(pastMeeting);
    },
    "Guten Morgen.",
  ],
  ["joining", meeting({ phase: "connecting" }), "Keep your meeting open."],
  [
    "a running meeting",
    meeting({ phase: "connected", platform: "meet", vcaState: { ...INITIAL_VCA_STATE, botStatus: "connected" } }),
    "Live translation on",
  ],
  ["the access code", challenge({}), "Confirm you're attending the meeting"],
  ["a wrong access code", challenge({ status: "error", error: "That was not it." }), "That was not it."],
  ["the pairing code", challenge({ type: "userReceivesCode", token: "KMXPRT" }), "KMXPRT"],
  [
    "a failed meeting",
    () => {
      setCodeChallenge(null);
      showMeeting({ error: "network" });
    },
    "We couldn’t reach the Orvel service",
  ],
  ["the survey", () => setSurveyUrl("https://survey.example"), "Share your feedback"],
  [
    "the proxy's question",
    () => {
      setSurveyUrl(null);
      setProxyAuthRequest({ proxy: "proxy.example:3128", retry: true });
    },
    "Proxy sign-in required",
  ],
  [
    "signing in",
    () => {
      setProxyAuthRequest(null);
      setAccounts({ orvel: INITIAL_ORVEL_STATE });
    },
    "Welcome to Orvel Diduv",
  ],
  ["a meeting that needs a newer version", meeting({ incompatibleMeeting: true }), "Back to the app"],
];

/** Gives the window a past meeting, and leaves whatever an earlier test has opened. */
export function prepareScreens() {
  const statsigGateOverrides = { [DIDUV_STYLE_GATE]: true, [BETA_CHANNEL_GATE]: true };
  fakeMainProcess({
    platform: "darwin",
    getPermissions: async () => ({ screenRecording: "denied", accessibility: "denied", fullDiskAccess: "denied" }),
    getInitialState: async () =>
      initialState({ meetingHistory: [pastMeeting], environment: "dev", isPackaged: false, statsigGateOverrides }),
    getMeetingTranscript: async () => transcript,
  });
  setView("home");
  closeMeeting();
  setDetectedMeeting(null);
}
