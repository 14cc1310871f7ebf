import { onTestFinished } from "vitest";
import { INITIAL_ORVEL_STATE, INITIAL_TEAMS_STATE, INITIAL_ZOOM_STATE } from "../../common/accounts";
import { type DesktopApi, mainWindowMembers } from "../../common/bridges";
import type { InitialState } from "../../common/initialState";
import type { Events } from "../../common/ipcContract";
import { INITIAL_PREFERENCES } from "../stores/preferencesStore";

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

type Listener = (...args: unknown[]) => void;

/** A main process that answers what it is given, notes what the page reports, and can tell the page things. */
export function fakeMainProcess(answers: Partial<DesktopApi> = {}) {
  const reports: unknown[][] = [];
  const listeners = new Map<string, Set<Listener>>();

  function member(name: string, kind: string, channel: string) {
    if (kind === "request") return async () => undefined;
    if (kind !== "event") return (...args: unknown[]) => void reports.push([name, ...args]);
    const own = new Set<Listener>();
    listeners.set(channel, own);
    return (listener: Listener) => {
      own.add(listener);
      return () => own.delete(listener);
    };
  }

  const members = Object.entries(mainWindowMembers).map(([name, { kind, channel }]) => [
    name,
    member(name, kind, channel),
  ]);
  window.desktopAPI = {
    ...Object.fromEntries(members),
    platform: "linux",
    logEntry: () => {},
    readClipboardText: () => "",
    clearClipboard: () => {},
    getInitialState: async () => initialState(),
    getAppVersion: async () => "1.0.0",
    ...answers,
  } as DesktopApi;
  onTestFinished(() => {
    delete window.desktopAPI;
  });

  return {
    /** The name of each bridge function called, with its arguments. */
    reports,
    tell<C extends keyof Events>(channel: C, ...args: Parameters<Events[C]>) {
      for (const listener of listeners.get(channel) ?? []) listener(...args);
    },
  };
}
