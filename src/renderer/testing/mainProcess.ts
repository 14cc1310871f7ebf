import { onTestFinished } from "vitest";
import { INITIAL_ORVEL_STATE, INITIAL_TEAMS_STATE, INITIAL_ZOOM_STATE } from "../../common/accounts";
import { type DesktopApi, mainWindowMembers } from "../../common/bridges";
import type { InitialState } from "../../common/initialState";
import { INITIAL_PREFERENCES } from "../stores/preferencesStore";
import { fakeBridge } from "./bridge";

/** What the main process tells a page at its start: by default somebody signed in who has never translated a meeting. */
export const initialState = (changes: Partial<InitialState> = {}): InitialState => ({
  ...INITIAL_PREFERENCES,
  replay: null,
  recordingEnabled: false,
  statsigSdkKey: "",
  statsigApi: "",
  diduvEnabled: true,
  showOriginalTranscription: false,
  language: "de",
  supportedLanguages: null,
  teams: INITIAL_TEAMS_STATE,
  zoom: INITIAL_ZOOM_STATE,
  orvel: { ...INITIAL_ORVEL_STATE, signedIn: true, name: "Ada Moreau", email: "ada@orvel.example" },
  updateStatus: { kind: "idle" },
  onboarding: { needsOnboarding: false, meetingApp: null },
  meetingHistory: [],
  ...changes,
});

/** A main process that answers what it is given, notes what the page reports, and can tell the page things. */
export function fakeMainProcess(answers: Partial<DesktopApi> = {}) {
  const { api, reports, tell } = fakeBridge(mainWindowMembers);
  window.desktopAPI = {
    ...api,
    platform: "linux",
    logEntry: () => {},
    reportProductEvent: () => {},
    getTelemetryOptOut: async () => true,
    readClipboardText: () => "",
    clearClipboard: () => {},
    getInitialState: async () => initialState(),
    getAppVersion: async () => "1.0.0",
    ...answers,
  };
  onTestFinished(() => {
    delete window.desktopAPI;
  });

  return { reports, tell };
}
