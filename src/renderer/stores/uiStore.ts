/*
 * Holds what the main window shows at the moment: its view, the opened meeting, onboarding, and
 * the dialogs and prompts that wait for the user. Components read useUiStore, and changes go
 * through the functions below, since patch stays in this module. Most of them only patch; the
 * survey and proxy answers also go to the main process, and the sidebar's state goes to local
 * storage.
 */
import type { ProxyAuthRequest, ProxyCredentials } from "../../common/accounts";
import type { MeetingHistoryEntry } from "../../common/history";
import type { InitialState } from "../../common/initialState";
import type { CodeVerificationType } from "../../common/meeting";
import { desktop } from "../desktop";
import { readLocalStorage, writeLocalStorage } from "../page/localStorage";
import { pageStore } from "./pageStore";

export type MainView = "home" | "settings" | "help";

/** The open dialog in which the user proves to be the participant they say they are. */
export interface CodeChallenge {
  type: CodeVerificationType;
  token: string | null;
  status: "idle" | "submitting" | "success" | "error";
  error: string | null;
}

export type OnboardingInitial = InitialState["onboarding"];

export const INITIAL_ONBOARDING: OnboardingInitial = { needsOnboarding: false, meetingApp: null };

export interface UiStoreState {
  view: MainView;
  openedMeeting: MeetingHistoryEntry | null;
  appVersion: string;
  onboardingActive: boolean;
  onboardingInitial: OnboardingInitial;
  initialStateLoaded: boolean;
  surveyUrl: string | null;
  codeChallenge: CodeChallenge | null;
  sidebarCollapsed: boolean;
  connectPromptReason: string | null;
  proxyAuthRequest: ProxyAuthRequest | null;
}

/**
 * Read once, when the module loads. Only the exact text "true" means collapsed, so a missing entry
 * leaves the sidebar open.
 */
const SIDEBAR_COLLAPSED_KEY = "sidebar-collapsed";

const [store, patch] = pageStore<UiStoreState>({
  view: "home",
  openedMeeting: null,
  appVersion: "",
  onboardingActive: false,
  onboardingInitial: INITIAL_ONBOARDING,
  initialStateLoaded: false,
  surveyUrl: null,
  codeChallenge: null,
  sidebarCollapsed: readLocalStorage(SIDEBAR_COLLAPSED_KEY) === "true",
  connectPromptReason: null,
  proxyAuthRequest: null,
});

export const useUiStore = store;

export const setView = (view: MainView) => patch({ view });
export const setAppVersion = (appVersion: string) => patch({ appVersion });
export const setInitialStateLoaded = (initialStateLoaded: boolean) => patch({ initialStateLoaded });
export const setConnectPromptReason = (connectPromptReason: string | null) => patch({ connectPromptReason });
export const setSurveyUrl = (surveyUrl: string | null) => patch({ surveyUrl });

export const openMeeting = (openedMeeting: MeetingHistoryEntry) => patch({ openedMeeting });

/**
 * The check matters because a patch makes a new state object and so notifies subscribers even if
 * no value differs.
 */
export function closeMeeting(): void {
  if (store.getState().openedMeeting) patch({ openedMeeting: null });
}

export function setSidebarCollapsed(sidebarCollapsed: boolean): void {
  writeLocalStorage(SIDEBAR_COLLAPSED_KEY, String(sidebarCollapsed));
  patch({ sidebarCollapsed });
}

/**
 * One patch for both, so no subscriber sees onboarding active with the details of an earlier
 * state.
 */
export const setOnboarding = (onboardingInitial: OnboardingInitial, onboardingActive: boolean) =>
  patch({ onboardingInitial, onboardingActive });

/**
 * Keeps onboardingInitial as it was last set.
 */
export const showOnboarding = () => patch({ onboardingActive: true });
/**
 * Ends onboarding and goes home in one step, so the view that was open before doesn't show in
 * between.
 */
export const finishOnboarding = () => patch({ onboardingActive: false, view: "home" });

/**
 * Either way of ending the survey prompt clears its address here, but the main process gets a
 * different message for each: this one opens the page, dismissSurvey reports the refusal.
 */
export function openSurvey(address: string): void {
  desktop()?.openSurveyUrl(address);
  patch({ surveyUrl: null });
}

export function dismissSurvey(): void {
  patch({ surveyUrl: null });
  desktop()?.dismissPostCallSurvey();
}

export const setProxyAuthRequest = (proxyAuthRequest: ProxyAuthRequest | null) => patch({ proxyAuthRequest });

/** Answers the open question; null stops all further questions of this run. */
export function respondProxyAuth(credentials: ProxyCredentials | null): void {
  // Cleared before the answer goes out, so that this patch can't wipe a following request. The
  // credentials themselves are never put into the store.
  patch({ proxyAuthRequest: null });
  desktop()?.respondProxyAuth(credentials);
}

export const setCodeChallenge = (codeChallenge: CodeChallenge | null) => patch({ codeChallenge });

/**
 * Changes only the given fields, so { status: "error" } leaves type and token alone. If the dialog
 * has closed in the meantime, a late result is dropped and doesn't open it again.
 */
export function updateCodeChallenge(fields: Partial<CodeChallenge>): void {
  const { codeChallenge } = store.getState();
  if (codeChallenge) patch({ codeChallenge: { ...codeChallenge, ...fields } });
}
